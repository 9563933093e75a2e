/*
 * Checks that the callback given on opening runs at the first save and is then forgotten, while
 * every save still returns true.
 */
import { renderHook } from '@testing-library/react-native';

import { useStateSelectionModalRef } from '@qvo/design-system/forms/useStateSelectionModalRef';

it('goes on from a saved state once, as the last opening asked', () => {
  const { current } = renderHook(() => useStateSelectionModalRef()).result;
  const focusZip = jest.fn();

  current.openStateSelectionModal(focusZip);
  expect(current.onStateSelectionModalSaveClicked()).toBe(true);
  expect(current.onStateSelectionModalSaveClicked()).toBe(true);
  expect(focusZip).toHaveBeenCalledTimes(1);

  // The second opening passes no callback, which overwrites `focusZip` before it could run.
  current.openStateSelectionModal(focusZip);
  current.openStateSelectionModal();
  current.onStateSelectionModalSaveClicked();
  expect(focusZip).toHaveBeenCalledTimes(1);
});
