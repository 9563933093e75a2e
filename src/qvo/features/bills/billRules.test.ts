/*
 * Pins the rules that decide what the bills screens say. Small builders supply a bill and its
 * payments with defaults, and each case overrides just what it is about. The hub cases send rows
 * through `toHubPayments` first, because the templates need the connected bill that it attaches.
 * The later groups cover bills paid in a portal, the card countdown, and logo loading with its
 * cache. Everything runs on a fake clock, so dates and expiry times are exact.
 */
import { act, renderHook } from '@testing-library/react-native';

import { i18n } from '@qvo/locales/i18n';
import { Screens } from '@qvo/navigation/types';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';
import { getMultiBillSupportSite } from '@qvo/config/getMultiBillSupportSite';

import { getBillerHeaderStatus } from './ccoa/ccoaBillerHeaderTemplates';
import { buildOACardContext, ccOaVirtualCardTemplates } from './ccoa/ccOaVirtualCardTemplates';
import { describePayments } from './ccoa/paymentItems';
import { getBillerImageUrls } from './getBillerImageUrls';
import { groupPaymentsByDate, toHubPayments, type ConnectedBill } from './hub/hubPayments';
import { getPayNowRoute } from './hub/payNowRoute';
import { getDaysUntilDue } from './hub/useDaysUntilDue';
import { loadSvg } from './images/loadSvg';
import { clearSvgCache } from './images/svgCache';
import { bottomPaneTemplates, paymentCardTemplates } from './paymentCard/templates';
import { useCachedSvg } from './useCachedSvg';
import { useTimeRemaining } from './virtualCard/useTimeRemaining';

type Row = Partial<PaymentStatusFull>;
type Bill = Partial<MultiBillStatus>;

const HOUR_MS = 3_600_000;
/**
 * March 10th in the device's time zone, as months count from 0. At half past eleven at night the
 * next day is 30 minutes away, which exposes any rule that counts elapsed hours instead of
 * calendar days.
 */
const NOW = new Date(2026, 2, 10, 23, 30);
const hoursAgo = (hours: number) => new Date(NOW.getTime() - hours * HOUR_MS).toISOString();

const PAID: Row = { status: 'COMPLETE' };
/**
 * The payment itself still says PENDING; the failure shows in its transactions alone. Rules that
 * looked at the status would miss it.
 */
const FAILED: Row = {
  status: 'PENDING',
  transactions: [{ dtCreated: hoursAgo(1), transactionStatus: 'FAILURE' }],
};
const BY_HAND: Bill = { autopayStatus: { status: 'DISABLED' } };

/**
 * Overrides are shallow: passing `autopayStatus` replaces the whole object.
 */
const bill = (fields: Bill = {}): ConnectedBill => ({
  billerAccountPublicId: 'gas',
  imageUrl: '',
  billStatusGeneral: 'AVAILABLE',
  serviceIssueCode: 'NO_ISSUE',
  billDueDate: '2026-03-31',
  autopayStatus: { status: 'ENABLED' },
  ...fields,
});
const first = (fields: Row = {}): PaymentStatusFull => ({
  id: 'first',
  billerAccountPublicId: 'gas',
  category: 'DOWN_PAYMENT',
  status: 'SCHEDULED',
  installmentPlanType: 'SPLIT_2',
  billPayMonth: '2026-03-31',
  dueDate: '2026-03-31',
  totalAmountCents: 5_000,
  ...fields,
});
/**
 * Built on `first`, so it shares the biller and the bill month and differs in category and due
 * date. That shared month is what makes the two belong to one bill.
 */
const second = (fields: Row = {}) =>
  first({ id: 'second', category: 'REPAYMENT', dueDate: '2026-04-15', ...fields });
/**
 * The second payment of the previous bill. It falls due in March, so it can still be owed next to
 * the March payments.
 */
const february = second({ billPayMonth: '2026-02-28', dueDate: '2026-03-15' });
const refund = first({ ...PAID, id: 'refund', category: 'REFUND' });

// Restarts the clock at the same instant for each test, so time advanced in one does not leak into
// the next.
beforeEach(() => jest.useFakeTimers({ now: NOW }));

