/*
 * Checks the service issues of rent and of household bills at two levels. Selection and wording
 * are tested by calling the tables and text functions directly with small hand-made contexts. What
 * depends on screens, time or logging is tested by rendering the whole app for a sandbox person,
 * whose phone number selects the starting data and whose cards and payments a test may alter
 * beforehand. Many cases fix the clock or move it, since cutoffs and visible months depend on it.
 * The last test ties the tables of household bills to the text catalogue.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';
import { Text } from 'react-native';

import { i18n } from '@qvo/locales/i18n';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { leaveForFourMinutes, navigate, press, renderApp, tap, wait } from '@qvo/testing/renderApp';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

import { markPaid } from '../../../../sandbox/billing';
import { recordCharge } from '../../../../sandbox/charges';
import {
  ccoaServiceIssueTemplates,
  type CCOAServiceIssueContext,
} from './controlCenter/ccoaServiceIssueTemplates';
import { getMultiBillTranslationOptions } from './multiBill/getMultiBillTranslationOptions';
import type { MultiBillServiceIssueContext } from './multiBill/MultiBillServiceIssueContext';
import { multiBillServiceIssuesTemplates } from './multiBill/multiBillServiceIssuesTemplates';
import { getServiceIssueTemplates } from './selection/getServiceIssueTemplates';
import { useCCOAServiceIssueTemplate } from './useCCOAServiceIssueTemplate';
import { isLateFeeLikely } from './useExtendBpWindowFF';

/**
 * Builds an unpaid payment with a single failed attempt. The creation time is a parameter because
 * the retry cutoff is computed from it; the due date stays fixed at 5 March.
 */
const failed = (
  category: PaymentStatusFull['category'],
  dtCreated = '2026-03-02T15:00:00Z',
): PaymentStatusFull => ({
  category,
  status: 'PENDING',
  dueDate: '2026-03-05',
  transactions: [{ transactionStatus: 'FAILURE', dtCreated }],
});

