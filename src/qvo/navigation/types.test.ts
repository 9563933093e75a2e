/*
 * Compares the route files on disk with the `Screens` map, so a named screen without a file fails
 * here and not when a user navigates to it.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';

import { Screens } from './types';

const folder = path.join(__dirname, '../routes');
const files = readdirSync(folder, { recursive: true, withFileTypes: true })
  .filter((entry) => entry.isFile())
  .map((entry) => `/${path.relative(folder, path.join(entry.parentPath, entry.name))}`);

/**
 * Group folders in parentheses are not part of an address: `/(app)/home` becomes `/home`, and
 * `/(app)` alone becomes `/`.
 */
const withoutGroups = (route: string) => route.replaceAll(/\/\([^)]*\)/g, '') || '/';

test('there is a route file for every address of the app', () => {
  expect(files).toHaveLength(525);
});

test('every named screen has a route of its own', () => {
  const routes = new Set(
    files
      .filter((file) => !file.includes('_layout'))
      .map((file) => withoutGroups(file.replace(/(\/index)?\.tsx?$/, ''))),
  );
  const paths = Object.values(Screens);
  expect(new Set(paths).size).toBe(387);
  expect(paths.filter((screen) => !routes.has(withoutGroups(screen)))).toEqual([]);
});
