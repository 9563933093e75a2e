/*
 * Pins down which row of each home template table wins for a given month, along with the date and
 * amount limits around those tables. Small builders make a bill and its payments, a fixed clock
 * places them before, inside or after the payment window, and each table test compares the chosen
 * row with the expected one. An expected undefined means that no row may match. A further test
 * checks that the texts named by the rows exist in the catalogue.
 */
import { i18n } from '@qvo/locales/i18n';
import { Screens } from '@qvo/navigation/types';
import type { BillStatusData, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import type { BillStatusIntegrationType } from '@qvo/providers/api/hooks/useBillStatus';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

import { describeNotCoveredMonth } from './cards/NotCoveredCard';
import { getMonthLimits } from './monthNav/useMonthNavigation';
import { isEarlyPayBalanceOutOfRange } from './notifications/useHomeNotificationTemplate';
import { oaCardTemplatesByPayType, type OACardTemplateContext } from './oaCard/templates';
import type { BillStatusTemplateContext } from './rentStatus/BillStatusTemplate';
import { getBillStatusTemplates } from './rentStatus/templates';
import {
  rentStatusCardTemplates,
  resolveRentStatusCardState,
  type RentStatusCardInput,
} from './rentStatusCard/rentStatusCardTemplates';

const PAID: PaymentStatusFull = { status: 'COMPLETE' };
/**
 * With the clock at March 2, this payment is still ahead, while OVERDUE was due the day before.
 */
const OPEN: PaymentStatusFull = { status: 'SCHEDULED', dueDate: '2026-03-15' };
const OVERDUE: PaymentStatusFull = { status: 'SCHEDULED', dueDate: '2026-03-01' };
/**
 * The default window, February 27 to March 5, contains the test clock. Fields in `more` come last,
 * so they can move the window or add details to the bill.
 */
const bill = (billStatus: BillStatusData['billStatus'], more: BillStatusData = {}) => ({
  billStatus: { billStatus, bpStartDate: '2026-02-27', bpEndDate: '2026-03-05', ...more },
});
const DECLINED = bill('SERVICE_ISSUE', { serviceIssueCode: 'INSUFFICIENT_FUNDS' });
const BEFORE_WINDOW = bill('SCHEDULED', { bpStartDate: '2026-03-27', bpEndDate: '2026-04-05' });
/**
 * Ends one day before the clock's date.
 */
const PAST_WINDOW = { bpEndDate: '2026-03-01' };

// 15:00 UTC is 10:00 in New York, so both agree that the day is March 2.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-02T15:00:00Z') }));

/**
 * The defaults describe a month whose first payment is still open. `more` is spread last, so a row
 * can also remove a default by passing undefined, as the NO_FIRST_PAYMENT rows do with
 * `downPayment`.
 */
const rentContext = (
  type: BillStatusIntegrationType,
  more: Partial<BillStatusTemplateContext> = {},
) => ({
  screenContext: Screens.HOME,
  isOrvaVozezare: type === 'virtualCard',
  hasActualBalance: true,
  isEpisodic: false,
  isFullOrvaUser: false,
  downPayment: OPEN,
  shouldHandleMmfEnforcement: false,
  nonMembershipPayments: [],
  ...more,
});

// Several rows differ in one fact to show what decides. For a p2p bill with a PARTIAL_PAID
// repayment, a due date of March 15 gives REPAYMENT_SCHEDULED_P2P and March 1 gives
// REPAYMENT_OPEN.
test.each<[string | undefined, BillStatusIntegrationType, Partial<BillStatusTemplateContext>]>([
  ['DEFAULT', 'classic', {}],
  [
    'ESTIMATED_RENT',
    'classic',
    { ...bill('SCHEDULED'), hasActualBalance: false, isFullOrvaUser: true },
  ],
  [
    'FULL_ORVA',
    'virtualCard',
    { ...bill('SCHEDULED'), hasActualBalance: false, isFullOrvaUser: true },
  ],
  ['NO_FIRST_PAYMENT', 'classic', { ...bill('SCHEDULED'), downPayment: undefined }],
  ['NO_FIRST_PAYMENT', 'p2p', { ...bill('SCHEDULED'), downPayment: undefined }],
  ['RENT_SCHEDULED', 'classic', { ...bill('SCHEDULED'), shouldHandleMmfEnforcement: true }],
  [
    'RENT_SCHEDULED_EPISODIC_MMF_REQUIRED',
    'episodic',
    { ...bill('SCHEDULED'), isEpisodic: true, shouldHandleMmfEnforcement: true },
  ],
  ['REPAYMENT_SCHEDULED', 'classic', { ...bill('COMPLETE'), repayment: OPEN }],
  ['REPAYMENT_OPEN', 'classic', { ...bill('COMPLETE'), repayment: { ...OPEN, status: 'PENDING' } }],
  ['REPAYMENT_OPEN', 'p2p', { ...bill('COMPLETE'), downPayment: PAID, repayment: OVERDUE }],
  [
    'REPAYMENT_OPEN',
    'p2p',
    { ...bill('COMPLETE'), downPayment: PAID, repayment: { ...OVERDUE, status: 'PARTIAL_PAID' } },
  ],
  ['PAY_IN_FULL_COMPLETE', 'classic', bill('COMPLETE')],
  [undefined, 'classic', { ...bill('PROCESSING'), hasActualBalance: false }],
  ['VIRTUAL_CARD_USED', 'virtualCard', { ...bill('PROCESSING'), virtualCardStatus: 'USED' }],
  [
    'REFUND_INITIATED',
    'virtualCard',
    { ...bill('NOT_COVERED'), nonMembershipPayments: [{ category: 'REFUND' }] },
  ],
  ['EXPECTED_RENT_P2P', 'p2p', BEFORE_WINDOW],
  ['REPAYMENT_COMPLETE_P2P', 'p2p', bill('COMPLETE')],
  [
    'REPAYMENT_SCHEDULED_P2P',
    'p2p',
    { ...bill('COMPLETE'), downPayment: PAID, repayment: { ...OPEN, status: 'PARTIAL_PAID' } },
  ],
  [undefined, 'p2p', bill('NOT_COVERED')],
  [undefined, 'p2p', { ...bill('NOT_COVERED'), repayment: PAID }],
  [undefined, 'p2p', { ...bill('NOT_COVERED'), downPayment: PAID, repayment: OPEN }],
  // Paid in full, so there is no repayment: a declined payment must not read "Rent paid".
  ['INSUFFICIENT_FUNDS', 'p2p', DECLINED],
  [undefined, 'classic', { ...DECLINED, screenContext: Screens.SERVICE_ISSUES }],
])('rent status %s for a %s bill', (expected, type, more) => {
  const context = rentContext(type, more);
  // The error list is empty, so the result depends on the context and the table alone.
  expect(matchTemplate(context, getBillStatusTemplates(context, type), []).key).toBe(expected);
});

// These contexts get no defaults: a payment that a row does not name is absent. The last day of
// the window still counts as open, since an end of March 2 gives EARLY_PAY_DDA_OPEN_BP and an end
// of March 1 gives EARLY_PAY_DDA_PAST_DEADLINE.
test.each<[string | undefined, keyof typeof oaCardTemplatesByPayType, OACardTemplateContext]>([
  ['VIRTUAL_CARD_PRE_BP', 'VIRTUAL_CARD', BEFORE_WINDOW],
  [
    'VIRTUAL_CARD_OPEN_BP',
    'VIRTUAL_CARD',
    { ...bill('SERVICE_ISSUE'), downPayment: PAID, serviceIssueCode: 'VC_AUTO_REFUNDED' },
  ],
  [
    'VIRTUAL_CARD_CARD_AVAILABLE',
    'VIRTUAL_CARD',
    { ...bill('PROCESSING', PAST_WINDOW), downPayment: PAID, virtualCardStatus: 'READY' },
  ],
  ['VIRTUAL_CARD_CONFIRM_PLAN', 'VIRTUAL_CARD', { ...bill('SCHEDULED'), repayment: OPEN }],
  [
    'VIRTUAL_CARD_CARD_AVAILABLE',
    'VIRTUAL_CARD',
    { ...bill('PROCESSING'), repayment: OPEN, virtualCardStatus: 'READY' },
  ],
  [
    undefined,
    'VIRTUAL_CARD',
    { ...bill('PROCESSING', PAST_WINDOW), repayment: PAID, virtualCardStatus: 'USED' },
  ],
  ['EARLY_PAY_DDA_OPEN_BP', 'EARLY_PAY_DDA', bill('SCHEDULED', { bpEndDate: '2026-03-02' })],
  ['EARLY_PAY_DDA_PAST_DEADLINE', 'EARLY_PAY_DDA', bill('SCHEDULED', PAST_WINDOW)],
  ['EARLY_PAY_DDA_ACCOUNT_AVAILABLE', 'EARLY_PAY_DDA', { ...bill('SCHEDULED'), downPayment: PAID }],
  [
    'EARLY_PAY_DDA_RENT_PAID',
    'EARLY_PAY_DDA',
    { ...bill('COMPLETE'), downPayment: PAID, repayment: OPEN },
  ],
  // The property has the rent before the first payment is collected.
  [
    'EARLY_PAY_DDA_RENT_PAID',
    'EARLY_PAY_DDA',
    { ...bill('COMPLETE'), downPayment: OPEN, repayment: OPEN },
  ],
  [undefined, 'EARLY_PAY_DDA', { ...bill('COMPLETE'), downPayment: OPEN }],
  [
    'STANDARD_DDA_ACCOUNT_AVAILABLE',
    'STANDARD_DDA',
    { ...bill('PROCESSING'), downPayment: PAID, ddaStatus: 'READY' },
  ],
  [
    'STANDARD_DDA_RENT_PAID',
    'STANDARD_DDA',
    { ...bill('COMPLETE'), downPayment: PAID, repayment: OPEN, ddaStatus: 'READY' },
  ],
])('portal card %s for %s', (expected, payType, context) => {
  expect(matchTemplate(context, oaCardTemplatesByPayType[payType], []).key).toBe(expected);
});

// A `currentAutopayStatus` of DISABLED outweighs the ENABLED status inside the bill. For a
// complete bill with an open repayment, the end of the window decides between the two
// awaiting-repayment rows.
test.each<[keyof typeof rentStatusCardTemplates | undefined, Partial<RentStatusCardInput>]>([
  ['PRE_BP_ESTIMATED', { ...bill('SCHEDULED'), hasActualBalance: false }],
  ['OPEN_BP_AWAITING_DP_AUTOPAY', bill('SCHEDULED', { autopayStatus: { status: 'ENABLED' } })],
  [
    'OPEN_BP_AWAITING_DP',
    {
      ...bill('SCHEDULED', { autopayStatus: { status: 'ENABLED' } }),
      currentAutopayStatus: 'DISABLED',
    },
  ],
  ['BILL_COMPLETE_AWAITING_REPAYMENT', { ...bill('COMPLETE'), repayment: OPEN }],
  [
    'BILL_COMPLETE_POST_BP_AWAITING_REPAYMENT',
    { ...bill('COMPLETE', PAST_WINDOW), repayment: OPEN },
  ],
  ['ALL_COMPLETE', { ...bill('COMPLETE'), repayment: PAID }],
  [undefined, { ...bill('SCHEDULED'), downPayment: undefined }],
  [undefined, bill('COMPLETE')],
  [undefined, DECLINED],
])('rent status card %s', (expected, input) => {
  const month = { hasActualBalance: true, downPayment: OPEN };
  // `toBe` compares identity, so the result must be the very object from the table; an expected
  // undefined passes through `&&` unchanged.
  expect(resolveRentStatusCardState({ ...month, ...input })).toBe(
    expected && rentStatusCardTemplates[expected],
  );
});

// A missing key raises no error in i18next, which by default shows the key itself to the user. The
// bill status table is built for two screens, because the screen is part of its context.
test('every text that a row names is in the catalogue', () => {
  const tables = [
    getBillStatusTemplates(rentContext('p2p'), 'p2p'),
    getBillStatusTemplates(rentContext('p2p', { screenContext: Screens.SERVICE_ISSUES }), 'p2p'),
    ...Object.values(oaCardTemplatesByPayType),
    rentStatusCardTemplates,
  ];
  // Empty entries are skipped, and the keys themselves are collected so that a failure lists each
  // missing one.
  const missing = tables
    .flatMap((table) => Object.values<{ keys: object; namespace: string }>(table))
    .flatMap(({ keys, namespace: ns }) =>
      Object.values(keys).filter((key) => key && !i18n.exists(key, { ns })),
    );
  expect(missing).toEqual([]);
});

// The selected month can go at most one step past the start: from March, April offers only the way
// back. A start in December offers no step ahead, so the buttons do not cross into the next year.
test.each([
  ['2026-03-01', '2026-03-01', false, true],
  ['2026-03-01', '2026-04-01', true, false],
  ['2026-12-01', '2026-12-01', false, false],
  // Reached through the card of a December that is not covered.
  ['2026-12-01', '2027-01-01', true, false],
])('from %s, %s can step back: %s, ahead: %s', (start, selected, back, ahead) => {
  expect(getMonthLimits(selected, start)).toEqual({
    shouldShowPreviousButton: back,
    shouldShowNextButton: ahead,
  });
});

// January 31 plus one month is clamped to February 28 and does not spill into March. The two
// February 26 rows are one second apart and lie on either side of the change from PreBP to PostBP.
// An empty end counts as PreBP.
test.each([
  ['2026-03-01', '2026-03-05', '2026-04-01', 'Apr 5th', 'PreBP'],
  ['2026-01-31', '2026-02-26T10:00:00', '2026-02-28', 'Feb 5th', 'PreBP'],
  ['2026-01-31', '2026-02-26T09:59:59', '2026-02-28', 'Feb 5th', 'PostBP'],
  ['2026-03-01', '', '2026-04-01', 'Apr 5th', 'PreBP'],
])('not covered in %s until "%s" points to %s', (start, end, nextBpDate, date, phase) => {
  // Fields of the result that are not named here may differ without failing the test.
  expect(describeNotCoveredMonth(start, end)).toMatchObject({
    nextBpDate,
    translationOptions: { date },
    translationKeys: { title: `rentNotCovered${phase}.title` },
  });
});

// Amounts are in cents. The tolerance is 10 percent either way with both limits included: 90,000
// and 110,000 are in range, and one cent beyond is not. A balance of 0 is not reported as out of
// range.
test.each([
  [89_999, true],
  [90_000, false],
  [110_000, false],
  [110_001, true],
  [0, false],
])(
  'a rent of %i cents against an estimate of $1,000 is out of range: %s',
  (actualBalance, expected) => {
    const early = { orvaVozezarePayType: 'EARLY_PAY_DDA', estimatedBalance: 100_000 } as const;
    expect(isEarlyPayBalanceOutOfRange({ ...early, actualBalance })).toBe(expected);
  },
);
