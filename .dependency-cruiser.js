const sdks = {
  amplitude: '@amplitude/analytics',
  amplitudeExperiment: '@amplitude/experiment',
  cardProcessor: '@stripe/',
  firebaseAnalytics: '@react-native-firebase/analytics',
  crashlytics: '@react-native-firebase/crashlytics',
  datadog: '@datadog/',
  launchdarkly: '@launchdarkly/',
  singular: 'singular-react-native',
  identity: '@react-native-firebase/auth|firebase/',
  clipboard: 'expo-clipboard',
  haptics: 'expo-haptics',
  updates: 'expo-updates',
  notifications: 'expo-notifications',
  browser: 'expo-web-browser',
  backgroundTasks: 'expo-task-manager|expo-background-task',
  deviceStorage: '@react-native-async-storage/async-storage',
};

/** @type {import('dependency-cruiser').IConfiguration} */
module.exports = {
  forbidden: [
    {
      name: 'no-cycles',
      comment: 'Modules that need each other cannot be read, tested or loaded alone.',
      severity: 'error',
      from: {},
      to: { circular: true },
    },
    {
      name: 'feature-insides',
      comment:
        'A feature reaches another through its screens, hooks and providers, never through folders inside it.',
      severity: 'error',
      from: { path: '^src/qvo/features/([^/]+)/' },
      to: { path: '^src/qvo/features/([^/]+)/.+/', pathNot: '^src/qvo/features/$1/' },
    },
    {
      name: 'design-system-alone',
      comment: 'The design system serves every feature, so it may know none.',
      severity: 'error',
      from: { path: '^src/qvo/design-system/' },
      to: { path: '^src/qvo/(features|shell|routes)/' },
    },
    {
      name: 'sandbox-outside',
      comment: 'The local backend never ships with the app.',
      severity: 'error',
      from: { path: '^(src|packages)/' },
      to: { path: '^(sandbox|e2e|gallery|scripts)/' },
    },
    ...Object.entries(sdks).map(([service, packages]) => ({
      name: `sdk-${service}`,
      comment:
        'Only its adapter knows an outside service, so that it can be replaced and stood in for.',
      severity: 'error',
      from: { path: '^(src|packages)/', pathNot: `^src/qvo/services/${service}/` },
      to: { path: `node_modules/(${packages})`, dependencyTypesNot: ['type-only'] },
    })),
  ],
  options: {
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: false,
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '\\.test\\.tsx?$' },
    enhancedResolveOptions: {
      extensions: ['.native.ts', '.native.tsx', '.ts', '.tsx', '.js', '.json'],
      exportsFields: ['exports'],
      conditionNames: ['react-native', 'import', 'require', 'default'],
    },
  },
};