describe('the hub', () => {
  // Six of the nine rows test what is left out. The second payment of the unpaid March bill goes
  // while its first payments stay, and the April row survives because it belongs to another bill
  // month. A completed payment stays after 23 hours and goes after 25. The preview, the fee and
  // the refund never appear.
  test('lists what is due or was just paid, by date, and marks the first open group', () => {
    const payments = toHubPayments(
      [
        second({ id: 'next month', billPayMonth: '2026-04-30' }),
        second({ id: 'of a bill that Orva could not pay' }),
        first({ id: 'noon', dueDate: '2026-03-31T12:00:00' }),
        first({ id: 'midnight' }),
        first({ ...PAID, id: 'just paid', dueDate: '2026-03-01', completionDate: hoursAgo(23) }),
        first({ ...PAID, id: 'paid earlier', completionDate: hoursAgo(25) }),
        first({ id: 'risk-preview' }),
        first({ id: 'fee', category: 'MMF' }),
        refund,
      ],
      [bill({ serviceIssueCode: 'BILL_PAYMENT_ISSUE' })],
    );

    const groups = groupPaymentsByDate(payments);
    // Noon and midnight of March 31st share one group and are sorted by time, though they were
    // passed the other way round. March 1st holds a paid payment and no open one, so the mark
    // falls on March 31st and not on the earliest group.
    expect(
      groups.map((group) => [
        group.dateLabel,
        group.shouldMarkAsDue,
        group.payments.map(({ id }) => id),
      ]),
    ).toEqual([
      ['Sun, Mar 1st', false, ['just paid']],
      ['Tue, Mar 31st', true, ['midnight', 'noon']],
      ['Wed, Apr 15th', false, ['next month']],
    ]);
  });

  test('the overlap warning ends with the overlap', () => {
    // Both calls share this array on purpose. If the overlap were written onto the bill object
    // itself, the second call would still see it.
    const bills = [bill()];
    const billOf = (rows: PaymentStatusFull[]) => toHubPayments(rows, bills)[0]?.connectedBill;

    // The overlapping date is the due date of the first payment, not of the second one that
    // carries the flag.
    expect(billOf([first(), second({ isRepaymentOverlap: true })])).toMatchObject({
      hasRepaymentOverlap: true,
      overlappingDpDate: '2026-03-31',
    });
    expect(billOf([first()])?.hasRepaymentOverlap).toBeUndefined();
  });

  // The columns are the name, the rows, the bill's overrides, the card key and the pane key; the
  // first row is the payment under test. Undefined means that the match has no key. The near pairs
  // carry the rules: due tomorrow by hand has no pane, while due today has one. A refund reads as
  // REFUNDED with a bill payment issue, but as PAID_COMPLETE without it.
  test.each<[string, PaymentStatusFull[], Bill, string | undefined, string | undefined]>([
    ['scheduled', [first()], {}, 'SCHEDULED_AUTOPAY_ENABLED', 'SCHEDULED'],
    [
      'due tomorrow by hand',
      [first({ dueDate: '2026-03-11' })],
      BY_HAND,
      'SCHEDULED_AUTOPAY_DISABLED',
      undefined,
    ],
    [
      'due today by hand',
      [first({ dueDate: '2026-03-10' })],
      BY_HAND,
      'SCHEDULED_AUTOPAY_DISABLED',
      'EPISODIC_PAST_DUE',
    ],
    [
      'failed',
      [first(FAILED)],
      { serviceIssueCode: 'INSUFFICIENT_FUNDS' },
      'SERVICE_ISSUE_AUTOPAY_ENABLED',
      'FIRST_PAYMENT_FAILED',
    ],
    ['on its way', [first(PAID)], { billStatusGeneral: 'SUBMITTED' }, 'PAID_COMPLETE', 'PENDING'],
    [
      'refunded',
      [first(PAID), refund],
      { serviceIssueCode: 'BILL_PAYMENT_ISSUE' },
      'REFUNDED',
      'BP_FAILED',
    ],
    ['refunded and paid again', [first(PAID), refund], {}, 'PAID_COMPLETE', 'PAID'],
    [
      'second, after the first',
      [second(), first(PAID)],
      BY_HAND,
      'SCHEDULED_RP_PAID_DP',
      undefined,
    ],
    [
      'second, failed and overlapping',
      [second({ ...FAILED, isRepaymentOverlap: true })],
      {},
      'DEFAULT_AUTOPAY_ENABLED',
      'SECOND_PAYMENT_FAILED',
    ],
  ])('a payment card: %s', (_, rows, fields, status, pane) => {
    // Looked up by id because the hub's order need not be the order of the rows. In the case named
    // 'second, after the first', the later payment is passed first.
    const payment = toHubPayments(rows, [bill(fields)]).find(({ id }) => id === rows[0]?.id)!;
    const context = {
      payment,
      bill: payment.connectedBill,
      daysUntilDue: getDaysUntilDue(payment.dueDate),
    };

    // Both tables get the same context, yet they answer separately: a failed first payment gives a
    // service issue on the card and FIRST_PAYMENT_FAILED in the pane.
    expect(matchTemplate(context, paymentCardTemplates, []).key).toBe(status);
    expect(matchTemplate(context, bottomPaneTemplates, []).key).toBe(pane);
  });

  // A suspension blocks a bill that has not been started. Once its first payment is paid, or the
  // bill is submitted without one, the card goes back to its ordinary state, so what is owed can
  // still be paid.
  test.each<[string, PaymentStatusFull[], Bill, string, string | undefined]>([
    ['the next bill', [first()], {}, 'SUSPENDED', 'SUSPENDED'],
    ['its second payment', [second(), first()], {}, 'SUSPENDED', 'SUSPENDED'],
    ['a paid bill', [first(PAID), second()], {}, 'PAID_COMPLETE', 'PAID'],
    ['what is owed for it', [second(), first(PAID)], {}, 'SCHEDULED_RP_PAID_DP', undefined],
    [
      'what is owed without a first payment',
      [second()],
      { billStatusGeneral: 'SUBMITTED' },
      'SCHEDULED_AUTOPAY_ENABLED',
      undefined,
    ],
  ])('a suspended credit line: %s', (_, rows, fields, status, pane) => {
    const [payment] = toHubPayments(rows, [bill(fields)]).filter(({ id }) => id === rows[0]?.id);
    // Both statuses must give the same card and the same pane.
    for (const suspension of ['SUSPENDED', 'DELINQUENT'] as const) {
      const account = { productConnections: [{ status: suspension }] };
      const context = { payment: payment!, bill: payment!.connectedBill, account };
      expect(matchTemplate(context, paymentCardTemplates, []).key).toBe(status);
      expect(matchTemplate(context, bottomPaneTemplates, []).key).toBe(pane);
    }
  });

  // A split first payment goes to the review screen; a second payment or a full one goes straight
  // to paying. Route params are text, so 5_000 cents arrive as '5000'. The March bill due on April
  // 2nd sets the month override, while the same bill due on March 31st leaves it undefined.
  test.each<[PaymentStatusFull, string, object]>([
    [
      first(),
      Screens.BILLS_REVIEW_PAYMENTS,
      { paymentAmount: '5000', shouldOverrideBpMonth: undefined },
    ],
    [
      first({ dueDate: '2026-04-02' }),
      Screens.BILLS_REVIEW_PAYMENTS,
      { shouldOverrideBpMonth: 'true' },
    ],
    [second(), Screens.MAKE_PAYMENT, { paymentId: 'second', downpaymentDisplayAmount: undefined }],
    [
      first({ installmentPlanType: 'FULL' }),
      Screens.MAKE_PAYMENT,
      { rentAmount: undefined, downpaymentDisplayAmount: '5000' },
    ],
  ])('"Pay now" %#', (row, pathname, params) => {
    const [payment] = toHubPayments([row], [bill({ actualBalance: undefined })]);
    expect(getPayNowRoute(payment!)).toMatchObject({ pathname, params });
  });

  // It is 23:30 on March 10th, so the 11th counts as 1 although it starts in half an hour, and the
  // 7th counts as -3. A value with a time part gives undefined, just like a missing date.
  test('days until due are calendar days of the device, and need a plain date', () => {
    const dates = ['2026-03-07', '2026-03-10', '2026-03-11', '2026-03-11T00:00:00', undefined];
    expect(dates.map(getDaysUntilDue)).toEqual([-3, 0, 1, undefined, undefined]);
  });
});

