/*
 * Follows a US number from typed text to its stored form and back. The schema and the converters
 * are called directly; the input field is rendered inside a real form, since its masking shows in
 * the field's value.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';

import { getMaskedPhone, getUnmaskedPhone, phoneSchema } from './phone';
import { PhoneInputField } from './PhoneInputField';

const MESSAGE = 'Please enter a valid US phone number';

// The spaced "+1" number fails because text that starts with the prefix is kept as it is: 15
// characters instead of 12.
it.each([
  ['(212) 555-0100', { success: true, data: '+12125550100' }],
  ['(212) 555-010', { success: false }],
  ['+1 212 555 0100', { success: false }],
  ['', { success: false }],
  [undefined, { success: false }],
])('submits %p', (phone, expected) => {
  const result = phoneSchema('US').safeParse(phone);
  expect(result).toMatchObject(expected);
  expect(result.error?.issues[0]?.message).toBe(expected.success ? undefined : MESSAGE);
});

it('turns a number into its stored form and back', () => {
  expect(getUnmaskedPhone('(212) 555-0100', 'US')).toBe('+12125550100');
  expect(getMaskedPhone('+12125550100', 'US')).toBe('(212) 555-0100');
  expect(getMaskedPhone('', 'US')).toBe('');
});

function PhoneForm() {
  const form = useForm({ defaultValues: { phone: '' } });
  return (
    <FormProvider {...form}>
      <PhoneInputField country="US" name="phone" testID="phone" />
    </FormProvider>
  );
}

// Leading zeros and ones are dropped, so "012" leaves "2", and digits beyond the mask's ten are
// cut off.
it.each([
  ['+1 212 555 0100', '(212) 555-0100'],
  ['012', '(2'],
  ['212', '(212'],
  ['2125', '(212) 5'],
  ['20155501009', '(201) 555-0100'],
])('shows %s as %s while it is typed', (typed, shown) => {
  render(<PhoneForm />);
  fireEvent.changeText(screen.getByTestId('phone'), typed);
  expect(screen.getByTestId('phone').props.value).toBe(shown);
});
