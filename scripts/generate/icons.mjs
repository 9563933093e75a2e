/*
 * Turns SVG artwork from the icon table into react-native-svg components, and composes for both
 * sets a module of lazy getters with its type declarations. An entry goes through readArtwork,
 * which rewrites the markup, and then drawing, which wraps it in a module. setFiles refers to
 * those modules by path only, so the paths from modulesOf must match the file names that
 * generateIcons gives them. The result maps repository paths to formatted code for the caller.
 */
import { readFileSync } from 'node:fs';
import { format, resolveConfig } from 'prettier';
import { icons, others, partnerIcons } from './iconTable.mjs';

/**
 * The closing slash matters: URL resolution would otherwise drop the last folder when a file name
 * is resolved against it.
 */
const ASSETS = 'src/qvo/assets/';
const assets = new URL(`../../${ASSETS}`, import.meta.url);
const header = '// Written by `npm run generate` from the artwork; change that instead.\n';

const camelCase = (name) => name.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());
const pascalCase = (name) => name[0].toUpperCase() + name.slice(1);

/** The root's attributes, and the markup inside as elements of react-native-svg. */
function readArtwork(paint, file) {
  const source = readFileSync(new URL(`icons/artwork/${paint}/${file}.svg`, assets), 'utf8');
  // The artwork must start with `<svg` and end with its closing tag; a prolog or comment before it
  // leaves no match, and the destructuring throws.
  const [, attributes, markup] = source.match(/^<svg([^>]*)>(.*)<\/svg>\s*$/s);
  const elements = new Set();
  // Opening, closing and self-closing tags all pass here: `<path stroke-width="2"/>` becomes
  // `<Path strokeWidth="2"/>`, with the final slash carried along in `rest`. The set gathers each
  // element once for the import line.
  const parts = markup.replace(/<(\/?)(\w+)([^>]*)>/g, (_, slash, tag, rest) => {
    const element = pascalCase(tag);
    elements.add(element);
    return `<${slash}${element}${rest.replace(/([\w-]+)=/g, (name) => camelCase(name))}>`;
  });
  const attribute = (name) => attributes.match(new RegExp(`\\b${name}="([^"]+)"`))?.[1];
  return { attribute, elements: [...elements].sort(), parts };
}

function drawing({ paint, file, color, size }) {
  const { attribute, elements, parts } = readArtwork(paint, file);
  const factory = { outline: 'outlineGlyph', solid: 'solidGlyph', pictures: 'picture' }[paint];
  // A `size` in the table replaces both width and height, while the viewBox stays, so the drawing
  // scales. JSON.stringify leaves out `color` when the entry has none.
  const artwork = {
    width: size ?? Number(attribute('width')),
    height: size ?? Number(attribute('height')),
    viewBox: attribute('viewBox'),
    color,
  };
  return `import { ${elements.join(', ')} } from 'react-native-svg';
import { ${factory} } from '../drawing';

export default ${factory}(${JSON.stringify(artwork)}, <>${parts}</>);
`;
}

const modulesOf = (drawings) =>
  Object.fromEntries(
    Object.keys(drawings).map((name) => [name, `./icons/drawings/${name}.generated`]),
  );
const isPicture = (path) => path.endsWith('.png');

/** A module that offers each member under its name and loads it on first use, with its types. */
function setFiles(set, members) {
  const entries = Object.entries(members);
  // Requiring a PNG gives the image source itself; other modules are read through their default
  // export.
  const load = (path) => `require('${path}')${isPicture(path) ? '' : '.default'}`;
  const type = (path) => {
    if (isPicture(path)) return 'ImageRequireSource';
    return path.includes('/drawings/') ? 'Drawing' : `typeof import('${path}').default`;
  };
  return {
    [`${set}.js`]: `module.exports = {
      ${entries.map(([name, path]) => `get ${name}() { return ${load(path)}; },`).join('\n')}
    };
    Object.defineProperty(module.exports, '__esModule', { value: true });`,
    [`${set}.d.ts`]: `${entries.some(([, path]) => isPicture(path)) ? "import type { ImageRequireSource } from 'react-native';" : ''}

    import type { Drawing } from './icons/drawing';

    export type { Drawing, DrawingProps } from './icons/drawing';

    ${entries.map(([name, path]) => `export const ${name}: ${type(path)};`).join('\n')}`,
  };
}

/** Every file in here is generated, so one that the table no longer names is removed. */
export const DRAWINGS = `${ASSETS}icons/drawings`;

/** The icon set: one module per drawing, and the modules that export them all. */
export async function generateIcons() {
  // `others` is spread in as it is, so its values must already be module paths, unlike the entries
  // of the two icon tables.
  const sources = {
    ...setFiles('icons', { ...modulesOf(icons), ...others }),
    ...setFiles('partnerIcons', modulesOf(partnerIcons)),
  };
  // Both tables share one folder of drawings, so a name has to be unique across them; for a
  // duplicate the partner entry would win.
  for (const [name, entry] of Object.entries({ ...icons, ...partnerIcons })) {
    sources[`icons/drawings/${name}.generated.tsx`] = drawing(entry);
  }
  // One lookup serves all files. The `filepath` passed to each format call then selects the parser
  // by ending, as `.js`, `.d.ts` and `.tsx` need different ones.
  const prettier = await resolveConfig(new URL('icons.js', assets));
  const files = {};
  for (const [filepath, code] of Object.entries(sources)) {
    files[ASSETS + filepath] = await format(`${header}\n${code}`, { ...prettier, filepath });
  }
  return files;
}
