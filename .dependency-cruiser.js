const fs = require('node:fs');
const path = require('node:path');

const SERVICES = path.join(__dirname, 'src/qvo/services');

/** Packages that an adapter may use without owning them. */
const SHARED_PACKAGES = [
  /^@(qvo|varno)\//,
  /^(expo|react|react-native|react-native-svg|react-native-safe-area-context|zustand)$/,
  // The build's own facts and files, which are no outside service.
  /^expo-(application|asset|constants|device)$/,
];

/** Every other package that an adapter imports is an SDK, mapped here to the services that own it. */
function findSdks() {
  const owners = new Map();
  for (const file of fs.readdirSync(SERVICES, { recursive: true })) {
    if (!/(?<!\.test)\.tsx?$/.test(file)) continue;
    const [service] = file.split(path.sep);
    const source = fs.readFileSync(path.join(SERVICES, file), 'utf8');
    for (const [, name] of source.matchAll(
      /(?:from |import\(|require\()'(@[\w-]+\/[\w-]+|\w[\w-]*)/g,
    )) {
      if (SHARED_PACKAGES.some((shared) => shared.test(name))) continue;
      owners.set(name, new Set(owners.get(name)).add(service));
    }
  }
  return [...owners];
}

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
    ...findSdks().map(([sdk, services]) => ({
      name: `sdk-${sdk}`,
      comment:
        'Only its adapter knows an outside service, so that it can be replaced and stood in for.',
      severity: 'error',
      from: {
        path: '^(src|packages)/',
        pathNot: [inApp(`services/(${[...services].join('|')})/`), inApp('testing/')],
      },
      to: { path: `node_modules/${sdk}/`, dependencyTypesNot: ['type-only'] },
    })),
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