describe('the tile of the rent', () => {
  test('an overdue membership outranks every other issue', () => {
    const situation = {
      isIvSuspended: false,
      categoryType: 'SPLIT_RENT',
      integrationType: 'p2p',
    } as const;
    // The expected order is derived from the usual one, so adding or moving a row does not break
    // this test. The filter allows for the overdue row being in the usual set already: it may move
    // to the front but must not appear twice.
    const usual = Object.keys(getServiceIssueTemplates(situation));
    expect(
      Object.keys(getServiceIssueTemplates({ ...situation, isMembershipOverdue: true })),
    ).toEqual([
      'MMF_ENFORCEMENT_OVERDUE',
      ...usual.filter((key) => key !== 'MMF_ENFORCEMENT_OVERDUE'),
    ]);
  });

  test('names the card that was declined for the second payment', async () => {
    await renderApp({ phone: '3125550118' });
    expect(screen.getByText(/Debit 0002/)).toBeOnTheScreen();
  });

  test('says that last month’s second payment was declined, and pays that one', async () => {
    const app = await renderApp({
      phone: '5125550100',
      now: '2026-03-14T15:00:00Z',
      // Gives every card the same number, so the expected text does not depend on which of them
      // was charged.
      prepare: ({ cards }) => cards.forEach((card) => (card.cardMask = '0341')),
    });
    // The day before, no issue is visible. This shows that the tile found below comes from moving
    // the clock, not from the starting data.
    expect(screen.queryByTestId('service-issue')).toBeNull();
    // The clock has to move before the app is left, so that the data is evaluated on 15 March on
    // return.
    jest.setSystemTime(new Date('2026-03-15T15:00:00Z'));
    await leaveForFourMinutes();

    // The lookups are confined to the tile, so a matching text elsewhere on the screen cannot
    // satisfy them.
    const tile = within(screen.getByTestId('service-issue'));
    expect(tile.getByText(/Debit 0341/)).toBeOnTheScreen();
    expect(tile.getByText(/retry this payment on Mar 18th/)).toBeOnTheScreen();
    expect(screen.queryByText('Payment failure')).toBeNull();
    fireEvent.press(tile.getByText('Make payment'));
    await wait();
    // The month in the parameters is February's although the clock says March. Without it the
    // payment screen would have no sign that an earlier month is meant.
    expect(app.getParams()).toMatchObject({ overrideBpMonth: '2026-02-28' });
    expect(screen.getByText('Pay $1,010.00')).toBeOnTheScreen();
  });

  test('names the card that was declined last', async () => {
    await renderApp({
      phone: '2135550106',
      prepare: (person, now) => {
        // Any payment with an attempt will do; the assertion operator states that the sandbox
        // person has one.
        const declined = person.payments.find(({ transactions }) => transactions.length > 0)!;
        const newCard = { ...person.cards[0]!, cardMask: '0341' };
        // Dated one minute after the start, which makes this the latest attempt. Only then should
        // its card replace the earlier one in the text.
        recordCharge(declined, newCard, 'FAILURE', new Date(now.getTime() + 60_000));
      },
    });
    await navigate('/');
    expect(screen.getByText(/Debit 0341/)).toBeOnTheScreen();
  });

  // Each pattern runs across the place where a card would be named, so a doubled space or a stray
  // "undefined" there makes it fail.
  test.each([
    ['stored funds were short', '2135550106', /\$757\.50 using your payment method due to/],
    ['a loan is overdue', '2135550115', /\$530\.40 using your payment method\.$/],
  ])('leaves no gap where no card is known: %s', async (_, phone, text) => {
    // Failing the wallet request removes the default card. The prepare step closes the other
    // source of a name by turning each attempt into one with stored funds, which are not named.
    await renderApp({
      phone,
      answers: { 'GET /wallet/cards': new Error('offline') },
      prepare: ({ payments, cards }, now) => {
        for (const { transactions } of payments) {
          transactions.forEach((transaction) => (transaction.paymentMethodType = 'FUNDS'));
        }
        // Settles a partly paid payment if the person has one; for others this step does nothing.
        const partlyPaid = payments.find(({ status }) => status === 'PARTIAL_PAID');
        if (partlyPaid) markPaid(partlyPaid, cards[0], now.toISOString());
      },
    });
    await navigate('/');
    expect(screen.getByText(text)).toBeOnTheScreen();
  });

  // The two variants render different buttons, hence the test id in each case, but both have to
  // log the same events.
  test.each([
    ['Control', 'service-issue-left-cta'],
    ['Treatment', 'service-issue-cta-button'],
  ])('in %s, logs one view and a press with its label', async (variant, button) => {
    const app = await renderApp({
      phone: '2135550106',
      experiments: { 'service-issue-tile-pale-yellow-update': variant },
    });
    // The guided flow opens by itself at the start.
    expect(app.getPath()).toBe('/service-issues/guided');
    await navigate('/');
    // Counted just before the app is left, so the comparison below shows that coming back to the
    // same tile does not log another view.
    const views = app.events('home_service_issue_tile_viewed').length;
    await leaveForFourMinutes();
    await press(button);

    expect(app.events('home_service_issue_tile_viewed')).toHaveLength(views);
    // Matching against an array also fixes its length, so a second click event would fail. The
    // pattern asks for at least two lower-case words joined by underscores: "make_payment" passes,
    // "Make payment" does not.
    expect(app.events('home_service_issue_tile_clicked')).toMatchObject([
      { error_code: 'INSUFFICIENT_FUNDS', cta_type: expect.stringMatching(/^[a-z]+(_[a-z]+)+$/) },
    ]);
  });

  // The two instants are one second apart around midnight in New York, which is 05:00 UTC in early
  // March. For 7 March the nudge thus begins with the Eastern day two days before, not with the
  // UTC day.
  test.each([
    ['2026-03-05T04:59:59Z', false],
    ['2026-03-05T05:00:00Z', true],
  ])('at %s the late-fee nudge shows: %s', (now, expected) => {
    jest.useFakeTimers({ now: new Date(now) });
    expect(isLateFeeLikely('2026-03-07')).toBe(expected);
  });
});

