// Values that change the application without a new build. It starts with none, so that the
// built-in defaults hold; POST sets some, and null takes one away.
import type {Domain} from '../service';

export const addRemoteConfig: Domain = ({api}) => {
  const values: Record<string, string> = {};

  api.get('/vendor/remoteConfig', async () => values);

  api.post<{Body: Record<string, unknown>}>('/vendor/remoteConfig', async ({body}) => {
    for (const [key, value] of Object.entries(body)) {
      if (value === null) delete values[key];
      else values[key] = typeof value === 'string' ? value : JSON.stringify(value);
    }
    return values;
  });
};