describe('a bill that is paid in its portal', () => {
  // Each expected line is the icon, the label and the subtitle. A failure of the second payment is
  // ignored while the first is unpaid. A paid row shows its completion date, here March 9th, and
  // falls back to the due date of March 31st without one. A refund takes the place of the second
  // payment, and an expired card leaves just what February still owes, which is listed first.
  test.each<[string, Bill, PaymentStatusFull[], string[]]>([
    [
      'unpaid',
      {},
      [second(FAILED), first()],
      ['HOURGLASS Charged after submitting bill', 'LOCK Wed, Apr 15th'],
    ],
    [
      'first paid',
      {},
      [first({ ...PAID, completionDate: '2026-03-09' }), second()],
      ['CHECK Mon, Mar 9th', 'CALENDAR Wed, Apr 15th'],
    ],
    [
      'second failed',
      { serviceIssueCode: 'INSUFFICIENT_FUNDS' },
      [first(PAID), second(FAILED)],
      ['CHECK Tue, Mar 31st', 'ALERT Wed, Apr 15th Insufficient funds'],
    ],
    [
      'refunded',
      {},
      [first(PAID), refund, second()],
      ['CHECK Tue, Mar 31st', 'REFUND Tue, Mar 31st Refunded'],
    ],
    [
      'expired card',
      { serviceIssueCode: 'VC_AUTO_REFUNDED' },
      [february, first(), refund],
      ['CALENDAR Sun, Mar 15th February bill'],
    ],
    [
      'with February still owed',
      {},
      [february, first(), second()],
      [
        'CALENDAR Sun, Mar 15th February bill',
        'HOURGLASS Charged after submitting bill',
        'LOCK Wed, Apr 15th',
      ],
    ],
  ])('its payment rows: %s', (_, fields, rows, expected) => {
    // Real texts of the `multiBill` namespace are used, so a change of wording there shows up here
    // too.
    const { paymentItems } = describePayments(
      bill(fields),
      rows,
      i18n.getFixedT(null, 'multiBill'),
    );
    // A missing subtitle joins as an empty text and leaves a space at the end, which the trim
    // removes.
    const lines = paymentItems.map((item) =>
      [item.iconStatus, item.label, item.subtitle].join(' ').trim(),
    );
    expect(lines).toEqual(expected);
  });

  // The same paid and refunded rows give two results: an open bill when the card was auto-refunded
  // and a new one is ready, and DP_REFUNDED when there is no card. After a used card, a failed
  // second payment still counts as rent paid if another attempt is open, and matches nothing
  // without one. Two open second payments ask for the plan to be confirmed, whereas a single one
  // on a submitted bill shows the card.
  test.each<[Bill, PaymentStatusFull[], string | undefined, string | undefined]>([
    [{}, [first()], 'READY', 'CC_OA_VC_OPEN_BP'],
    [{ serviceIssueCode: 'VC_AUTO_REFUNDED' }, [first(PAID), refund], 'READY', 'CC_OA_VC_OPEN_BP'],
    [{}, [first(PAID)], 'READY', 'CC_OA_VC_CARD_AVAILABLE_AUTO_REFUND'],
    [{}, [second(), second()], 'READY', 'CC_OA_VC_CONFIRM_PLAN'],
    [
      { billStatusGeneral: 'SUBMITTED' },
      [second()],
      'READY',
      'CC_OA_VC_CARD_AVAILABLE_AUTO_REFUND',
    ],
    [{}, [first(PAID), refund], undefined, 'CC_OA_VC_DP_REFUNDED'],
    [{}, [first(PAID), second(FAILED), second()], 'USED', 'CC_OA_VC_RENT_PAID'],
    [{}, [first(PAID), second(FAILED)], 'USED', undefined],
    [{ billStatusGeneral: 'COMPLETE' }, [first(PAID), second(PAID)], 'USED', 'CC_OA_VC_ALL_PAID'],
  ])('its virtual card %#', (fields, rows, cardStatus, key) => {
    const context = buildOACardContext(bill(fields), rows, cardStatus);
    expect(matchTemplate(context, ccOaVirtualCardTemplates, []).key).toBe(key);
  });

  // A submitted bill reads as paid, except with a virtual card, where it is still an estimate. A
  // payment failure turns a complete bill into pending, but a rejected settlement stays an
  // estimate despite the failure.
  test.each<[Bill, boolean, string | undefined]>([
    [{ billStatusGeneral: 'SUBMITTED' }, false, 'ccOaBillerHeader.paid'],
    [
      { billStatusGeneral: 'SUBMITTED', orvaVozezarePayType: 'VIRTUAL_CARD' },
      false,
      'ccOaBillerHeader.estimate',
    ],
    [{ billStatusGeneral: 'COMPLETE' }, true, 'ccOaBillerHeader.pending'],
    [
      { serviceIssueCode: 'SETTLEMENT_REJECTED_INSUFFICIENT_FUNDS' },
      true,
      'ccOaBillerHeader.estimate',
    ],
    [{ billStatusGeneral: 'SCHEDULED' }, false, undefined],
  ])('its header for %j, failure %s: %s', (fields, hasPaymentFailure, key) => {
    // The optional chaining covers bills that get no header status at all, such as a scheduled
    // one.
    expect(getBillerHeaderStatus({ oaBill: bill(fields), hasPaymentFailure })?.statusLabelKey).toBe(
      key,
    );
  });

  // The response allowed 180 seconds and is 120 seconds old, so 60 remain and the display starts
  // at 1:00. Exactly one minute is not yet expiring.
  test('the countdown subtracts the age of the response, ignores later ones and stops at zero', () => {
    const { result, rerender } = renderHook(useTimeRemaining, {
      initialProps: { timeToExpiryMs: 180_000, dataUpdatedAt: Date.now() - 120_000 },
    });
    expect(result.current).toMatchObject({ minutes: 1, seconds: 0, isExpiring: false });

    // Were the newer response of one hour taken over, the display would jump to about an hour. It
    // reads 0:59 instead, one second after the first value, and that is also where expiring
    // begins.
    rerender({ timeToExpiryMs: HOUR_MS, dataUpdatedAt: Date.now() });
    act(() => jest.advanceTimersByTime(1_000));
    expect(result.current).toMatchObject({ minutes: 0, seconds: 59, isExpiring: true });

    // Advancing 70 seconds with 59 left would give -11 without the stop at zero.
    act(() => jest.advanceTimersByTime(70_000));
    expect(result.current).toMatchObject({ timeToUse: 0, isValidTimeToExpiry: false });
  });
});

