import type { ExpoConfig } from 'expo/config';
import { require as requireTypeScript } from 'tsx/cjs/api';

// Expo compiles this file only, not what it imports.
const settings: typeof import('./src/qvo/config/settings') = requireTypeScript(
  './src/qvo/config/settings.ts',
  __filename,
);

const env = process.env;
const isProduction = env.ENVIRONMENT === 'production';

/** A missing key silently selects a stand-in, which must never reach a renter. */
function checkReleaseSettings() {
  const missing = ['ORVA_2_API', 'GOOGLE_SERVICES_JSON', 'STRIPE_PUBLISHABLE_KEY'].filter(
    (name) => !env[name],
  );
  if (missing.length) throw new Error(`A production build needs ${missing.join(', ')}.`);
  const standIns = ['SANDBOX_URL', 'IDENTITY_EMULATOR_HOST'].filter((name) => env[name]);
  if (standIns.length) throw new Error(`A production build must not set ${standIns.join(', ')}.`);
  if (JSON.stringify(settings).includes('.example'))
    throw new Error('A production build needs your own domains in src/qvo/config/settings.ts.');
}
if (isProduction) checkReleaseSettings();

/** What this build talks to. Each value comes from the environment of whoever makes the build. */
const build = {
  ORVA_2_API: env.ORVA_2_API,
  ENVIRONMENT: env.ENVIRONMENT,
  RELEASE_CACHE: env.RELEASE_CACHE === 'true',
  GIT_SHA: env.GIT_SHA,
  EMBED_ORIGINS_WHITELIST: env.EMBED_ORIGINS_WHITELIST?.split(',').filter(Boolean),
  SINGULAR: { apiKey: env.SINGULAR_API_KEY, secret: env.SINGULAR_SECRET },
  AMPLITUDE_API_KEY: env.AMPLITUDE_API_KEY,
  AMPLITUDE_DEPLOYMENT_KEY: { native: env.AMPLITUDE_DEPLOYMENT_KEY },
  EXPERIMENT_SERVER_URL: env.EXPERIMENT_SERVER_URL,
  AMPLITUDE_PROXY_HOST: env.AMPLITUDE_PROXY_HOST,
  LAUNCH_DARKLY: { mobileKey: env.LAUNCH_DARKLY_MOBILE_KEY },
  DATADOG_CLIENT_TOKEN: env.DATADOG_CLIENT_TOKEN,
  DATADOG_ENV: env.DATADOG_ENV,
  DATADOG_APPLICATION_ID: env.DATADOG_APPLICATION_ID,
  DATADOG_SERVICE_NAME: env.DATADOG_SERVICE_NAME,
  BRAZE: { androidApiKey: env.BRAZE_ANDROID_API_KEY, baseUrl: env.BRAZE_BASE_URL },
  ITERABLE: { nativeApiKey: env.ITERABLE_API_KEY },
  ITERABLE_WRAPPED_LINK_DOMAIN: env.ITERABLE_WRAPPED_LINK_DOMAIN,
  SPRIG_ENVIRONMENT_ID: env.SPRIG_ENVIRONMENT_ID,
  SOCURE_SDK_KEY: env.SOCURE_SDK_KEY,
};

/** Where the local stand-ins of outside services listen; unset in a release. */
const local = {
  identityEmulator: env.IDENTITY_EMULATOR_HOST,
  sandbox: env.SANDBOX_URL,
};

const googleServicesFile = env.GOOGLE_SERVICES_JSON;
const mapKey = env.GOOGLE_MAPS_API_KEY;

const linkHosts = [...settings.linkServiceHosts, env.ITERABLE_WRAPPED_LINK_DOMAIN].filter(Boolean);

const VERSION = '1.0.0';
const BRAND_BACKGROUND = '#EEE2FC';

const config: ExpoConfig = {
  name: 'Orva',
  slug: 'orva',
  version: VERSION,
  runtimeVersion: env.RUNTIME_VERSION ?? VERSION,
  updates: { url: env.UPDATES_URL },
  icon: './assets/icon.png',
  userInterfaceStyle: 'light',
  scheme: 'orva',
  orientation: 'portrait',
  platforms: ['android', 'web'],
  android: {
    package: 'com.orva.app',
    versionCode: Number(env.ANDROID_VERSION_CODE ?? 1),
    adaptiveIcon: {
      foregroundImage: './assets/icon-foreground.png',
      backgroundColor: BRAND_BACKGROUND,
    },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkHosts.map((host) => ({ scheme: 'https', host })),
      },
    ],
    blockedPermissions: [
      'android.permission.ACCESS_FINE_LOCATION',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
    // Session id, names and e-mail lie in plain app storage, and the installation id must stay unique.
    allowBackup: false,
    googleServicesFile,
  },
  web: { output: 'single', bundler: 'metro' },
  plugins: [
    // The router's own list of all routes would open by a link, and ends a release.
    ['expo-router', { root: 'src/qvo/routes', sitemap: false }],
    'expo-font',
    ['expo-splash-screen', { image: './assets/splash.png', backgroundColor: BRAND_BACKGROUND }],
    [
      'expo-build-properties',
      // Plaid needs Android 7.1. Plain http is for the local backend and the developer menu.
      { android: { minSdkVersion: 25, usesCleartextTraffic: !isProduction } },
    ],
    ['react-native-maps', { androidGoogleMapsApiKey: mapKey }],
    'singular-react-native',
    './plugins/withSingularNewIntent',
    ['expo-notifications', { icon: './assets/notification-icon.png' }],
    ['./plugins/withBraze', { isUsed: Boolean(env.BRAZE_ANDROID_API_KEY && googleServicesFile) }],
    './plugins/withIterableIcon',
    './plugins/withoutDeviceTransfer',
    './plugins/withCompileSdk',
    './plugins/withReleaseCheck',
    'expo-web-browser',
    'expo-background-task',
    // The identity service's plugin refuses to run without the project's file.
    ...(googleServicesFile
      ? [
          '@react-native-firebase/app',
          '@react-native-firebase/auth',
          '@react-native-firebase/crashlytics',
        ]
      : []),
  ],
  extra: {
    build,
    local,
    stripePublishableKey: env.STRIPE_PUBLISHABLE_KEY,
    hasMapKey: Boolean(mapKey),
  },
};

export default config;
