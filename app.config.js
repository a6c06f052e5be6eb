// Adds to app.json what depends on the deployment, and what app.json has no words for.
const {withAndroidManifest, withMainActivity} = require('expo/config-plugins');
const linkPaths = require('./src/config/constants/linkPaths.json');

// A build for a service of its own would otherwise reach for the rest of it on the user's own device.
const WHOLE_SERVICE = ['UPLOAD_HOST', 'REALTIME_HOST', 'IMAGE_HOST', 'WEB_SITE', 'SPEECH_SCORER'];

// Xcode and Android Studio make the bundle of a release by this command.
const isPhoneRelease = process.argv.includes('export:embed');

function checkSettings() {
  if (isPhoneRelease && !process.env.EXPO_PUBLIC_API_HOST) {
    throw new Error(
      'EXPO_PUBLIC_API_HOST is missing in .env: this release would look for its service on the phone itself',
    );
  }
  const missing = WHOLE_SERVICE.map(name => `EXPO_PUBLIC_${name}`).filter(
    name => !process.env[name],
  );
  if (process.env.EXPO_PUBLIC_API_HOST && missing.length > 0) {
    throw new Error(`A build with EXPO_PUBLIC_API_HOST also needs ${missing.join(', ')}`);
  }
}

/** The deployment's web site, and its subdomains. */
function linkedHosts(webSite) {
  if (!webSite?.startsWith('https:')) return [];
  const {hostname} = new URL(webSite);
  return [hostname, `*.${hostname}`];
}

// The site has many more pages, which belong to the browser. An id begins with a digit above 0.
const LINKED_PATHS = [
  ...linkPaths.byId.flatMap(kind => [...'123456789'].map(digit => `/${kind}/${digit}`)),
  `/${linkPaths.product}/`,
  `/${linkPaths.ownCourses}`,
];

const androidLinks = host => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: LINKED_PATHS.map(pathPrefix => ({scheme: 'https', host, pathPrefix})),
});

// Since Android 11 an application learns only of those others that it names. A post may link to any.
const OPENED_LINKS = [
  {'android:scheme': 'tel'},
  {'android:scheme': 'mailto'},
  {'android:scheme': '*'},
  {'android:scheme': '*', 'android:host': '*'},
];

// Without this the store offers the application to no phone that lacks one of them.
const SPARE_FEATURES = ['camera', 'camera.autofocus', 'microphone'];

const withManifest = config =>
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
    manifest['uses-feature'] = SPARE_FEATURES.map(name => ({
      $: {'android:name': `android.hardware.${name}`, 'android:required': 'false'},
    }));
    return android;
  });

// When Android has ended the application in the background, it builds the activity anew with the link
// or push that had opened it at first, and hands over the one tapped now before anybody listens.
const CREATED = `super.onCreate(null)
  }
`;
const CREATED_WITH_NEWEST_INTENT = `if (savedInstanceState != null) intent = android.content.Intent()
    ${CREATED}
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

const withNewestIntent = config =>
  withMainActivity(config, activity => {
    const {modResults} = activity;
    // The file of an earlier build has it already.
    if (modResults.contents.includes('onNewIntent')) return activity;
    if (!modResults.contents.includes(CREATED))
      throw new Error('MainActivity has another onCreate');
    modResults.contents = modResults.contents.replace(CREATED, CREATED_WITH_NEWEST_INTENT);
    return activity;
  });

module.exports = ({config}) => {
  checkSettings();
  const hosts = linkedHosts(process.env.EXPO_PUBLIC_WEB_SITE);
  // Only the local service, to which a trial build may lead, has no encryption.
  const usesCleartextTraffic = Boolean(process.env.EXPO_PUBLIC_API_HOST?.startsWith('http:'));
  const buildProperties = {ios: {enableSceneSupport: true}, android: {usesCleartextTraffic}};
  const phones = {
    ...config,
    plugins: [...config.plugins, ['expo-build-properties', buildProperties]],
    ios: {
      ...config.ios,
      appleTeamId: process.env.APPLE_TEAM_ID,
      // Here the site itself names the paths.
      associatedDomains: hosts.map(host => `applinks:${host}`),
    },
    android: {
      ...config.android,
      intentFilters: hosts.map(androidLinks),
      // The file of the push project that EXPO_PUBLIC_PUSH_PROJECT names.
      googleServicesFile: process.env.PUSH_PROJECT_FILE,
    },
  };
  return withNewestIntent(withManifest(phones));
};
