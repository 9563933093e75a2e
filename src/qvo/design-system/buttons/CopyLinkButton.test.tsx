/*
 * Presses the button with a mocked clipboard and checks that the toast, the haptic and `onCopy`
 * follow only a successful copy.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { CopyLinkButton } from '@qvo/design-system/buttons/CopyLinkButton';
import { copyText } from '@qvo/services/clipboard/clipboard';
import { playSuccessHaptic } from '@qvo/services/haptics/haptics';

jest.mock('@qvo/services/clipboard/clipboard', () => ({ copyText: jest.fn() }));
jest.mock('@qvo/services/haptics/haptics', () => ({ playSuccessHaptic: jest.fn() }));

it.each([
  { isCopied: true, hapticFeedback: true },
  { isCopied: true, hapticFeedback: false },
  { isCopied: false, hapticFeedback: true },
])('confirms a copy only when there was one: %j', async ({ isCopied, hapticFeedback }) => {
  jest.mocked(copyText).mockResolvedValue(isCopied);
  // The reset clears the calls of earlier rows, since the exact counts below would otherwise add
  // up.
  jest.mocked(playSuccessHaptic).mockReset().mockResolvedValue();
  const onCopy = jest.fn();
  const link = 'https://example.com/invite';
  render(
    <CopyLinkButton testID="copy" link={link} onCopy={onCopy} hapticFeedback={hapticFeedback} />,
  );

  // The async `act` lets the awaited copy and haptic settle before the checks.
  await act(async () => fireEvent.press(screen.getByTestId('copy')));

  expect(copyText).toHaveBeenLastCalledWith(link);
  // The suffix appears twice because `CopyLinkButton` and `ContextualToast` each append `-toast`
  // to the ID they get.
  expect(screen.queryByTestId('copy-toast-toast') !== null).toBe(isCopied);
  expect(playSuccessHaptic).toHaveBeenCalledTimes(isCopied && hapticFeedback ? 1 : 0);
  expect(onCopy).toHaveBeenCalledTimes(isCopied ? 1 : 0);
});
