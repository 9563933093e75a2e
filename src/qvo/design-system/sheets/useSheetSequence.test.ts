/*
 * Drives the hook with a fake sheet, calling by hand the callbacks that a real one would call
 * after its animations.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { SheetProps } from './useSheetSequence';
import { useSheetSequence } from './useSheetSequence';

it('shows a sheet again that is wanted anew while it still goes', () => {
  const sheet = { present: jest.fn(), dismiss: jest.fn() };
  const { result, rerender } = renderHook(
    ({ wanted }: { wanted?: 'error' }) => useSheetSequence(wanted, () => {}),
    { initialProps: {} },
  );
  const getProps = () => result.current('error') as Required<SheetProps>;
  const attach = getProps().ref as (handle: typeof sheet) => void;
  attach(sheet);

  rerender({ wanted: 'error' });
  act(() => getProps().onOpen());
  rerender({ wanted: undefined });
  expect(sheet.dismiss).toHaveBeenCalledTimes(1);

  // `shown` still holds the old object here, so nothing opens yet. `onDismiss` clears it, and the
  // next render stores a new one, which triggers the second `present`.
  rerender({ wanted: 'error' });
  act(() => getProps().onDismiss());
  expect(sheet.present).toHaveBeenCalledTimes(2);
});
