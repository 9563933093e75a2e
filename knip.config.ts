import type { KnipConfig } from 'knip';

const config: KnipConfig = {
  // The API and analytics catalogues are complete on purpose, so single exports are not judged.
  include: ['files', 'dependencies', 'unlisted', 'unresolved'],
  workspaces: {
    '.': {
      entry: [
        'src/qvo/routes/**/*.{ts,tsx}',
        'src/**/*.web.{ts,tsx}',
        'src/**/*.test.{ts,tsx}',
        'src/qvo/design-system/**/*.tsx',
        'src/qvo/providers/api/index.ts',
        // Events that no screen logs at the moment.
        'src/qvo/analytics/funnel/prefillEvents.ts',
        'sandbox/main.ts',
        'gallery/{index.tsx,start.mjs}',
        'gallery/stories/*.tsx',
        'e2e/*.test.ts',
        'scripts/*.{mjs,js}',
        'plugins/*.js',
        'jest/*.tsx',
        '*.config.{js,ts}',
      ],
      project: ['**/*.{ts,tsx,js,mjs}'],
      paths: { '@qvo/*': ['src/qvo/*', 'src/qvo/*.native'] },
      ignoreDependencies: [
        // The names of the routes, which metro.config.js writes.
        '@qvo/navigation',
        // Started by their path, or named by another tool.
        'babel-preset-expo',
        'firebase-tools',
      ],
    },
    'packages/analytics': { entry: ['src/**/*.ts'] },
  },
};

export default config;
