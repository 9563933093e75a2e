/*
 * Compares sanitized properties with the expected result, row by row, and then tries values that
 * are not plain data. Rows cover listed names, the email exception, phone masking and JSON text.
 */
import sanitizeEventData from './sanitizeEventData';

const context = { kind: 'device', model: 'iPhone 15', phoneNumber: 5551234567, city: 'Austin' };
/**
 * The text mentions a phone but has no colon, so the mask returns it whole.
 */
const sticky = ['v0-phone-number-entry'];

// In the first row firstName survives because the list holds first_name, not firstname. The record
// b vanishes once STATE is gone, while the array keeps its emptied {}.
it.each<[string, Record<string, unknown>, Record<string, unknown>]>([
  [
    'personal names at any depth, in any case, and the records that this empties',
    { a: { City: 'x', region: 'TX' }, b: { STATE: 'x' }, list: [{ unit: 1 }], firstName: 'hash' },
    { a: { region: 'TX' }, list: [{}], firstName: 'hash' },
  ],
  ['an e-mail in the clear', { email: 'a@b.c' }, {}],
  ['an e-mail under another name', { Email: 'hash' }, {}],
  ['no hashed e-mail', { email: 'hash', path: '/' }, { path: '/', email: 'hash' }],
  ['an absent e-mail', { email: null }, {}],
  ['the middle of a labelled phone number', { a: 'Phone: 5551234567' }, { a: 'Phone: 4567' }],
  ['only the blanks of a text without a label', { a: ' my phone ' }, { a: 'my phone' }],
  [
    'what is personal in a record sent as JSON text, but not the record',
    {
      device: JSON.stringify(context),
      user: JSON.stringify({ kind: 'user', city: 'Austin' }),
      sticky: JSON.stringify(sticky),
    },
    {
      device: JSON.stringify({ kind: 'device', model: 'iPhone 15', phoneNumber: '4567' }),
      user: JSON.stringify({ kind: 'user' }),
      sticky: JSON.stringify(sticky),
    },
  ],
])('removes %s', (_what, properties, expected) => {
  expect(sanitizeEventData(properties)).toEqual(expected);
});

it('keeps a date, and leaves out what cannot be read', () => {
  const date = new Date(0);
  // Reading the entries of this record throws, so it drops out of the array while the 1 beside it
  // stays.
  const broken = {
    get value() {
      throw new Error('gone');
    },
  };

  expect(sanitizeEventData({ date, nested: [1, broken] })).toEqual({ date, nested: [1] });
});
