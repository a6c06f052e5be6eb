import type {App} from './app';
import type {LocalService} from './service';

/** Sends a push message that leads to `data.url`, and taps it. */
export async function tapPush(
  app: App,
  service: LocalService,
  userId: number,
  data: {url: string} & Record<string, string>,
) {
  await service.push(userId, {title: 'Có tin mới', message: data.url, data});
  await app.press(`Có tin mới ${data.url}`);
}
