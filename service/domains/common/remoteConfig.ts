// Values that change the application without a new build. An area lays down what it needs at the
// start, and the built-in defaults hold for the rest; POST sets some, and null takes one away.
import {type Domain, originOf, type Service, statePerService} from '../../service';

const valuesOf = statePerService((): Record<string, string> => ({}));

/** "{origin}" in a value stands for the address under which the client reaches the service. */
export function setRemoteConfig(service: Service, changes: Record<string, unknown>) {
  const values = valuesOf(service);
  for (const [key, value] of Object.entries(changes)) {
    if (value === null) delete values[key];
    else values[key] = typeof value === 'string' ? value : JSON.stringify(value);
  }
}

const TABS = ['Trang chủ', 'Mua sắm', 'Học tập', 'Thông báo', 'Cá nhân'];

export const addRemoteConfig: Domain = service => {
  setRemoteConfig(service, {
    configBottomBarIcon: TABS.map((title, index) => ({index, title, icon: ''})),
  });

  service.api.get('/vendor/remoteConfig', async request =>
    JSON.parse(JSON.stringify(valuesOf(service)).replaceAll('{origin}', originOf(request))),
  );

  service.api.post<{Body: Record<string, unknown>}>('/vendor/remoteConfig', async ({body}) => {
    setRemoteConfig(service, body);
    return valuesOf(service);
  });
};
