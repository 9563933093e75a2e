import 'react-native-gesture-handler/jestSetup';

// React Native's stand-in records every call, and React makes millions.
Object.assign(performance, { now: Date.now });

// The tests run without app.config.ts, and links to the app start with its scheme.
Object.assign(jest.requireActual('expo-constants').default.expoConfig, { scheme: 'orva' });

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-worklets', () =>
  jest.requireActual('react-native-worklets/lib/module/mock'),
);
jest.mock('react-native-keyboard-controller', () =>
  jest.requireActual('react-native-keyboard-controller/jest'),
);
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('./jest/bottomSheetMock'));
jest.mock('react-native-webview', () => jest.requireActual('./jest/webViewMock'));
// The router's test library swaps in Reanimated's own mock, which lacks these.
Object.assign(jest.requireActual('react-native-reanimated/mock'), {
  configureReanimatedLogger: () => {},
  useReducedMotion: () => false,
  ReanimatedLogLevel: { warn: 1, error: 2 },
});
