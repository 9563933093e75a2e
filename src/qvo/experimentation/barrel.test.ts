/*
 * Fails when the public entry lacks something that `./exports` declares.
 */
import * as served from '@qvo/experimentation';

import * as declared from './exports';

it('serves everything that it declares', () => {
  // An empty module would otherwise pass the comparison below.
  expect(Object.keys(declared).length).toBeGreaterThan(100);
  expect({ ...served }).toMatchObject({ ...declared });
});
