/*
 * Checks the credit check form's validation and the timer with growing waits, both through their
 * hooks. Fake timers fix the current date for the age limits and let the waits pass instantly.
 */
import { act, renderHook } from '@testing-library/react-native';

import '@qvo/locales/i18n';

import { useGeometricInterval } from './useGeometricInterval';
import { useSoftCreditCheckSchema } from './useSoftCreditCheckSchema';

beforeEach(() => {
  // Months count from 0, so this is noon on March 10, 2026. Someone born on 03/10/2008 turns 18
  // that day and passes; born a day later, they fail.
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 12) });
});
afterEach(() => jest.useRealTimers());

const schemas = (strict?: boolean) =>
  renderHook(() => useSoftCreditCheckSchema({ strict })).result.current;

const AGE = 'You must be between the ages of 18 and 102';
const SSN = 'Please enter a valid social security number';

it.each([
  ['03 / 10 / 2008', '2008-03-10'],
  ['01 / 02 / 1923', '1923-01-02'],
  ['03 / 11 / 2008', AGE],
  ['03 / 11 / 2026', AGE],
  ['13 / 40 / 1990', AGE],
  ['01 / 02 / 19', AGE],
  ['', 'Please enter a valid date of birth in MM/DD/YYYY format'],
])('reads the date of birth "%s" as "%s"', (typed, expected) => {
  const { data, error } = schemas().dateOfBirthSchema().safeParse(typed);
  // Parsed data or the first error message, so one column can hold either outcome.
  expect(data ?? error?.issues[0]?.message).toBe(expected);
});

// A leading 9 alone doesn't choose the ITIN message: 912-70 gets it, 900-12 gets the general one.
it.each([
  ['123 - 45 - 0001', '123-45-0001'],
  ['912 - 70 - 1234', 'ITIN is not currently supported.'],
  ['900 - 12 - 3456', SSN],
  ['666 - 12 - 3456', SSN],
  ['123 - 00 - 4567', SSN],
  ['123 - 45 - 0000', SSN],
  ['123 - 45 - 678', SSN],
  ['', SSN],
])('reads the social security number "%s" as "%s"', (typed, expected) => {
  const { data, error } = schemas().socialSecurityNumberSchema.safeParse(typed);
  expect(data ?? error?.issues[0]?.message).toBe(expected);
});

// Masked values would fail the strict rules, so strict: false has to let them through unchanged.
it('takes the stored values of a known customer as they are', () => {
  const stored = { dateOfBirth: '•• / •• / 1990', socialSecurityNumber: '••• - •• - 0001' };
  expect(schemas(false).softCreditCheckSchema.parse(stored)).toEqual(stored);
});

it('waits twice as long each time, and adds up all waits of a visit', () => {
  const onTick = jest.fn();
  const { result, unmount } = renderHook(() => useGeometricInterval(onTick, 15_000));
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  act(() => result.current.start());
  pass(50_000);
  act(() => result.current.stop());
  pass(100_000);
  act(() => result.current.start());
  pass(15_000);
  unmount();
  pass(100_000);

  // The first start ticks at 15,000 and 45,000 ms; the next wait of 60,000 is cut off by stop.
  // Restarting goes back to a 15,000 wait but keeps the total, hence 45,000 + 15,000 = 60,000. The
  // 5,000 ms before the stop and the pause aren't counted, and unmounting ends the ticks.
  expect(onTick.mock.calls).toEqual([
    [{ interval: 15_000, elapsed: 15_000 }],
    [{ interval: 30_000, elapsed: 45_000 }],
    [{ interval: 15_000, elapsed: 60_000 }],
  ]);
});