describe('household bills', () => {
  type Bill = Partial<MultiBillServiceIssueContext['bill']>;
  // The smallest context the tables accept. The bill of a case is spread last, so it can replace
  // the empty payment list, and the account defaults to one without connections.
  const contextOf = (bill: Bill, account = {}): MultiBillServiceIssueContext => ({
    id: 'ba',
    bill: { billerAccountPublicId: 'ba', payments: [], ...bill },
    account,
    defaultPaymentMethod: 'Debit 1111',
    analytics: { logEvent: jest.fn() },
    openChatbot: jest.fn(),
  });

  // Several cases satisfy more than one row and so pin the order of the table. The third has both
  // a declined repayment and the past-due code, and the fourth is suspended with 6,060 cents owed
  // while its code alone would select BP_FAILED. The second shows that a failure code without
  // enabled autopay selects nothing.
  test.each<[string | undefined, Bill, object?]>([
    [
      'FIRST_PAYMENT_FAILED',
      { serviceIssueCode: 'INSUFFICIENT_FUNDS', autopayStatus: { status: 'ENABLED' } },
      {},
    ],
    [
      undefined,
      { serviceIssueCode: 'INSUFFICIENT_FUNDS', autopayStatus: { status: 'DISABLED' } },
      {},
    ],
    [
      'REPAYMENT_PAYMENT_FAILED',
      { serviceIssueCode: 'PAST_DUE_RENT', payments: [failed('REPAYMENT')] },
      {},
    ],
    [
      'SUSPENDED',
      {
        serviceIssueCode: 'BILL_PAYMENT_ISSUE',
        outstandingBalance: { amountBreakdownList: [{ amountCents: 6_060 }] },
      },
      { productConnections: [{ status: 'SUSPENDED' }] },
    ],
    ['OVERLAPPING_PAYMENTS', { payments: [{ isRepaymentOverlap: true }] }, {}],
  ])('issue %s', (expected, bill, account) => {
    expect(matchTemplate(contextOf(bill, account), multiBillServiceIssuesTemplates, []).key).toBe(
      expected,
    );
  });

  // The first two cases lie one minute apart on either side of the rounding boundary, so their
  // cutoffs differ by an hour. The third has no failed first payment: its dpCutoff is an empty
  // string, and its own method replaces the default card.
  test.each<[PaymentStatusFull, object]>([
    [
      failed('DOWN_PAYMENT', '2026-03-02T15:29:00Z'),
      { dpCutoff: 'Mar 3rd at 10am ET', downPaymentMethod: 'Debit 1111' },
    ],
    [
      failed('DOWN_PAYMENT', '2026-03-02T15:30:00Z'),
      { dpCutoff: 'Mar 3rd at 11am ET', nextDownpaymentDate: 'Mar 5th' },
    ],
    [
      {
        ...failed('REPAYMENT'),
        paymentMethod: { paymentMethodType: 'CREDIT_CARD', paymentMethodId: 4242 },
      },
      { rpCutoff: 'Mar 6', dpCutoff: '', repaymentMethod: 'Credit 4242' },
    ],
  ])('texts, case %#', (payment, expected) => {
    expect(getMultiBillTranslationOptions(contextOf({ payments: [payment] }))).toMatchObject(
      expected,
    );
  });

  test('of two open second payments, the texts name what is left of the one that failed', () => {
    // Listed before the declined payment on purpose: taking simply the first open one would give
    // $60.60 and fail.
    const next = { category: 'REPAYMENT', status: 'SCHEDULED', totalAmountCents: 60_60 } as const;
    const declined = {
      ...failed('REPAYMENT'),
      status: 'PARTIAL_PAID',
      totalAmountCents: 60_60,
      totalAmountPaidCents: 20_00,
    } as const;
    const { repaymentAmount } = getMultiBillTranslationOptions(
      contextOf({ payments: [next, declined] }),
    );
    // 6,060 cents less the 2,000 already paid leaves 4,060.
    expect(repaymentAmount).toBe('$40.60');
  });

  test.each([
    ['Make payment', '/payments/make-payment'],
    ['Change card', '/payments/change-card'],
  ])('"%s" is about the bill whose payment failed', async (label, path) => {
    const app = await renderApp({ phone: '6175550103' });
    await tap(label);
    expect(app.getPath()).toBe(path);
    // The bill's id and product type matter as much as the payment: they keep the payment screen
    // on the internet bill instead of the rent.
    expect(app.getParams()).toMatchObject({
      paymentId: expect.stringContaining('ba_internet'),
      billerAccountPublicId: 'ba_internet',
      productType: 'MULTI_BILL',
    });
  });

  test('the modal of a bill that could not be paid shows once', async () => {
    const app = await renderApp({ phone: '2135550116' });
    await tap('I understand');
    await leaveForFourMinutes();
    expect(screen.queryByText('I understand')).toBeNull();
    // Counts the event as well as the visible button, because a modal that reopened and closed
    // again would leave no trace on the screen.
    expect(app.events('cc_screen_modal_bp_fail_viewed')).toHaveLength(1);
  });

  // The bill first answers without an issue code, so the app starts with no modal to show. The
  // issue then arrives while the activity screen is in front.
  test('a modal that arrives while another screen is in front waits for the bills tab', async () => {
    const app = await renderApp({
      phone: '2135550116',
      answers: {
        'GET /bill': async (_, real) =>
          (await real<MultiBillStatus[]>()).map((bill) => ({ ...bill, serviceIssueCode: null })),
      },
    });
    await navigate('/activity');
    // Removing the override lets the sandbox's real answer through, and with it the issue code.
    delete app.answers['GET /bill'];
    await leaveForFourMinutes();
    expect(app.events('cc_screen_modal_bp_fail_viewed')).toEqual([]);
    // Hidden elements are included because the bills tab may stay mounted behind this screen,
    // where an ordinary query would not notice a modal.
    expect(screen.queryByText('I understand', { includeHiddenElements: true })).toBeNull();

    await navigate('/bills');
    expect(screen.getByText('I understand')).toBeOnTheScreen();
  });
});

