/*
 * Runs the landing page inside the whole app, to check the greeting for each variant and property
 * and what "Get started" stores and passes on.
 */
import { screen } from '@testing-library/react-native';

import { press, renderApp } from '@qvo/testing/renderApp';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

const getOverride = () => persistentStorage.getItem(PersistKey.CATEGORY_TYPE_OVERRIDE);

it.each([
  ['treatment-1', '101abc', '👋 Hi, resident of Maple Court Apartments!'],
  ['treatment-2', '999', '👋 Hi, new resident!'],
  ['treatment-1', '0', undefined],
  ['control', '101', undefined],
])('greets a %s visitor from property %s with %s', async (variant, id, greeting) => {
  await renderApp({
    url: `/move-in?utm_term=${id}`,
    experiments: { 'move-in-landing-screen-nov-25': variant },
  });
  // Without a match the optional chain gives undefined, which is what the rows without a greeting
  // expect.
  expect(screen.queryByText(/Hi,/)?.props.children).toBe(greeting);
});

it('chooses move-in on "Get started", and hands the property on to the sign-in', async () => {
  const app = await renderApp({ url: '/move-in?utm_term=101' });
  // Null here shows that opening the page stored no override, so the later 'MOVE_IN' comes from
  // the press.
  expect(await getOverride()).toBeNull();

  await press('move-in-get-started');
  expect(await getOverride()).toBe('MOVE_IN');
  expect([app.getPath(), app.getParams()]).toEqual(['/auth/phone', { utm_term: '101' }]);
});
