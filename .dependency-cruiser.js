/** What any file may import: what the app is built with, and no outside service. */
const LIBRARIES = [
  '@expo-google-fonts/[^/]+',
  '@gorhom/(bottom-sheet|portal)',
  '@hookform/resolvers',
  '@noble/hashes',
  '@tanstack/react-query',
  'expo(-(asset|font|image|linear-gradient|router|status-bar))?',
  'i18next',
  'lottie-(react-native|web)',
  'luxon',
  'pdf-lib',
  'react(-(hook-form|i18next|native))?',
  'react-native-(gesture-handler|get-random-values|keyboard-controller|reanimated)',
  'react-native-(safe-area-context|svg|url-polyfill|webview)',
  'zod',
  'zustand',
];

/**
 * Builds the source of a regular expression anchored at the app's folder, so the argument is a
 * pattern and not a plain path. A literal dot has to arrive escaped, as in 'utils/dates\\.ts',
 * while a group such as '(routes|testing)/' works as it stands and gives
 * '^src/qvo/(routes|testing)/'. Nothing anchors the end: 'shell/' covers whatever lies under that
 * folder, and without its slash it would also match a sibling whose name merely begins with
 * "shell". The layer rules below use it on both sides, in pathNot for the importers they let
 * through and in path for the folder they guard.
 */
const inApp = (file) => `^src/qvo/${file}`;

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
      name: 'feature-circles',
      comment:
        'Features that need each other cannot change alone. Move what both use further down.',
      severity: 'error',
      scope: 'folder',
      from: { path: '^src/qvo/features/([^/]+)$' },
      to: { path: '^src/qvo/features/[^/]+$', pathNot: '^src/qvo/features/$1$', circular: true },
    },
    {
      name: 'layers-routes',
      comment: 'The layers are routes > shell > features > the rest. Nothing imports a route.',
      severity: 'error',
      from: { path: '^(src|packages)/', pathNot: inApp('(routes|testing)/') },
      to: { path: inApp('routes/') },
    },
    {
      name: 'layers-shell',
      comment: 'The layers are routes > shell > features > the rest. Only routes import the shell.',
      severity: 'error',
      from: { path: '^(src|packages)/', pathNot: inApp('(routes/|shell/|testing/|App\\.tsx)') },
      to: { path: inApp('shell/') },
    },
    {
      name: 'layers-features',
      comment: 'Nothing below the features imports one. Shared hooks go in providers/api/hooks.',
      severity: 'error',
      from: { path: '^(src|packages)/', pathNot: inApp('(routes|shell|features|testing)/') },
      to: { path: inApp('features/') },
    },
    {
      name: 'testing-outside',
      comment: 'Test helpers never ship with the app.',
      severity: 'error',
      from: { path: '^(src|packages)/', pathNot: '/testing/' },
      to: { path: '^src/.*/testing/' },
    },
    {
      name: 'luxon-in-dates',
      comment: 'Time zones and date formats are handled in one place.',
      severity: 'error',
      from: { path: '^(src|packages)/', pathNot: inApp('utils/dates\\.ts') },
      to: { path: 'node_modules/luxon/' },
    },
    {
      name: 'sandbox-outside',
      comment: 'The local backend never ships with the app.',
      severity: 'error',
      from: { path: '^(src|packages)/', pathNot: inApp('testing/') },
      to: { path: '^(sandbox|e2e|gallery|scripts)/' },
    },
    {
      name: 'sdk-in-adapter',
      comment:
        'Only its adapter knows an outside service, so that it can be replaced and stood in for. A package that is no such service belongs in LIBRARIES.',
      severity: 'error',
      from: { path: '^(src|packages)/', pathNot: [inApp('services/'), '/testing/'] },
      to: {
        path: 'node_modules/',
        pathNot: `node_modules/(${LIBRARIES.join('|')})/`,
        dependencyTypesNot: ['type-only'],
      },
    },
  ],
  options: {
    tsConfig: { fileName: 'tsconfig.json' },
    // Imports of types count too.
    tsPreCompilationDeps: true,
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '\\.test\\.tsx?$' },
    enhancedResolveOptions: {
      extensions: ['.native.ts', '.native.tsx', '.ts', '.tsx', '.js', '.json'],
      exportsFields: ['exports'],
      conditionNames: ['react-native', 'import', 'require', 'default'],
    },
  },
};
