// Finds files as the bundler does for a phone. Jest takes one resolver, so the two that React Native
// and the real Reanimated need are chained here.
const reactNative = require('@react-native/jest-preset/jest/resolver');
const worklets = require('react-native-worklets/jest/resolver');

/** A package may name an entry of its own for phones. */
const packageFilter = manifest =>
  typeof manifest['react-native'] === 'string'
    ? {...manifest, main: manifest['react-native']}
    : manifest;

module.exports = (request, options) =>
  worklets(request, {
    ...options,
    defaultResolver: (path, narrowed) =>
      reactNative(path, {...narrowed, packageFilter, defaultResolver: options.defaultResolver}),
  });
