/**
 * Sets up Braze in the generated Android project through Expo config mods. The delay of its start
 * is written in either case; when Braze is used, the push settings, a messaging service and a call
 * in both onCreate methods are added. Each step takes the config that the last one returned, so
 * dropping a result would drop its mod. The edits can run again over an existing project, because
 * the settings file is overwritten, the service replaced and a call inserted only where it is
 * absent.
 */
const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withMainActivity,
  withMainApplication,
} = require('expo/config-plugins');

const MESSAGING_SERVICE = 'com.braze.push.BrazeFirebaseMessagingService';

const bool = (name) => `<bool name="com_braze_${name}">true</bool>`;
const string = (name, value) =>
  `<string name="com_braze_${name}" translatable="false">${value}</string>`;

const PUSH_SETTINGS = [
  bool('firebase_cloud_messaging_registration_enabled'),
  string('firebase_cloud_messaging_sender_id', '@string/gcm_defaultSenderId'),
  // Without it a tap does not start an app that is not running.
  bool('handle_push_deep_links_automatically'),
  '<drawable name="com_braze_push_small_notification_icon">@drawable/notification_icon</drawable>',
  // Android delivers every push to one service, so Braze passes on those of Iterable.
  bool('fallback_firebase_cloud_messaging_service_enabled'),
  string(
    'fallback_firebase_cloud_messaging_service_classpath',
    'com.iterable.iterableapi.IterableFirebaseMessagingService',
  ),
];

const withSettings = (config, settings) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      // Writing the whole file also removes what an earlier run left, such as the push settings
      // once Braze is no longer used.
      const folder = path.join(mod.modRequest.platformProjectRoot, 'app/src/main/res/values');
      mkdirSync(folder, { recursive: true });
      const lines = settings.map((setting) => `  ${setting}\n`).join('');
      writeFileSync(path.join(folder, 'braze.xml'), `<resources>\n${lines}</resources>\n`);
      return mod;
    },
  ]);

const callOnCreate = (call) => (mod) => {
  const { contents } = mod.modResults;
  if (!contents.includes(call)) {
    // The $& puts the matched super.onCreate call back, so that the new call runs right after it.
    // Where nothing matches, the source stays as it was.
    mod.modResults.contents = contents.replace(/super\.onCreate\(.*\)/, `$&\n    ${call}`);
  }
  return mod;
};

function addMessagingService(mod) {
  const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
  // An entry of the same name is taken out first, so that a repeated prebuild does not declare the
  // service twice.
  application.service = [
    ...(application.service ?? []).filter(({ $ }) => $['android:name'] !== MESSAGING_SERVICE),
    {
      $: { 'android:name': MESSAGING_SERVICE, 'android:exported': 'false' },
      'intent-filter': [
        { action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }] },
      ],
    },
  ];
  return mod;
}

/** Braze would start by itself, before anybody has signed in. `isUsed` needs its key and Firebase. */
module.exports = (config, { isUsed }) => {
  const delayed = bool('enable_delayed_initialization');
  if (!isUsed) return withSettings(config, [delayed]);

  let result = withSettings(config, [delayed, ...PUSH_SETTINGS]);
  result = withAndroidManifest(result, addMessagingService);
  result = withMainApplication(
    result,
    callOnCreate(
      'registerActivityLifecycleCallbacks(com.braze.BrazeActivityLifecycleCallbackListener())',
    ),
  );
  return withMainActivity(
    result,
    callOnCreate(
      'com.braze.reactbridge.BrazeReactUtils.populateInitialPushPayloadFromIntent(intent)',
    ),
  );
};
