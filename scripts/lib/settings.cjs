// The settings that a build writes into the application, as one text that changes when they do.
exports.settingsStamp = () =>
  JSON.stringify(
    Object.entries(process.env)
      .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
      .sort(),
  );
