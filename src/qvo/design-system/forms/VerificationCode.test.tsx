/*
 * Tests the code field through its rendered cells, inside a real form and with simulated focus.
 * Each test changes or focuses a cell by test ID, then checks the form's value, the focused cell
 * or the number of completion calls.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderInForm } from '@qvo/design-system/forms/testing/renderInForm';
import { simulateFocus } from '@qvo/design-system/forms/testing/simulateFocus';
import { VerificationCode } from '@qvo/design-system/forms/VerificationCode';

/**
 * Focus has to be simulated before rendering, since the field focuses its first cell as it mounts.
 */
const renderCode = (code = '') => {
  const focused = simulateFocus();
  const onCompleted = jest.fn();
  const form = renderInForm(
    <VerificationCode name="code" length={6} testID="code" onCompleted={onCompleted} />,
    { defaultValues: { code } },
  );
  return { focused, onCompleted, read: () => form.getValues('code') };
};

const change = (cell: number, text: string) =>
  fireEvent.changeText(screen.getByTestId(`code-${cell}`), text);

it('takes a code digit by digit and reports it once', () => {
  const { focused, onCompleted, read } = renderCode();
  [...'123456'].forEach((digit, cell) => {
    expect(focused()).toBe(`code-${cell}`);
    change(cell, digit);
  });
  expect(read()).toBe('123456');
  expect(onCompleted).toHaveBeenCalledTimes(1);
  expect(focused()).toBe('code-5');
});

// The new text is all that the cell holds after the edit, not just the key pressed: cell 2 of
// "123" shows "3", so typing 4 there arrives as "34" and gives "1234".
it.each([
  // what happens, code before, cell, its new text, code after, complete
  ['a pasted code replaces the old one', '12', 2, '654321', '654321', true],
  ['a longer paste is cut', '', 0, '12345678', '123456', true],
  ['a paste with letters is ignored', '12', 2, '12ab56', '12', false],
  ['a digit typed before the focus has moved on is kept', '123', 2, '34', '1234', false],
  ['so is the last one', '12345', 4, '56', '123456', true],
  [
    'a digit deleted from a complete code leaves an incomplete one',
    '123456',
    5,
    '',
    '12345',
    false,
  ],
  ['a digit over the last one replaces it', '123456', 5, '7', '123457', true],
])('%s', (_, before, cell, text, after, isComplete) => {
  const { onCompleted, read } = renderCode(before);
  change(cell, text);
  expect(read()).toBe(after);
  expect(onCompleted).toHaveBeenCalledTimes(isComplete ? 1 : 0);
});

it('keeps the focus at the end of the code', () => {
  const { focused, read } = renderCode('123');
  // Calling the handler directly leaves the simulated focus where it was. With three digits
  // entered, the focus belongs in cell 3, the first empty one.
  act(() => screen.getByTestId('code-0').props.onFocus());
  expect(focused()).toBe('code-3');

  // Cell 3 is empty, so there is no text change to report; the key press itself has to delete the
  // digit in cell 2.
  fireEvent(screen.getByTestId('code-3'), 'keyPress', { nativeEvent: { key: 'Backspace' } });
  expect(read()).toBe('12');
  expect(focused()).toBe('code-2');
});
