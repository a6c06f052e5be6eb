// The plugin notes things in its options. Jest must not see them: it would take each run for a new
// configuration and translate every file again.
const workletOptions = Object.defineProperty({omitNativeOnlyData: true}, 'importForwarding', {
  writable: true,
  enumerable: false,
});

module.exports = api => {
  const platform = api.caller(caller => caller?.platform);
  const isWeb = platform === 'web';
  return {
    // A browser runs animations on its one thread: the copies of their code for another are left out.
    presets: [['expo/internal/babel-preset', isWeb ? {worklets: false, reanimated: false} : {}]],
    plugins: isWeb ? [['react-native-worklets/plugin', workletOptions]] : [],
    // Jest runs no native `import()`.
    env: {test: {plugins: ['@babel/plugin-transform-dynamic-import']}},
  };
};
