/*
 * Checks the account form's rules one field at a time, each case giving either the parsed value or
 * the first message of that field. The other fields stay valid, so a failure can only come from
 * the field under test.
 */
import { buildCreateAccountSchema } from './createAccountSchema';

const valid = {
  firstName: 'Ann',
  lastName: 'Lee',
  email: 'ann@mail.com',
  dateOfBirth: '04 / 15 / 1990',
};
/**
 * The translator returns its key, so expected messages are keys and do not depend on wording.
 */
const schema = buildCreateAccountSchema((key) => key, true);

// Fixes today at 10 March 2026, since months count from zero. A birth date of 03/10/2008 is then
// exactly 18 years back, and 03/11/2008 is one day short.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 10) }));

/** The first message of the field, or what the field becomes. */
const check = (field: keyof typeof valid, text: string | undefined) => {
  const result = schema.safeParse({ ...valid, [field]: text });
  if (result.success) return result.data[field];
  return `! ${result.error.issues.find(({ path }) => path[0] === field)?.message}`;
};

it.each([
  ["Anne-Marie O'Neil", "Anne-Marie O'Neil"],
  ['  Zoë ', 'Zoë'],
  ['王小明', '王小明'],
  ['𐐀𐐨', '𐐀𐐨'],
  ['', '! firstNameRequired'],
  ['   ', '! firstNameRequired'],
  ['J. R.', '! firstNameInvalid'],
  ['Ann2', '! firstNameInvalid'],
  ['Ann\tLee', '! firstNameInvalid'],
  ['Ann\u00a0Lee', '! firstNameInvalid'],
])('takes the name %j as %j', (text, result) => {
  expect(check('firstName', text)).toBe(result);
});

// Unlike names, addresses are not trimmed: a leading blank makes one invalid. Upper case is kept
// as typed.
it.each([
  ['ann@mail.CO.UK', 'ann@mail.CO.UK'],
  ['', '! emailRequired'],
  ['ann@mail', '! invalidEmail'],
  ['ann@mail.con', '! invalidEmail'],
  [' ann@mail.com', '! invalidEmail'],
])('takes the address %j as %j', (text, result) => {
  expect(check('email', text)).toBe(result);
});

// An incomplete or impossible date gives the age message, while an empty or absent one gives the
// required message.
it.each([
  ['03 / 10 / 2008', '2008-03-10'],
  ['03 / 11 / 2008', '! dateOfBirthAgeError'],
  ['01 / 02', '! dateOfBirthAgeError'],
  ['13 / 45 / 2000', '! dateOfBirthAgeError'],
  ['', '! dateOfBirthRequired'],
  [undefined, '! dateOfBirthRequired'],
])('takes the date of birth %j as %j', (text, result) => {
  expect(check('dateOfBirth', text)).toBe(result);
});
