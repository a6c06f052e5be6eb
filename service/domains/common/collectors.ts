// Analytics events and crash reports: written by the application, read and cleared by tests.
import type {Domain} from '../../service';

type Collected = {id?: string};

export const addCollectors: Domain = ({api}) => {
  for (const path of ['/vendor/events', '/vendor/crashes']) {
    let records: Collected[] = [];
    const isNew = ({id}: Collected) => !id || records.every(record => record.id !== id);
    api.get(path, async () => records);
    api.post<{Body: Collected | Collected[]}>(path, async ({body}) => {
      records.push(...[body].flat().filter(isNew));
      return {};
    });
    api.delete(path, async () => {
      records = [];
      return {};
    });
  }
};
