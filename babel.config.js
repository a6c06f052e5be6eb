module.exports = api => {
  const platform = api.caller(caller => caller?.platform);
  const isWeb = platform === 'web';
  return {
    // A browser runs animations on its one thread: the copies of their code for another are left out.
    presets: [['expo/internal/babel-preset', isWeb ? {worklets: false, reanimated: false} : {}]],
    plugins: isWeb ? [['react-native-worklets/plugin', {omitNativeOnlyData: true}]] : [],
    // Jest runs no native `import()`.
    env: {test: {plugins: ['@babel/plugin-transform-dynamic-import']}},
  };
};
