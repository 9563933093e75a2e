import type { KnipConfig } from 'knip';

const config: KnipConfig = {
  // What stands ready for screens to come is no dead code, so single exports are not judged.
  include: ['files', 'dependencies', 'unlisted', 'unresolved'],
  workspaces: {
    '.': {
      entry: [
        'src/qvo/routes/**/*.{ts,tsx}',
        'src/**/*.web.{ts,tsx}',
        'src/**/*.test.{ts,tsx}',
        'src/qvo/design-system/**/*.tsx',
        'src/qvo/providers/api/index.ts',
        // Ready for the screens that are still to come.
        'src/qvo/analytics/funnel/prefillEvents.ts',
        'src/qvo/features/verification/suspension/IVSuspensionSplashPage.tsx',
        'src/qvo/navigation/headers/PlatformAwareLayoutHeader.tsx',
        'src/qvo/providers/api/hooks/useRefetchQueries.ts',
        'sandbox/main.ts',
        'gallery/{index.tsx,start.mjs}',
        'gallery/stories/*.tsx',
        'e2e/*.test.ts',
        'scripts/*.{mjs,js}',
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
        'tsx',
      ],
    },
    'packages/analytics': { entry: ['src/**/*.ts'] },
  },
};

export default config;
