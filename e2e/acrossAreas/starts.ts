// The screens on which users meet links, notifications and tags.
import {type App, type LocalService, Screens} from '../fixtures';
import {openProduct} from '../products/product';
import {type Place, places as to} from './places';
import {openTab} from './steps';
import type {Way} from './ways';

export async function openCentre(app: App) {
  await app.open();
  await openTab(app, 'Thông báo');
  await app.see(/đã bắt đầu theo dõi bạn/);
}

/** A product's description is HTML or Markdown. */
export const openDescription =
  (typeData: number, linkTo: (path: string, url: string) => string) =>
  async (app: App, service: LocalService, ways: Way[]) => {
    await app.calls.answer(/GET \S*reviews\/ecom\?/, null);
    const desc = ways.map(({name}) => linkTo(name, service.origin + name)).join(' ');
    await openProduct(app, 102, {content: {desc, typeData}});
  };

export const openMarkdown = openDescription(2, (path, url) => `[${path}](${url})`);

export const fromText = (way: Way): Way => ({
  ...way,
  tap: (app, service) => openMarkdown(app, service, [way]).then(() => way.tap(app, service)),
});

/** What a text can mention and a photo can be tagged with: name, kind, its code, and id. */
export const TAGS: [Place, string, string, number, number][] = [
  [to.member, 'Lan', 'user', 4, 2],
  [to.topic, 'Bữa đầu', 'topic', 5, 205],
  [to.product, 'Yến mạch', 'product', 1, 105],
];

export async function openTaggedPost(app: App) {
  const content = TAGS.map(([, name, kind, , id]) => `@[${name}]:${kind}(${id})`).join(' ');
  const tags = TAGS.map(([, name, , type, objId]) => ({id: type, name, type, objId}));
  await app.calls.change<{images: object[]}>(/v1\/posts\/3009\?/, post => ({
    ...post,
    content,
    images: [{...post.images[0], tags}],
  }));
  await app.openScreen(Screens.PostDetail, {postId: 3009});
}
