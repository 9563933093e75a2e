/*
 * Composes `resources.ts` from the JSON file names in the English folder: `common.json` becomes a
 * getter `common` that requires it. The file contents are not read, and sorting keeps the output
 * the same whatever order the folder is listed in.
 */
import { readdirSync } from 'node:fs';

const LOCALES = 'src/qvo/locales';

/** The table of text namespaces, one per file in `locales/en`. */
export function generateTextResources() {
  const entries = readdirSync(new URL(`../../${LOCALES}/en/`, import.meta.url))
    .filter((file) => file.endsWith('.json'))
    .map((file) => file.slice(0, -'.json'.length))
    .sort()
    .map(
      (namespace) => `    get ${namespace}() {
      return require('./en/${namespace}.json');
    },
`,
    );

  return {
    [`${LOCALES}/resources.ts`]: `// Written by \`npm run generate\` from the files in en/.
import type { ResourceKey } from 'i18next';

export const defaultNamespace = 'common';

// Each namespace is evaluated when its first text is read, not when the app starts.
export const resources: { en: Readonly<Record<string, ResourceKey>> } = {
  en: {
${entries.join('')}  },
};
`,
  };
}
