// The settings are worked out once, while their module loads, so the variables are replaced first
// and a fresh copy is then required in isolation.
it('takes an address with a slash at its end like one without', () => {
  jest.replaceProperty(process, 'env', {
    ...process.env,
    EXPO_PUBLIC_API_HOST: 'https://api.vemalo.vn/',
    EXPO_PUBLIC_WEB_SITE: 'https://vemalo.vn/',
  });
  jest.isolateModules(() => {
    const {settings} = require('./settings');
    expect(settings.apiHostRoot).toBe('https://api.vemalo.vn/');
    expect(settings.educationWebSite).toBe('https://vemalo.vn');
  });
});
