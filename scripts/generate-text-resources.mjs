// Writes src/qvo/locales/resources.ts: run it after adding or removing a namespace file.
import { readdirSync, writeFileSync } from 'node:fs';

const locales = new URL('../src/qvo/locales/', import.meta.url);

/**
 * `en/common.json` becomes the namespace `common`. Sorting keeps the written file the same,
 * whatever order the folder is read in.
 */
const namespaces = readdirSync(new URL('en/', locales))
  .filter((file) => file.endsWith('.json'))
  .map((file) => file.slice(0, -'.json'.length))
  .sort();

/**
 * The name is written unquoted after `get`, so a file name has to be a valid identifier:
 * `sign-in.json` would yield a module that does not parse.
 */
const entries = namespaces.map(
  (namespace) => `    get ${namespace}() {
      return require('./en/${namespace}.json');
    },
`,
);

writeFileSync(
  new URL('resources.ts', locales),
  `// Written by scripts/generate-text-resources.mjs.
import type { ResourceKey } from 'i18next';

export const defaultNamespace = 'common';

// Each namespace is evaluated when its first text is read, not when the app starts.
export const resources: { en: Readonly<Record<string, ResourceKey>> } = {
  en: {
${entries.join('')}  },
};
`,
);
