/*
 * Collects the license notices of the packages that reach the app into one Markdown file. The lock
 * file decides which packages count, starting from the root's dependencies, and the texts are then
 * read from the installed folders, so `node_modules` must match the lock. Texts are escaped before
 * they are compared, and packages with the same text are merged into one notice.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { root } from '../lib/install.mjs';

const OPENING =
  'THE FOLLOWING SETS FORTH ATTRIBUTION NOTICES FOR THIRD PARTY SOFTWARE THAT MAY BE CONTAINED IN PORTIONS OF THE ORVA APP.';

/** Build tools that runtime packages depend on, but whose code never reaches the app. */
const BUILD_TOOL =
  /^(@types\/|@babel\/(?!runtime)|@jest\/|jest-|babel-|metro(?!-runtime)|hermes-|yargs$|@react-native\/(codegen|community-cli-plugin|gradle-plugin)|@expo\/(cli|config|fingerprint|image-utils|metro$|metro-config|plist|prebuild-config|local-build)|expo-modules-autolinking)/;

const readJson = (file) => JSON.parse(readFileSync(path.join(root, file), 'utf8'));

/** The folders of the packages that the app depends on, directly or not. */
function findShippedPackages() {
  // Keys are folders such as `node_modules/a/node_modules/b`, and the empty key is the project
  // itself.
  const { packages } = readJson('package-lock.json');
  const found = new Set();
  // Looks for a package as Node does, from the innermost folder outwards: from
  // `node_modules/a/node_modules/b` it goes on to `node_modules/a` and then to the root, whose
  // folder is returned without a check.
  const locate = (name, from) => {
    const folder = path.posix.join(from, 'node_modules', name);
    if (packages[folder] || from === '') return folder;
    return locate(name, from.slice(0, Math.max(from.lastIndexOf('/node_modules/'), 0)));
  };
  const visit = (from) => {
    for (const name of Object.keys(packages[from].dependencies ?? {})) {
      const folder = locate(name, from);
      // The check on `found` also ends cycles between packages. Skipping a build tool skips what
      // it depends on, unless another package leads there.
      if (BUILD_TOOL.test(name) || found.has(folder) || packages[folder].link) continue;
      found.add(folder);
      visit(folder);
    }
  };
  visit('');
  return [...found];
}

/** Keeps a plain text from being read as Markdown. */
const escape = (text) =>
  text
    .replaceAll('\r', '')
    .replace(/^[ \t\f]+|[ \t]+$/gm, '')
    .replace(/[\\`*_[\]<>|~]|^[#+=-]/gm, '\\$&')
    .replace(/^(\d+)([.)])/gm, '$1\\$2')
    .trim();

function describePackage(folder) {
  // The fallback stands in for a package.json that has no license field.
  const { name, license = 'terms of its publisher' } = readJson(`${folder}/package.json`);
  const texts = readdirSync(path.join(root, folder), { withFileTypes: true })
    .filter((entry) => entry.isFile() && /^(licen[cs]e|notice|copying)/i.test(entry.name))
    .map((entry) => entry.name)
    .sort()
    .map((file) => readFileSync(path.join(root, folder, file), 'utf8'));
  // Older packages give the license as an object with a `type`, newer ones as a string.
  const text = texts.join('\n\n') || `Licensed under: ${license.type ?? license}.`;
  return { name, text: escape(text) };
}

/** The attribution notices. Packages that share a license text share an entry. */
export function generateLicenses() {
  const entries = new Map();
  const packages = findShippedPackages()
    .map(describePackage)
    .sort((a, b) => a.name.localeCompare(b.name, 'en'));
  for (const { name, text } of packages) {
    // Whitespace is collapsed for the comparison only, so texts that differ in line breaks share
    // an entry, which prints the first one found. The set of names lists a package once even when
    // several versions are installed.
    const key = text.replace(/\s+/g, ' ');
    if (!entries.has(key)) entries.set(key, { text, names: new Set() });
    entries.get(key).names.add(name);
  }

  const notices = [...entries.values()].map(
    ({ names, text }) =>
      `The following software may be included in this product: ${escape([...names].join(', '))}. ` +
      `The source code can be obtained under these names from https://www.npmjs.com. ` +
      `This software contains the following license and notice:\n\n${text}`,
  );
  return { 'src/qvo/assets/licenses.md': `${[OPENING, ...notices].join('\n\n-----\n\n')}\n` };
}
