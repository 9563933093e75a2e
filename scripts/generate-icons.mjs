/**
 * Writes the icon set from its artwork: one module a drawing, and the module that offers them all.
 * Run it after a change to the table or to an SVG file: `node scripts/generate-icons.mjs`.
 */
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { format, resolveConfig } from 'prettier';
import { icons, others, partnerIcons } from './icon-table.mjs';

const assets = new URL('../src/qvo/assets/', import.meta.url);
const header = '// Written by scripts/generate-icons.mjs from the artwork; change that instead.\n';

/**
 * Turns `stroke-width` into `strokeWidth`, the form in which JSX takes attributes.
 */
const camelCase = (name) => name.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());
const pascalCase = (name) => name[0].toUpperCase() + name.slice(1);

/** The root's attributes, and the markup inside as elements of react-native-svg. */
function readArtwork(paint, file) {
  const source = readFileSync(new URL(`icons/artwork/${paint}/${file}.svg`, assets), 'utf8');
  // The file must start with `<svg`: with an XML declaration or a comment before it there is no
  // match, and the destructuring throws. The `s` flag lets the markup span several lines.
  const [, attributes, markup] = source.match(/^<svg([^>]*)>(.*)<\/svg>\s*$/s);
  const elements = new Set();
  // `<path stroke-width="2"/>` becomes `<Path strokeWidth="2"/>`. Each element name is collected
  // once, because the list becomes the import line of the written module.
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
  // A size from the table replaces both width and height, while the viewBox stays that of the
  // artwork, so the drawing is scaled and not cropped. JSON.stringify drops a color that is
  // undefined, so the module then has no such key.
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

const prettier = await resolveConfig(new URL('icons.js', assets));
const write = async (path, code) => {
  const url = new URL(path, assets);
  // Prettier picks its parser by the file's extension, which is why the path is passed along:
  // `.js`, `.d.ts` and `.tsx` files all come through here.
  writeFileSync(url, await format(`${header}\n${code}`, { ...prettier, filepath: url.pathname }));
};

const modulesOf = (drawings) =>
  Object.fromEntries(
    Object.keys(drawings).map((name) => [name, `./icons/drawings/${name}.generated`]),
  );
const isPicture = (path) => path.endsWith('.png');

/** A module that offers each member under its name and loads it on first use, with its types. */
async function writeSet(set, members) {
  const entries = Object.entries(members);
  // Requiring a PNG gives the image source itself, while the other modules hold their member as
  // the default export.
  const load = (path) => `require('${path}')${isPicture(path) ? '' : '.default'}`;
  const type = (path) => {
    if (isPicture(path)) return 'ImageRequireSource';
    return path.includes('/drawings/') ? 'Drawing' : `typeof import('${path}').default`;
  };
  // Getters delay each `require` until the member is read. `__esModule` marks the file as a
  // converted ES module, so that importers read its members by name directly.
  await write(
    `${set}.js`,
    `module.exports = {
      ${entries.map(([name, path]) => `get ${name}() { return ${load(path)}; },`).join('\n')}
    };
    Object.defineProperty(module.exports, '__esModule', { value: true });`,
  );
  // The declarations are built from the same entries as the getters, so both files offer the same
  // names. The import of ImageRequireSource is written only if a PNG is among them.
  await write(
    `${set}.d.ts`,
    `${entries.some(([, path]) => isPicture(path)) ? "import type { ImageRequireSource } from 'react-native';" : ''}
    import type { Drawing } from './icons/drawing';

    export type { Drawing, DrawingProps } from './icons/drawing';

    ${entries.map(([name, path]) => `export const ${name}: ${type(path)};`).join('\n')}`,
  );
}

const drawings = new URL('icons/drawings/', assets);
// Emptied first, so that the drawing of an icon taken out of the table does not stay behind.
rmSync(drawings, { recursive: true, force: true });
mkdirSync(drawings);
// Both tables write to one folder, so a name has to be unique across them: for a shared name, the
// partner's drawing would replace the other.
for (const [name, entry] of Object.entries({ ...icons, ...partnerIcons })) {
  await write(`icons/drawings/${name}.generated.tsx`, drawing(entry));
}
// `others` brings its own paths and is spread last, so it wins over a drawing of the same name.
await writeSet('icons', { ...modulesOf(icons), ...others });
await writeSet('partnerIcons', modulesOf(partnerIcons));
