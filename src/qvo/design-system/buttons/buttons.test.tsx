/*
 * Checks the buttons through what they render: flattened styles, caption colors, accessibility
 * state and touch area. The experiment hook is replaced by one that reads a variable, which a test
 * sets before it renders. The tests cover the plain and the experiment looks, the pressed and
 * loading states, a form submission held open by hand, and the link button.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { Button } from '@qvo/design-system/buttons/Button';
import type { ButtonProps } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import type { LinkButtonProps } from '@qvo/design-system/buttons/LinkButton';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';

/**
 * Jest lifts `jest.mock` above the other statements and lets its factory refer to outer variables
 * only if their names start with `mock`.
 */
let mockIsBrightPurpleEnabled = false;
jest.mock('@qvo/experimentation', () => ({
  // The flag is read on each call of the hook, not when the mock is created, so a later assignment
  // takes effect at the next render.
  useBrightPurpleButtonsExperiment: () => ({ isBrightPurpleEnabled: mockIsBrightPurpleEnabled }),
}));

// Keeps a test that turns the experiment on from affecting those after it.
beforeEach(() => {
  mockIsBrightPurpleEnabled = false;
});

const buttonStyle = () => StyleSheet.flatten(screen.getByRole('button').props.style);
/**
 * Finds the caption by its text, so it works only for buttons labeled `Pay` whose caption is on
 * screen.
 */
const captionStyle = () => StyleSheet.flatten(screen.getByText('Pay').props.style);

const PURPLE = '#6A3DB8';
const DARK_PURPLE = '#2C194D';
const RED = '#CE1818';

describe('Button', () => {
  // Each row holds a name, the props, the expected container style and the caption color. The last
  // row shows the disabled background replacing the fill while the border keeps its color.
  it.each<[string, ButtonProps, object, string]>([
    ['plain', {}, { backgroundColor: DARK_PURPLE, minHeight: 48 }, '#FFFFFF'],
    [
      'outlined',
      { type: 'outline', color: 'destructive' },
      { backgroundColor: '#FFFFFF', borderColor: RED, borderWidth: 1 },
      RED,
    ],
    [
      'outlined and disabled',
      { type: 'outline', disabled: true },
      { backgroundColor: '#D9DCE0', borderColor: DARK_PURPLE, borderWidth: 1 },
      '#5E626A',
    ],
  ])('looks %s', (_, props, container, caption) => {
    render(<Button label="Pay" {...props} />);
    expect(buttonStyle()).toMatchObject(container);
    expect(captionStyle().color).toBe(caption);
  });

  // The last row keeps `jewelPurple`, which the experiment does not replace.
  it.each<[ButtonProps, object, string]>([
    [{}, { backgroundColor: PURPLE }, '#FFFFFF'],
    [{ color: 'secondary' }, { backgroundColor: 'transparent', borderColor: PURPLE }, PURPLE],
    [{ color: 'destructive' }, { backgroundColor: RED }, '#FFFFFF'],
    [{ color: 'destructive', type: 'outline' }, { borderColor: RED, borderWidth: 1 }, RED],
    [{ color: 'jewelPurple' }, { backgroundColor: PURPLE }, '#FFFFFF'],
  ])('in the bright-purple experiment %j becomes %j', (props, container, caption) => {
    // Must come before the render, since nothing re-renders the button when the variable changes.
    mockIsBrightPurpleEnabled = true;
    render(<Button label="Pay" {...props} />);
    expect(buttonStyle()).toMatchObject(container);
    expect(captionStyle().color).toBe(caption);
  });

  it('changes color while pressed in the bright-purple experiment', () => {
    mockIsBrightPurpleEnabled = true;
    const onPressIn = jest.fn();
    render(<Button label="Pay" color="secondary" onPressIn={onPressIn} />);

    fireEvent(screen.getByRole('button'), 'pressIn');
    // The button tracks the press for its own look and must still pass the event to the caller.
    expect(onPressIn).toHaveBeenCalled();
    expect(buttonStyle()).toMatchObject({ backgroundColor: '#EEE2FC', borderColor: DARK_PURPLE });
    expect(captionStyle().color).toBe(DARK_PURPLE);

    fireEvent(screen.getByRole('button'), 'pressOut');
    expect(buttonStyle()).toMatchObject({ borderColor: PURPLE });
  });

  it('takes no press while it loads, and keeps its name for the screen reader', () => {
    const onPress = jest.fn();
    render(<Button label="Pay" loading disabled type="minimal" onPress={onPress} />);
    // The name has to come from an accessibility label here, since the caption is not rendered
    // while loading.
    const button = screen.getByRole('button', { name: 'Pay', busy: true, disabled: true });
    fireEvent.press(button);
    expect(onPress).not.toHaveBeenCalled();
    expect(screen.queryByText('Pay')).toBeNull();
    // With `loading`, `disabled` and `minimal` all set, the loading background is the one that
    // shows.
    expect(buttonStyle()).toMatchObject({ backgroundColor: '#958CA6' });
  });
});

