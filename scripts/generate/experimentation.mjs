/*
 * Builds the text of a CommonJS index whose getters each require one module, with one getter for
 * every value that `exports.ts` offers. The names come from parsing the TypeScript source, not
 * from running it: readExports walks the statements and calls itself for each `export * from`.
 * Each entry keeps the outward name apart from the file and member behind it, and the generator
 * turns these into a relative `require`. The result maps a repository path to formatted code;
 * nothing is written here.
 */
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { format, resolveConfig } from 'prettier';
import ts from 'typescript';

import { root } from '../lib/install.mjs';

const FOLDER = 'src/qvo/experimentation';
const folder = path.join(root, FOLDER);

/**
 * Tries the endings in order, so `./a` gives `a.ts` before `a.tsx` and `a/index.ts`, and undefined
 * when none exists.
 */
const resolveModule = (from, specifier) => {
  const base = path.resolve(path.dirname(from), specifier);
  return ['.ts', '.tsx', '/index.ts'].map((ending) => base + ending).find(existsSync);
};

const declaredNames = (statement) => {
  const kinds = statement.modifiers?.map(({ kind }) => kind) ?? [];
  if (!kinds.includes(ts.SyntaxKind.ExportKeyword)) return [];
  if (kinds.includes(ts.SyntaxKind.DefaultKeyword)) return [];
  // Types are gone at run time, so a getter for one would only return undefined.
  if (ts.isInterfaceDeclaration(statement) || ts.isTypeAliasDeclaration(statement)) return [];
  // `export const a = 1, b = 2` holds a list and gives both names; a function or class is its own
  // declaration.
  const declarations = statement.declarationList?.declarations ?? [statement];
  return declarations.map(({ name }) => name.text);
};

/** Every value that a file exports, with the file and the name it is defined under. */
function readExports(file) {
  const source = ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest);
  return source.statements.flatMap((statement) => {
    if (!ts.isExportDeclaration(statement)) {
      return declaredNames(statement).map((name) => ({ name, file, member: name }));
    }
    const { isTypeOnly, moduleSpecifier, exportClause } = statement;
    if (isTypeOnly) return [];
    // Without a `from` there is no target, and the names belong to this file.
    const target = moduleSpecifier && resolveModule(file, moduleSpecifier.text);
    if (!exportClause) return readExports(target);
    // `export { a as b } from './c'` becomes name b with member a of `./c`. Without `from`, the
    // member is b too, because that is the name this file itself exports.
    return exportClause.elements
      .filter((element) => !element.isTypeOnly)
      .map(({ name, propertyName = name }) => ({
        name: name.text,
        file: target ?? file,
        member: target ? propertyName.text : name.text,
      }));
  });
}

/** The lazy twin of `exports.ts`: the app has dozens of experiments and starts with a few. */
export async function generateExperimentationIndex() {
  const getters = readExports(path.join(folder, 'exports.ts')).map(({ name, file, member }) => {
    const module = path
      .relative(folder, file)
      .replaceAll(path.sep, '/')
      .replace(/\.tsx?$/, '');
    return `get ${name}() { return require('./${module}').${member}; },`;
  });
  const filepath = path.join(folder, 'index.js');
  const code = `// Written by \`npm run generate\` from exports.ts. Each module loads when it is first used.

module.exports = {
  __esModule: true,
  ${getters.join('\n')}
};`;
  return {
    [`${FOLDER}/index.js`]: await format(code, { ...(await resolveConfig(filepath)), filepath }),
  };
}
