/*
 * Checks how a template is chosen for a context and how placeholders in a document are filled. The
 * hooks share one table and one errors array, so in the rerenders the data alone can trigger a new
 * match.
 */
import { renderHook } from '@testing-library/react-native';

import { interpolate } from './interpolate';
import { useMultiTemplates, useTemplates } from './useTemplates';

interface Context {
  id: string;
  amount: number;
}

/**
 * Order is priority: 150 satisfies both cases and takes HIGH, with 150 - 100 = 50 as its option.
 * SOME is a spy, which shows whether it was asked.
 */
const templates = {
  HIGH: {
    matches: ({ amount }: Context) => amount > 100,
    getContextOptions: ({ amount }: Context) => ({ over: amount - 100 }),
  },
  SOME: { matches: jest.fn(({ amount }: Context) => amount > 0) },
};
const errors = [new Error('offline')];

it('takes the first template that matches and asks no later one', () => {
  const data = { id: 'a', amount: 150 };
  const { result, rerender } = renderHook(
    (props: { data: Context }) => useTemplates({ data: props.data, templates, errors }),
    { initialProps: { data } },
  );
  const first = result.current;
  expect(first).toEqual({ key: 'HIGH', template: templates.HIGH, options: { over: 50 }, errors });
  expect(templates.SOME.matches).not.toHaveBeenCalled();

  rerender({ data });
  // The same inputs return the same result object.
  expect(result.current).toBe(first);
  rerender({ data: { id: 'a', amount: 1 } });
  expect(result.current).toEqual({ key: 'SOME', template: templates.SOME, errors });
  rerender({ data: { id: 'a', amount: 0 } });
  expect(result.current).toEqual({ errors });
});

it('leaves out the contexts of a list that nothing matches', () => {
  // The 0 matches neither case and drops out; the others keep their order.
  const data = [150, 0, 1].map((amount) => ({ id: `bill-${amount}`, amount }));
  const { result } = renderHook(() => useMultiTemplates({ data, templates, errors }));
  expect(result.current.map(({ id, key }) => [id, key])).toEqual([
    ['bill-150', 'HIGH'],
    ['bill-1', 'SOME'],
  ]);
});

// Zero and false are printed, while null, inherited names, list entries and fields of a string
// give nothing. Spaces inside the braces belong to the name, so that lookup fails. Inserted text
// is not scanned again, "$&" stays literal, and empty braces are no placeholder.
it.each([
  ['Dear {{user.firstName}}{{user.lastName}}!', 'Dear AnnLee!'],
  ['{{amount}} {{isPaid}} {{none}} {{ amount }}', '0 false  '],
  ['{{user.firstName.length}}{{list.0}}{{constructor}}{{missing.name}}', ''],
  ['{{again}} {{}}', '{{amount}} $& {{}}'],
])('fills %s', (document, text) => {
  const user = { firstName: 'Ann', lastName: 'Lee' };
  const values = {
    user,
    amount: 0,
    isPaid: false,
    none: null,
    list: ['x'],
    again: '{{amount}} $&',
  };
  expect(interpolate(document, values)).toBe(text);
  expect(interpolate('{{user.firstName}}', undefined)).toBe('');
});
