import type { KnipConfig } from 'knip';

const config: KnipConfig = {
  // What stands ready for screens to come is no dead code, so single exports are not judged.
  include: ['files', 'dependencies', 'unlisted', 'unresolved'],
  workspaces: {
    '.': {
      entry: [
        'index.ts',
        'src/qvo/routes/**/*.{ts,tsx}',
        'src/**/*.web.{ts,tsx}',
        'src/**/*.test.{ts,tsx}',
        'src/qvo/design-system/**/*.tsx',
        'sandbox/main.ts',
        'gallery/{index.tsx,start.mjs}',
        'gallery/stories/*.tsx',
        'e2e/*.test.ts',
        'scripts/*.{mjs,js}',
        'jest/*.tsx',
        'jest.setup.ts',
        '*.config.{js,ts}',
      ],
      project: ['**/*.{ts,tsx,js,mjs}'],
      paths: { '@qvo/*': ['src/qvo/*', 'src/qvo/*.native'] },
      // The names of the routes, which metro.config.js writes.
      ignoreDependencies: ['@qvo/navigation'],
    },
    'packages/analytics': { entry: ['src/**/*.ts'] },
  },
};

export default config;
