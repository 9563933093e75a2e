/*
 * Runs a small form end to end through its fields and submit button: values go in as text, pass
 * the schema and reach a submit mock. Further tests cover when errors appear and disappear, where
 * focus goes, and that typing does not render the surrounding page again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { z } from 'zod';

import { DateOfBirthField } from '@qvo/design-system/forms/DateOfBirthField';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { simulateFocus } from '@qvo/design-system/forms/testing/simulateFocus';
import { TextField } from '@qvo/design-system/forms/TextField';

/**
 * Fourteen is the full length of a masked date: in `03 / 05 / 1990` eight digits join two slashes
 * with a space on each side. A partly typed date is therefore refused.
 */
const schema = z.object({
  firstName: z.string().min(1, 'Enter your name'),
  dateOfBirth: z
    .string()
    .min(14, 'Enter your date of birth')
    .transform((typed) => typed.replaceAll(' ', '').split('/').reverse().join('-')),
});

const onSubmit = jest.fn();
// The mock is shared by all tests, so its calls are cleared to keep one test's submit out of the
// next.
beforeEach(() => onSubmit.mockClear());

/**
 * A component of its own, since the form context can only be read below Form.
 */
const SubmitText = () => {
  const { handleSubmit } = useFormContextWithSchema(schema);
  return <Text onPress={handleSubmit(onSubmit)}>Submit</Text>;
};

/**
 * Counts renders of Page itself, the component that holds the form.
 */
const onPageRender = jest.fn();

const Page = () => {
  onPageRender();
  return (
    <Form schema={schema} defaultValues={{ firstName: '', dateOfBirth: '' }}>
      <TextField name="firstName" testID="first-name" />
      <DateOfBirthField name="dateOfBirth" testID="date-of-birth" />
      <SubmitText />
    </Form>
  );
};

/**
 * Validation is asynchronous, so the async `act` lets its updates settle before the test goes on.
 */
const type = (text: string) =>
  act(async () => fireEvent.changeText(screen.getByTestId('first-name'), text));
const submit = () => act(async () => fireEvent.press(screen.getByText('Submit')));

it('hands over what the schema makes of the values, and keeps showing what was typed', async () => {
  render(<Page />);
  await type('Ada');
  fireEvent.changeText(screen.getByTestId('date-of-birth'), '03051990');
  await submit();

  // Only the first argument is compared because `handleSubmit` passes the press event as a second
  // one.
  expect(onSubmit.mock.lastCall[0]).toEqual({ firstName: 'Ada', dateOfBirth: '1990-05-03' });
  expect(screen.getByTestId('date-of-birth')).toHaveProp('value', '03 / 05 / 1990');
});

it('shows errors from the first submit on, and takes the person to the first of them', async () => {
  const focused = simulateFocus();
  render(<Page />);
  // Typing and then clearing leaves the name invalid, yet no message may show before a submit.
  await type('A');
  await type('');
  expect(screen.queryByText('Enter your name')).toBeNull();

  await submit();
  expect(onSubmit).not.toHaveBeenCalled();
  expect(screen.getByText('Enter your name')).toBeVisible();
  expect(focused()).toBe('first-name');

  // After a failed submit, a change validates again: the name's error goes while the untouched
  // date keeps its own.
  await type('Ada');
  expect(screen.queryByText('Enter your name')).toBeNull();
  expect(screen.getByText('Enter your date of birth')).toBeVisible();
});

it('leaves the page alone while somebody types', async () => {
  render(<Page />);
  // Drops the call from the first render, so only renders caused by typing are counted.
  onPageRender.mockClear();
  await type('A');
  await type('Ad');
  expect(onPageRender).not.toHaveBeenCalled();
});
