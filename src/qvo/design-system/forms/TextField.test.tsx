/*
 * Exercises the text field and the date of birth field inside a real form: how typed text is laid
 * out and stored, how hidden text is shown, and when the focus moves. The tests find the input by
 * the id "field" and check either the form's values or the props that reach the native input.
 * Focus tests use fake timers and `simulateFocus`, whose result tells which field has the focus.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationContext } from 'expo-router/react-navigation';

import { DateOfBirthField } from '@qvo/design-system/forms/DateOfBirthField';
import { renderInForm } from '@qvo/design-system/forms/testing/renderInForm';
import { simulateFocus } from '@qvo/design-system/forms/testing/simulateFocus';
import { TextField } from '@qvo/design-system/forms/TextField';

/**
 * A function rather than a constant, so each check looks up the input as last rendered.
 */
const input = () => screen.getByTestId('field');

// Each row holds a name, the typed text and the text expected in the form. Characters other than
// digits drop out before the layout is applied: '03  05 / 1990' leaves 03051990, which is laid out
// with both separators again. A ninth digit finds no place and is dropped.
it.each([
  ['letters', 'abc', ''],
  ['the first digits', '123', '12 / 3'],
  ['a date pasted with slashes', '03/05/1990', '03 / 05 / 1990'],
  ['a ninth digit', '03 / 05 / 19901', '03 / 05 / 1990'],
  ['a deleted separator', '03  05 / 1990', '03 / 05 / 1990'],
])('lays %s into the date of birth', (_, typed, stored) => {
  const form = renderInForm(<DateOfBirthField name="dateOfBirth" testID="field" />);
  fireEvent.changeText(input(), typed);
  expect(form.getValues('dateOfBirth')).toBe(stored);
});

it('hides a text without its separators, and again when the field is left', () => {
  renderInForm(
    <DateOfBirthField
      name="dateOfBirth"
      testID="field"
      obfuscation={{ initial: true, toggle: true }}
    />,
    { defaultValues: { dateOfBirth: '03 / 05 / 1990' } },
  );
  expect(input()).toHaveProp('secureTextEntry', true);
  expect(input()).toHaveProp('value', '03051990');

  fireEvent.press(screen.getByTestId('field-toggle-visibility-button'));
  expect(input()).toHaveProp('secureTextEntry', false);
  expect(input()).toHaveProp('value', '03 / 05 / 1990');

  // `toggleOnBlur` isn't given, so this checks its default: the text made visible by the button is
  // hidden again.
  fireEvent(input(), 'blur');
  expect(input()).toHaveProp('secureTextEntry', true);
});

it('goes on to the next field on the return key, after telling the screen', () => {
  jest.useFakeTimers();
  const focused = simulateFocus();
  // The expectation inside the mock checks the order: nothing may have the focus yet when the
  // screen is told. It runs only if the mock is called, hence the `toHaveBeenCalled` below.
  const onSubmitEditing = jest.fn(() => expect(focused()).toBeUndefined());
  renderInForm(
    <>
      <TextField name="city" testID="field" nextField="zip" onSubmitEditing={onSubmitEditing} />
      <TextField name="zip" testID="zip" />
    </>,
  );
  fireEvent(input(), 'submitEditing');
  act(() => jest.runAllTimers());
  expect(onSubmitEditing).toHaveBeenCalled();
  expect(focused()).toBe('zip');
});

it('takes the keyboard of its content type over the one that the screen asks for', () => {
  renderInForm(
    <TextField name="email" testID="field" contentType="emailAddress" keyboardType="default" />,
  );
  expect(input()).toHaveProp('keyboardType', 'email-address');
  expect(input()).toHaveProp('autoCapitalize', 'none');
});

it('takes the focus when its screen has slid in, but not when another slides over it', () => {
  jest.useFakeTimers();
  const focused = simulateFocus();
  const listeners = new Set<(event: { data: { closing: boolean } }) => void>();
  // Plays the navigator: it keeps the listeners whatever event they ask for, and returns the
  // function that removes them.
  const navigation = {
    addListener: (_: string, listener: never) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const endTransition = (closing: boolean) =>
    act(() => {
      // Goes over a copy, so a listener that subscribes or unsubscribes while being called doesn't
      // alter this round.
      [...listeners].forEach((listener) => listener({ data: { closing } }));
      jest.runAllTimers();
    });
  const renderOnScreen = () =>
    renderInForm(
      <NavigationContext.Provider value={navigation as never}>
        <TextField name="code" testID="field" autoFocus />
      </NavigationContext.Provider>,
    );

  renderOnScreen();
  endTransition(true);
  expect(focused()).toBeUndefined();
  screen.unmount();
  // An unmounted field must leave no listener behind.
  expect(listeners.size).toBe(0);

  renderOnScreen();
  endTransition(false);
  expect(focused()).toBe('field');
});