describe('household bills paid in a portal', () => {
  // Shared by two cases that differ only in the declined card: 1111 is the default method in the
  // context below and gives the default-payment issue, while 2222 is another card and gives the
  // one for after the bill payment.
  const REJECTED = { serviceIssueCode: 'SETTLEMENT_REJECTED_DEFAULT_PAYMENT_FAILURE' } as const;

  test.each<[string | undefined, Partial<MultiBillStatus>, Partial<CCOAServiceIssueContext>]>([
    [
      'VC_REPAYMENT_FAILURE',
      { serviceIssueCode: 'GENERIC_PAYMENT_FAILURE', orvaVozezarePayType: 'VIRTUAL_CARD' },
      { failedRepayment: failed('REPAYMENT') },
    ],
    [
      'SETTLEMENT_REJECTED_DEFAULT_PAYMENT_FAILURE',
      REJECTED,
      { failedDownPaymentCardMask: '1111' },
    ],
    [
      'SETTLEMENT_REJECTED_PAYMENT_FAILURE_POST_BP',
      REJECTED,
      { failedDownPaymentCardMask: '2222' },
    ],
    ['BALANCE_CHANGED', { actualBalance: 110, estimatedBalance: 100 }, { hasOpenPayment: true }],
    [undefined, { actualBalance: 110, estimatedBalance: 100 }, {}],
  ])('issue %s', (expected, bill, more) => {
    // The case is spread last and may override each default. The final two cases depend on that:
    // the same change from 100 to 110 counts as an issue only when hasOpenPayment is true.
    const context = {
      multiBillStatus: { billerAccountPublicId: 'ba', ...bill },
      paymentFailures: [],
      hasOpenPayment: false,
      defaultPaymentMethod: '1111',
      ...more,
    };
    expect(matchTemplate(context, ccoaServiceIssueTemplates, []).key).toBe(expected);
  });

  test('another bill’s failed payment is not taken for this bill’s', async () => {
    // A hook needs a component to run in, so this one prints the outcome as text: the card mask if
    // a template matched, "fine" if none did.
    function Probe({ id }: { id: string }) {
      const bill = { billerAccountPublicId: id, orvaVozezarePayType: 'VIRTUAL_CARD' } as const;
      const { template, translationOptions } = useCCOAServiceIssueTemplate(bill);
      return <Text testID={id}>{template ? translationOptions.cardMask : 'fine'}</Text>;
    }
    // Both probes receive the same answer, whose only payment belongs to the phone bill. The water
    // probe would show an issue too if the hook did not compare the bill's id.
    await renderApp({
      phone: '2135550116',
      answers: {
        'GET /payment/*/status': [{ ...failed('REPAYMENT'), billerAccountPublicId: 'phone' }],
      },
      routes: {
        '(tabs)/bills/index': () => (
          <>
            <Probe id="phone" />
            <Probe id="water" />
          </>
        ),
      },
    });
    // The failed payment names no card, so the text falls back to "your card".
    expect(screen.getByTestId('phone')).toHaveTextContent('your card');
    expect(screen.getByTestId('water')).toHaveTextContent('fine');
  });
});

// Household rows assemble their keys from a prefix and a name, so a misspelt prefix is still a
// valid string to the compiler and would surface only as a missing text. Each key is looked up in
// the namespace of its own row, and keys without a value are skipped.
test('every text that a row of the household bills names is in the catalogue', () => {
  const missing = [
    ...Object.values(ccoaServiceIssueTemplates),
    ...Object.values(multiBillServiceIssuesTemplates),
  ].flatMap(({ keys, namespace: ns }) =>
    Object.values(keys).filter((key) => key && !i18n.exists(key, { ns })),
  );
  // Comparing with an empty list, not a count, makes a failure print the missing keys.
  expect(missing).toEqual([]);
});
