// Where the bundles differ from what the bundler would make by itself.
const {getDefaultConfig} = require('expo/metro-config');
const {settingsStamp} = require('./scripts/lib/settings.cjs');

const config = getDefaultConfig(__dirname);

// Settings are written into the translated files, but the cache doesn't know that: a build would
// keep the settings of the one before.
config.cacheVersion += settingsStamp();

// Libraries bring these into every bundle, but a browser never runs them: the gesture handler's
// former engine, and a version check for developers. They weigh 17 KB compressed.
const UNUSED = /\/web_hammer\/|\/scripts\/validate-worklets-version$/;
// The rest of this library comes as another module format, so that its core would come twice.
const SAGA_EFFECTS = /^(@redux-saga\/core|redux-saga)\/effects$/;
const IMPORT_LATER = require.resolve('./src/platform/sharedCode/importLater.web.ts');

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && !context.dev) {
    if (UNUSED.test(name)) return {type: 'empty'};
    if (SAGA_EFFECTS.test(name)) return {type: 'sourceFile', filePath: require.resolve(name)};
    const isImportCall = name === config.transformer.asyncRequireModulePath;
    if (isImportCall && context.originModulePath !== IMPORT_LATER) {
      return {type: 'sourceFile', filePath: IMPORT_LATER};
    }
  }
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
