// Writes every generated source file. With --check it only reports those that are out of date.
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { generateExperimentationIndex } from './generate/experimentation.mjs';
import { DRAWINGS, generateIcons } from './generate/icons.mjs';
import { generateLicenses } from './generate/licenses.mjs';
import { generateTextResources } from './generate/textResources.mjs';
import { root } from './lib/install.mjs';

/**
 * Maps each path, relative to the root, to the full text the file should have. The comparison
 * below is by exact text.
 */
const files = {
  ...(await generateIcons()),
  ...generateTextResources(),
  ...generateLicenses(),
  ...(await generateExperimentationIndex()),
};

const at = (file) => path.join(root, file);
/**
 * A missing file counts as changed. Its existence is tested first, since reading it would throw.
 */
const changed = Object.keys(files).filter(
  (file) => !existsSync(at(file)) || readFileSync(at(file), 'utf8') !== files[file],
);
/**
 * Finds drawings that no generator yields any more, such as that of a removed icon. Only this
 * folder is searched, so files left over elsewhere are not noticed.
 */
const leftOver = readdirSync(at(DRAWINGS))
  .map((name) => `${DRAWINGS}/${name}`)
  .filter((file) => !(file in files));
const outOfDate = [...changed, ...leftOver];

if (!process.argv.includes('--check')) {
  // Files that already match are not written again, so their modification times stay.
  for (const file of changed) writeFileSync(at(file), files[file]);
  for (const file of leftOver) rmSync(at(file));
  process.stdout.write(`${outOfDate.length} generated files changed.\n`);
} else if (outOfDate.length) {
  process.stdout.write(`Out of date, run \`npm run generate\`:\n${outOfDate.join('\n')}\n`);
  process.exitCode = 1;
}
