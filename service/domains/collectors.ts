// Analytics events and crash reports: written by the application, read and cleared by tests.
import type {Domain} from '../service';

export const addCollectors: Domain = ({api}) => {
  for (const path of ['/vendor/events', '/vendor/crashes']) {
    let records: unknown[] = [];
    api.get(path, async () => records);
    api.post(path, async ({body}) => {
      records.push(...(Array.isArray(body) ? body : [body]));
      return {};
    });
    api.delete(path, async () => {
      records = [];
      return {};
    });
  }
};