it('shows the submit button loading until the form has been submitted', async () => {
  // The promise runs its callback at once, so `finish` is already the real resolver when the test
  // calls it. Until then the submission stays pending, which gives the test time to see the
  // loading state.
  let finish = () => {};
  const submission = new Promise<void>((resolve) => {
    finish = resolve;
  });
  const TestForm = () => {
    const form = useForm();
    return (
      <FormProvider {...form}>
        <SubmitButton label="Pay" onPress={form.handleSubmit(() => submission)} />
      </FormProvider>
    );
  };
  render(<TestForm />);

  // The async `act` also waits for the promise steps in which the form starts its submission; a
  // synchronous one could return before the button shows it.
  await act(async () => void fireEvent.press(screen.getByText('Pay')));
  expect(screen.getByRole('button', { busy: true })).toBeTruthy();
  await act(async () => finish());
  expect(screen.getByText('Pay')).toBeTruthy();
});

// For a 20 by 30 button the gaps to 44 are 24 and 14, split over two sides as 12 and 7. A caller's
// `hitSlop` of 4 is kept although it gives less.
it.each([
  ['widens a small one', {}, { left: 12, right: 12, top: 7, bottom: 7 }],
  ["keeps the caller's own area", { hitSlop: 4 }, 4],
])('gives every button 44 px to press: %s', (_, props, hitSlop) => {
  const onLayout = jest.fn();
  render(<LinkButton label="Pay" onLayout={onLayout} {...props} />);
  const layout = { x: 0, y: 0, width: 20, height: 30 };
  // No real layout takes place in the test, so the size is supplied through the event.
  fireEvent(screen.getByRole('button'), 'layout', { nativeEvent: { layout } });
  expect(screen.getByRole('button').props.hitSlop).toEqual(hitSlop);
  // Measuring must not swallow the caller's own layout handler.
  expect(onLayout).toHaveBeenCalledTimes(1);
});

describe('LinkButton', () => {
  // The flag in each row says whether the experiment is on. Small text keeps the medium font
  // there, and `destructive` keeps its red.
  it.each<[string, boolean, LinkButtonProps, object]>([
    ['plain', false, {}, { color: DARK_PURPLE, fontFamily: 'ABCDiatype-Medium' }],
    ['disabled', false, { color: 'destructive', disabled: true }, { color: '#F0BABA' }],
    [
      'in the experiment',
      true,
      { color: 'primary' },
      { color: PURPLE, fontFamily: 'ABCDiatype-Bold' },
    ],
    ['disabled in the experiment', true, { disabled: true }, { color: '#AEB2BA' }],
    [
      'small in the experiment',
      true,
      { size: 'sm' },
      { fontSize: 14, fontFamily: 'ABCDiatype-Medium' },
    ],
    ['of a color that the experiment leaves', true, { color: 'destructive' }, { color: RED }],
  ])('looks right %s', (_, isInExperiment, props, expected) => {
    mockIsBrightPurpleEnabled = isInExperiment;
    render(<LinkButton label="Pay" {...props} />);
    expect(captionStyle()).toMatchObject(expected);
  });
});
