/*
 * Pins down how the configured i18n instance picks a text and fills in its values, using real
 * entries of the catalogue. The first group covers plural forms, contexts, dotted keys, empty
 * texts and defaults, and the second covers placeholders. A change of wording in those entries
 * therefore has to be made here too.
 */
import { i18n } from './i18n';

describe('finding a text', () => {
  const dueSoon = 'connectedBillCard:bottomPane.dueSoon';

  it.each<[string, string, object | string, string]>([
    ['a count of 0 with its own form', dueSoon, { count: 0 }, 'Your bill is due today'],
    ['a count of 1', dueSoon, { count: 1, absDaysUntilDue: 1 }, 'Due in 1 day'],
    ['a count of 5', dueSoon, { count: 5, absDaysUntilDue: 5 }, 'Due in 5 days'],
    [
      'a count of 2, which never takes a _two form',
      'transactionDetails:lineItemDisplayTitle.base',
      { count: 2 },
      'Payment amount',
    ],
    [
      'a context with its own form',
      'helpMenuModal:restartOnboarding',
      { context: 'cancelInviteAndRestart' },
      'Cancel invite and restart',
    ],
    [
      'a context without one',
      'horizontalDatePicker:dayOfMonthSelectLabel',
      { context: 'DDA' },
      'Day of the month',
    ],
    ['a flat key with dots', 'makePayment:screen.title.oneTime', {}, 'Make one-time payment'],
    ['a flat key inside a group', 'needHelp:dda.step.three.cta', {}, 'Learn how to verify'],
    ['an empty text', 'resumeOnboarding:steps.splitRent.estimateRent', {}, ''],
    ['a missing text', 'account:no.such.text', {}, 'no.such.text'],
    ['a missing text with a default', 'account:no.such.text', 'Try again', 'Try again'],
    ['a missing text with an empty default', 'account:no.such.text', '', ''],
  ])('%s', (_, key, options, expected) => {
    // The second argument of t is either an options object or, when it is a string, the default
    // text. An empty default counts as given, so the result is empty and not the key. The cast
    // only satisfies the overloads.
    expect(i18n.t(key, options as string)).toBe(expected);
  });

  it('tells a text that exists only for a context', () => {
    // The text is stored with the context as an ending, so the bare key alone is not found.
    expect(i18n.exists('congratsSubHeader', { ns: 'congrats', context: 'DDA' })).toBe(true);
    expect(i18n.exists('congratsSubHeader', { ns: 'congrats' })).toBe(false);
  });
});

describe('filling in values', () => {
  const paid = 'connectedBillCard:bottomPane.paid';
  const overdue = 'makeInstallmentPayment:overduePayment';

  // The first row puts a placeholder, the replacement pattern $&, a nesting call and HTML
  // characters into the values; none of them may be acted on or escaped. In the second row the
  // dollar sign belongs to the text, so a missing amount leaves You paid $ on May 1st.
  it.each([
    [
      'shows them as they stand',
      paid,
      { actualAmount: '{{paidDate}} $& $t(paid)', paidDate: "<b>O'Neil & Co/2</b>" },
      "You paid ${{paidDate}} $& $t(paid) on <b>O'Neil & Co/2</b>",
    ],
    ['leaves out what has no value', paid, { paidDate: 'May 1st' }, 'You paid $ on May 1st'],
    [
      'keeps a joined list',
      overdue,
      { count: 3, paymentNumbers: '1, 2 and 3' },
      'Overdue payments: 1, 2 and 3',
    ],
    ['takes a number for a list', overdue, { count: 1, paymentNumbers: 2 }, 'Overdue payment: 2'],
    [
      'takes values inside replace',
      paid,
      { replace: { paidDate: 'May 1st' } },
      'You paid $ on May 1st',
    ],
  ])('%s', (_, key, values, expected) => {
    expect(i18n.t(key, values)).toBe(expected);
  });

  it('fills every text of a group', () => {
    // The key names a group, which i18next hands out only when returnObjects is set. The same
    // values go to each text in it, and each text uses just the placeholder it contains.
    const group = i18n.t('makeInstallmentPayment:customPayment.error', {
      returnObjects: true,
      maximumAmount: '$90',
      minimumAmount: '$5',
    });
    expect(group).toEqual({
      tooHigh: 'Amount entered is too high. Max is $90.',
      tooLow: 'Minimum amount allowed is $5.',
    });
  });
});
