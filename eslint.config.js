/**
 * Builds the lint rules as a flat list: Expo's preset first, then blocks that apply by file
 * pattern. Where several blocks match a file, the later setting of a rule wins. The last block
 * depends on that order, since it lifts the import restrictions that the block before it sets.
 */
const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

/**
 * Only these exact paths are restricted, so a deeper import such as the account module stays
 * possible.
 */
const barrels = ['@qvo/providers/api', '@qvo/providers/api/codegen'].map((name) => ({
  name,
  message: 'Import the defining file: two hooks of one name stand behind this barrel.',
}));

/**
 * Other names from this module may still be imported.
 */
const acceptAgreements = {
  name: '@qvo/providers/api/codegen/account/account',
  importNames: ['useAcceptAgreements'],
  message: 'Accept through useAcceptDocuments, which refuses what the page could not show.',
};

// The entry that holds nothing but ignores excludes its files from the whole configuration; with a
// further key such as rules it would limit only itself. The logger rule goes by identifier
// endings: it reports userEmail inside a call on appLogger, but not emailAddress. An object whose
// name does not end in "logger" or "Logger" escapes it.
module.exports = defineConfig([
  expo,
  {
    files: ['.dependency-cruiser.js', 'scripts/transformWorker.js'],
    languageOptions: { globals: { __dirname: 'readonly' } },
  },
  { ignores: ['.cache/*', 'dist/*', 'android/*', 'ios/*', '**/*.generated.*'] },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      // An enum object and the type of its values share a name on purpose.
      '@typescript-eslint/no-redeclare': 'off',
      // The compiler resolves modules, and it knows the phone's and the browser's files.
      'import/no-unresolved': 'off',
      'import/namespace': 'off',
      'import/no-named-as-default': 'off',
      'import/no-duplicates': 'error',
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', ['parent', 'sibling', 'index']],
          pathGroups: [
            { pattern: '@varno/**', group: 'external' },
            { pattern: '@qvo/**', group: 'internal' },
          ],
          pathGroupsExcludedImportTypes: ['builtin'],
          'newlines-between': 'always',
        },
      ],
      'no-console': 'error',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}', 'packages/**/*.ts'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            ...barrels,
            acceptAgreements,
            {
              name: 'expo-router',
              importNames: ['router', 'useRouter', 'Redirect'],
              message:
                'Navigate through @qvo/navigation/router, which waits while the root stack is away.',
            },
          ],
        },
      ],
      'no-restricted-properties': [
        'error',
        { property: 'toSorted', message: "Android's engine lacks it. Sort a copy instead." },
      ],
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'CallExpression[callee.object.name=/[lL]ogger$/] Identifier[name=/(email|phone|phoneNumber|token|password|ssn|accountNumber|routingNumber|cardNumber|dateOfBirth|fieldMap)$/i]',
          message:
            'Logs leave the phone: keep contact details, account numbers and secrets out of them.',
        },
      ],
    },
  },
  {
    files: [
      'src/qvo/navigation/router.ts',
      'src/qvo/features/agreements/useAcceptDocuments.ts',
      '**/*.test.tsx',
    ],
    rules: { 'no-restricted-imports': 'off' },
  },
]);
