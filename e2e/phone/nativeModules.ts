import { NativeModules } from 'react-native';

import { toLocalId } from '@qvo/services/cardProcessor/testCards';

import { nativeAuth } from './nativeAuth';

// Metro picks the Android file by itself; Jest goes by the extension in the import.
jest.mock(
  '../../node_modules/@react-native-firebase/app/dist/module/internal/nativeModule.js',
  () =>
    jest.requireActual(
      '../../node_modules/@react-native-firebase/app/dist/module/internal/nativeModule.android.js',
    ),
);
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ granted: true, canAskAgain: false }),
}));
jest.mock('react-native-plaid-link-sdk', () => ({}));
jest.unmock('react-native-webview');

/** A native module whose every other method succeeds with nothing. */
const answering = (members: object = {}) =>
  new Proxy(members, {
    get: (target, name) => {
      if (name in target) return Reflect.get(target, name);
      if (name === 'then' || typeof name === 'symbol') return undefined;
      return name === 'getConstants' ? () => ({}) : async () => undefined;
    },
  });

/** Firebase copies a module's methods by enumerating them, so they have to be listed. */
const withMethods = (names: string[], members: object = {}) =>
  Object.assign(members, Object.fromEntries(names.map((name) => [name, async () => undefined])));

const cardId = toLocalId(
  {
    line1: '120 Maple Street',
    line2: '',
    city: 'Austin',
    state: 'TX',
    postalCode: '78701',
    country: 'US',
  },
  '5556',
);

Object.assign(NativeModules, {
  NativeRNFBTurboApp: withMethods(
    ['initializeApp', 'eventsNotifyReady', 'eventsAddListener', 'addListener', 'removeListeners'],
    {
      get NATIVE_FIREBASE_APPS() {
        const { local } = jest.requireMock('expo-constants').default.expoConfig.extra;
        // Only a build with a Firebase project has a default app.
        return local?.identityEmulator ? [] : [{ appConfig: { name: '[DEFAULT]' }, options: {} }];
      },
      FIREBASE_RAW_JSON: '{"android_bypass_emulator_url_remap":true}',
    },
  ),
  NativeRNFBTurboAuth: withMethods(['addIdTokenListener', 'configureAuthDomain'], nativeAuth),
  NativeRNFBTurboAnalytics: withMethods(['logEvent', 'setUserId']),
  NativeRNFBTurboCrashlytics: withMethods(['setUserId']),
  StripeSdk: answering({
    createPaymentMethod: async () => ({
      paymentMethod: { id: cardId, Card: { funding: 'debit', country: 'US' } },
    }),
    createToken: async () => ({ token: { id: cardId } }),
    confirmSetupIntent: async () => ({
      setupIntent: { status: 'Succeeded', paymentMethod: { id: cardId } },
    }),
  }),
  // For the SDKs that bring their own copy of the storage library.
  RNCAsyncStorage: {
    multiGet: (_: unknown, done: (error: null, values: []) => void) => done(null, []),
    multiSet: (_: unknown, done: () => void) => done(),
    multiRemove: (_: unknown, done: () => void) => done(),
  },
  AmplitudeReactNative: answering({ getApplicationContext: async () => ({}) }),
  ExperimentReactNativeClient: answering({ getApplicationContext: async () => ({}) }),
  ...Object.fromEntries(
    [
      'NativeRNFBTurboUtils',
      'OnrampSdk',
      'DdSdk',
      'DdRum',
      'DdLogs',
      'DdTrace',
      'DdFlags',
      'SessionReplay',
      'SingularBridge',
      'RNCWebViewModule',
      'RNMapsAirModule',
    ].map((name) => [name, answering()]),
  ),
});

// Datadog patches it, and LaunchDarkly streams over it. It never connects.
Object.assign(globalThis, {
  XMLHttpRequest: class {
    open() {}
    send() {}
    abort() {}
    setRequestHeader() {}
    addEventListener() {}
  },
});

// The SDKs' own notices about deep imports and Expo Go.
jest.spyOn(console, 'warn').mockImplementation(() => {});
jest.spyOn(console, 'log').mockImplementation(() => {});
