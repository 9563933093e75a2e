/*
 * Compares the getters of resources with the JSON files on disk, then looks up each text through
 * i18n and expects it back unchanged. This catches a file without a getter as well as a key that
 * cannot be reached.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';

import { i18n } from './i18n';
import { resources } from './resources';

type Texts = string | readonly Texts[] | { readonly [key: string]: Texts };

/**
 * Flattens nested groups and arrays into dotted paths: a group a holding b gives a.b, and array
 * items use their index.
 */
function listTexts(texts: Texts, keyPath = ''): [keyPath: string, text: string][] {
  if (typeof texts === 'string') return [[keyPath, texts]];
  return Object.entries(texts).flatMap(([key, value]) =>
    listTexts(value as Texts, keyPath ? `${keyPath}.${key}` : key),
  );
}

it('offers every text of the catalogue', () => {
  const files = readdirSync(path.join(__dirname, 'en')).map((file) => path.parse(file).name);
  expect(Object.keys(resources.en).sort()).toEqual(files.sort());
  expect(files).toHaveLength(271);

  const texts = Object.entries(resources.en).flatMap(([ns, namespace]) =>
    listTexts(namespace as Texts).map(([key, text]) => ({ ns, key, text })),
  );
  expect(texts.length).toBeGreaterThanOrEqual(4431);
  expect(texts.filter(({ text }) => text === '')).toHaveLength(42);
  // Marks a text that still awaits its wording.
  expect(texts.filter(({ text }) => text.includes('@@GIST@@'))).toEqual([]);

  // Without interpolation the placeholders stay in the string, so it can be compared with the raw
  // text.
  const lookUp = (key: string, ns: string) => i18n.t(key, { ns, skipInterpolation: true });
  expect(texts.filter(({ ns, key, text }) => lookUp(key, ns) !== text)).toEqual([]);
});
