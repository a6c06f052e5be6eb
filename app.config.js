// Adds to app.json what depends on the deployment, and what app.json has no words for.
const {withAndroidManifest} = require('expo/config-plugins');

// A build for a service of its own would otherwise reach for the rest of it on the user's own device.
const WHOLE_SERVICE = ['UPLOAD_HOST', 'REALTIME_HOST', 'IMAGE_HOST', 'WEB_SITE', 'SPEECH_SCORER'];

function checkSettings() {
  const missing = WHOLE_SERVICE.map(name => `EXPO_PUBLIC_${name}`).filter(
    name => !process.env[name],
  );
  if (process.env.EXPO_PUBLIC_API_HOST && missing.length > 0) {
    throw new Error(`A build with EXPO_PUBLIC_API_HOST also needs ${missing.join(', ')}`);
  }
}

/** Links of the deployment's web site, and of its subdomains, open the application. */
function siteLinks(webSite) {
  if (!webSite?.startsWith('https:')) return [];
  const {hostname} = new URL(webSite);
  return [hostname, `*.${hostname}`].map(host => ({
    action: 'VIEW',
    autoVerify: true,
    category: ['BROWSABLE', 'DEFAULT'],
    data: [{scheme: 'https', host}],
  }));
}

// Since Android 11 an application learns only of those others that it names. A post may link to any.
const OPENED_LINKS = [
  {'android:scheme': 'tel'},
  {'android:scheme': 'mailto'},
  {'android:scheme': '*'},
  {'android:scheme': '*', 'android:host': '*'},
];

const withOpenedLinks = config =>
  withAndroidManifest(config, android => {
    const {manifest} = android.modResults;
    const intent = OPENED_LINKS.map(data => ({
      action: [{$: {'android:name': 'android.intent.action.VIEW'}}],
      data: [{$: data}],
    }));
    // The manifest of an earlier build has them already.
    const others = (manifest.queries ?? []).filter(
      queries => JSON.stringify(queries) !== JSON.stringify({intent}),
    );
    manifest.queries = [...others, {intent}];
    return android;
  });

module.exports = ({config}) => {
  checkSettings();
  return withOpenedLinks({
    ...config,
    android: {
      ...config.android,
      intentFilters: siteLinks(process.env.EXPO_PUBLIC_WEB_SITE),
      // The file of the push project that EXPO_PUBLIC_PUSH_PROJECT names.
      googleServicesFile: process.env.PUSH_PROJECT_FILE,
    },
  });
};
