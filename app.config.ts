import type { ExpoConfig } from 'expo/config';

const env = process.env;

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

/** Where the local stand-ins of outside services listen; unset in a build for a phone. */
const local = {
  identityEmulator: env.IDENTITY_EMULATOR_HOST,
  sandbox: env.SANDBOX_URL,
};

const googleServicesFile = env.GOOGLE_SERVICES_JSON;
const mapKey = env.GOOGLE_MAPS_API_KEY;

const config: ExpoConfig = {
  name: 'Orva',
  slug: 'orva',
  version: '1.0.0',
  scheme: 'orva',
  orientation: 'portrait',
  platforms: ['android', 'web'],
  android: {
    package: 'com.orva.app',
    // Session id, names and e-mail lie in plain app storage, and the installation id must stay unique.
    allowBackup: false,
    googleServicesFile,
    config: { googleMaps: { apiKey: mapKey } },
  },
  web: { output: 'single', bundler: 'metro' },
  plugins: [
    ['expo-router', { root: 'src/qvo/routes' }],
    'expo-font',
    'expo-splash-screen',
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