describe('billers', () => {
  // The declaration and the comment with a tag inside it come before the root element, so a check
  // of the first tag in the text would wrongly refuse this logo.
  const SVG = '<?xml version="1.0"?><!-- <b> --><svg></svg>';
  // A new Response is made for each call because a body can be read just once.
  const serve = (getText: (url: string) => string | Promise<string>) =>
    jest
      .spyOn(globalThis, 'fetch')
      .mockImplementation(async (url) => new Response(await getText(String(url))));
  // The cache outlives a single test, so a logo loaded in one would otherwise answer the next
  // without a fetch.
  afterEach(() => {
    clearSvgCache();
    jest.restoreAllMocks();
  });

  test('a logo is kept for two hours, but a login page in its place is not', async () => {
    // The first answer contains an svg element inside a page, so finding the tag somewhere is not
    // enough to accept it.
    const answers = ['<!doctype html><html><svg></svg></html>', SVG, SVG];
    const fetch = serve(() => answers.shift() ?? '');
    await expect(loadSvg('logo')).rejects.toThrow('Failed to fetch SVG');
    // The same URL succeeds right after the failure, which shows that a refused answer is not
    // stored.
    await expect(loadSvg('logo')).resolves.toBe(SVG);

    // At exactly two hours the stored logo still answers, so the count stays at two: the refused
    // fetch and the good one. One millisecond later it has expired and a third fetch follows.
    jest.advanceTimersByTime(2 * HOUR_MS);
    await loadSvg('logo');
    expect(fetch).toHaveBeenCalledTimes(2);
    jest.advanceTimersByTime(1);
    await loadSvg('logo');
    expect(fetch).toHaveBeenCalledTimes(3);
  });

  // The slow answer arrives after 5 seconds, when the hook has long moved on to the other URL. The
  // URL is written into the id, so the result tells which answer was kept.
  test('a late logo does not replace the one that was asked for next', async () => {
    serve(async (url) => {
      if (url === 'slow') await new Promise((resolve) => setTimeout(resolve, 5_000));
      return `<svg id="${url}"/>`;
    });
    const { result, rerender } = renderHook(useCachedSvg, { initialProps: { uri: 'slow' } });
    rerender({ uri: 'fast' });
    // The async variant lets promise callbacks run between timers. Without it the slow fetch could
    // still be unresolved when the result is checked.
    await act(() => jest.advanceTimersByTimeAsync(6_000));

    expect(result.current).toEqual({
      svgContent: '<svg id="fast"/>',
      isLoading: false,
      hasError: false,
    });
  });

  test('logo URLs need a biller id, and sites an exact name', () => {
    // The second argument adds a folder, as in base/312/7, and is dropped without a trace when
    // empty. A first argument of 0 yields no URLs at all.
    expect(getBillerImageUrls(312, 7, 'base').iconRound40).toBe('base/312/7/icon_round_40x40.svg');
    expect(getBillerImageUrls(312, '', 'base').banner330).toBe('base/312/banner_330x32.svg');
    expect(getBillerImageUrls(0, 7, 'base')).toEqual({});
    // Names are matched with their exact case. 'constructor' exists on every plain object through
    // its prototype, so a bare property lookup would wrongly find a site for it.
    expect(['Darvel', 'darvel', 'constructor'].map(getMultiBillSupportSite).map(Boolean)).toEqual([
      true,
      false,
      false,
    ]);
  });
});
