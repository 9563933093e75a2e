/*
 * Drives the rendered app through the settings of a bill: autopay, payment plan, removal, the size
 * of the second payment and the estimate. Besides the screen and the requests, tests read the
 * sandbox person's own data to see what was really saved. Since that person has two bills, a
 * change to one can be checked against the other, which must stay as it was. Entries deleted from
 * app.answers during a test let a retry reach the real reply.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { OrvaError } from '@qvo/providers/api/errors';
import {
  enter,
  leaveForFourMinutes,
  navigate,
  press,
  pressHardwareBack,
  renderApp,
  tap,
  wait,
  type App,
} from '@qvo/testing/renderApp';

import { cancelConnection } from '../../../../sandbox/charges';
import { payRows, renter } from '../../../../sandbox/people/builders';
import type { Person } from '../../../../sandbox/state';

/** A phone bill of $120 and, second in every list, an internet bill of $60. */
const BEA = '6175550100';
const INTERNET = '?billerAccountPublicId=ba_internet';

const refusal = new OrvaError({ code: 'G20000', message: 'No' });

/**
 * The options are spread last, so a phone given by a test replaces the default person.
 */
async function open(path: string, options: Parameters<typeof renderApp>[0] = {}) {
  const app = await renderApp({ phone: BEA, ...options });
  await navigate(path);
  return app;
}

/**
 * Goes from the bill to its connection and from there to the offer, so the result is what the
 * sandbox has stored and not what the app shows.
 */
const offerOf = ({ person }: Pick<App, 'person'>, id: string) => {
  const { offerId = '' } =
    person.connections.find((entry) => entry.billerConnection?.billerAccountPublicId === id) ?? {};
  return person.offers[offerId]!;
};

it('shows only the activity of the bill that is open, and follows its settings', async () => {
  const app = await open(`/biller${INTERNET}`);
  // $30.30 is a payment of the internet bill of $60, and $60.60 one of the phone bill of $120, so
  // the second amount would give away activity of the wrong bill.
  expect(screen.getAllByText('$30.30')).not.toEqual([]);
  expect(screen.queryByText('$60.60')).toBeNull();

  await press('biller-settings-button');
  await press('autopay-toggle-button');
  // The switch is carried out but its answer is lost, so the page has to find the true state by
  // itself before the autopay text can go away.
  await app.flip('failures', { path: 'autopay/status', dropAnswer: true, times: 1 });
  expect(screen.getByText(/^Your bill will be automatically paid/)).toBeVisible();
  await tap('Turn off');
  expect(screen.queryByText(/^Your bill will be automatically paid/)).toBeNull();
  await press('payment-plan-button');
  await press('payment-plan-selection-radio-group-pay-in-full');
  await press('payment-plan-selection-footer-button');
  expect(screen.queryByText('Payment 2 of 2')).toBeNull();
  await press('header-close-button');

  expect(screen.getByText('Bill autopay off')).toBeVisible();
  expect(screen.getByText('Pay in full')).toBeVisible();
  // A drawn amount of 0 is how paying in full is stored. The phone bill still draws 6,000 cents,
  // half of its $120.
  expect(offerOf(app, 'ba_internet').creditUtilizationAmount).toBe(0);
  expect(offerOf(app, 'ba_phone').creditUtilizationAmount).toBe(6_000);
});

it('reports a failed switch to split pay when there is no credit limit', async () => {
  // The offer is active and draws nothing, but names no credit limit, so there is nothing from
  // which to work out a split. The page must say so and send no change.
  const app = await open(`/biller/payment-plan${INTERNET}`, {
    answers: { 'GET /offer/*': { offerState: 'ACTIVE', creditUtilizationAmount: 0 } },
  });
  await press('payment-plan-selection-radio-group-split-pay');
  await press('payment-plan-selection-footer-button');
  expect(screen.getByText('We couldn’t evaluate your payment options.')).toBeVisible();
  expect(app.sent('/offer/*')).toEqual([]);
});

// Some of these links name a bill that the person does not have, the others name none; both kinds
// must end on the bills tab.
it.each([
  '/biller?billerAccountPublicId=ba_gone',
  '/biller/biller-settings',
  '/biller/cc-oa-reschedule',
  '/biller/cc-oa-need-help-dda?billerAccountPublicId=ba_gone',
  '/bills/bill-connect/confirmation',
  '/bills/bill-connect/bill-unavailable',
  '/bills/bill-connect/payment-selection?billerAccountPublicId=ba_gone',
  '/bills/bill-connect/review-and-confirm',
  '/bills/bill-connect/white-label-login',
  '/multi-biller/review-payment-plan?billerAccountPublicId=ba_gone',
  '/multi-biller/update-bill-estimate',
])('leads to the bills from the link %s, whose bill is missing', async (url) => {
  const app = await open(url);
  expect(app.getPath()).toBe('/bills');
});

describe('removing a bill', () => {
  const SETTINGS = `/biller/biller-settings${INTERNET}`;
  // Pays the first payment of the internet bill, so that its second one is what the person still
  // owes.
  const owing = {
    prepare: (person: Person, now: Date) =>
      payRows(person, person.billerAccounts.ba_internet!, 1, now),
  };

  it('offers to pay this bill’s open second payment', async () => {
    const app = await open(SETTINGS, owing);
    await press('remove-bill-button');
    await tap('Pay balance');
    // The amount is text in cents, so 3030 is the $30.30 of this bill and not the $60.60 of the
    // phone bill.
    expect(app.getParams()).toMatchObject({
      billerAccountPublicId: 'ba_internet',
      paymentId: 'repayment_ba_internet_2026-03-31',
      rentAmount: '3030',
    });
    expect(app.events('cc_modal_payment_due_clicked')).toMatchObject([
      { object_name: 'pay_balance', balance_type: 'second_payment' },
    ]);
  });

  // A payment due on March 2 is still open and one due on March 1 is already past due, so the
  // first two rows fix the edge between the two sheets.
  it.each([
    ['2026-03-02', 'unpaid-repayment-modal'],
    ['2026-03-01', 'past-due-repayment-modal'],
    ['2026-01-15', 'past-due-repayment-modal'],
  ])('warns about a payment due on %s with the %s', async (dueDate, modal) => {
    await open(SETTINGS, {
      answers: {
        'GET /payment/*/status': [
          { category: 'DOWN_PAYMENT', status: 'COMPLETE' },
          { category: 'REPAYMENT', status: 'PENDING', dueDate },
        ],
      },
    });
    await press('remove-bill-button');
    // Both sheets name April 1st, whatever due date the row has.
    expect(screen.getByTestId(modal)).toHaveTextContent(/April 1st/);
  });

  it('warns about a plan without a first payment once its bill has gone out', async () => {
    await open('/biller/biller-settings?billerAccountPublicId=ba_card', {
      phone: '6175550107',
      // With no first payment to go by, the status of the bill itself has to show that money is
      // owed.
      prepare: ({ bills }) => (Object.values(bills)[0]!.billStatus = 'PROCESSING'),
    });
    await press('remove-bill-button');
    expect(screen.getByTestId('unpaid-repayment-modal')).toBeVisible();
  });

  it('rereads payments that failed to load instead of skipping the warning', async () => {
    const app = await open(SETTINGS, {
      ...owing,
      answers: { 'GET /payment/*/status': refusal },
    });
    // Payments that could not be read may hide a debt, so the removal must not be offered. The
    // second press below reads them again and then finds the open payment.
    await press('remove-bill-button');
    expect(screen.queryByText('Yes, remove bill')).toBeNull();
    await press('error-modal-close-button');

    delete app.answers['GET /payment/*/status'];
    await press('remove-bill-button');
    expect(screen.getByTestId('unpaid-repayment-modal')).toBeVisible();
  });

  it('cannot start before the payments are known', async () => {
    // This promise never settles, which keeps the payments loading for the whole test.
    await open(SETTINGS, { answers: { 'GET /payment/*/status': () => new Promise(() => {}) } });
    expect(screen.getByTestId('remove-bill-button')).toBeDisabled();
  });

  // A dropped answer means that the bill is gone although the app was not told, so it must report
  // success. A code means that the server refused and the bill is still there.
  it.each([
    ['succeeds', undefined, true],
    ['loses its response', { dropAnswer: true }, true],
    ['is refused', { code: 'G20000' }, false],
  ])('tells the true outcome when the request %s', async (_, failure, isRemoved) => {
    const app = await open(SETTINGS);
    if (failure) await app.flip('failures', { path: 'account/cancel', times: 1, ...failure });
    await press('remove-bill-button');
    // Nothing has been paid yet, so nothing is owed.
    await tap('Yes, remove bill');

    // One request in all three cases: a lost answer must not be resolved by sending the removal
    // again.
    expect(app.sent('/account/cancel')).toEqual([{ billerAccountPublicIds: ['ba_internet'] }]);
    const title = isRemoved ? 'Your account was removed.' : 'We couldn’t remove your account';
    expect(screen.getByText(title)).toBeVisible();
    if (!isRemoved) return;

    // Going back must not return to the settings of a bill that no longer exists.
    await pressHardwareBack();
    expect(app.getPath()).toBe('/bills');
  });

  it('tells the outcome in the home of the rent, if that takes over after the last bill', async () => {
    const app = await open(SETTINGS, {
      prepare: (person, now) => {
        // Cancels each connection but the internet bill's, then adds a rent, so removing that last
        // bill leaves the rent as what the person has. The filter makes a new array, so the loop
        // does not depend on what canceling does to the person's own list.
        const others = person.connections.filter(
          ({ billerConnection }) => billerConnection?.billerAccountPublicId !== 'ba_internet',
        );
        for (const connection of others) cancelConnection(person, connection, now);
        renter(person, now);
      },
    });
    await press('remove-bill-button');
    await tap('Yes, remove bill');
    await wait(2_000);
    // The message has to outlive the switch to the other home, which happens while the removal is
    // being reported.
    expect(screen.getByText('Your account was removed.')).toBeVisible();
    await pressHardwareBack();
    expect(app.getPath()).toBe('/');
    expect(screen.getByText('March rent')).toBeOnTheScreen();
  });
});

describe('the second payment', () => {
  const RENTER = '2125550100';
  const EDITOR = '/payments/change-second-payment';
  const INPUT = 'change-second-payment-input';
  const SAVE = 'change-second-payment-submit-button';

  it('saves a slider value that has not reached the field yet', async () => {
    const app = await open(EDITOR, { phone: RENTER });
    // One step down takes the slider from $1,000 to $950, the 95,000 cents expected below. Saving
    // comes right after it, so a save that read only the text field would still send the old
    // amount.
    fireEvent(screen.getByTestId('change-second-payment-slider'), 'accessibilityAction', {
      nativeEvent: { actionName: 'decrement' },
    });
    await press(SAVE);
    expect(app.sent('/offer/*')).toEqual([{ creditUtilizationAmount: 95_000 }]);
  });

  it('waits for the offer, keeps what is typed, and refuses more than the credit line', async () => {
    // The promise runs its callback at once, so release is already the real resolver when the app
    // starts. Until it is called the offer stays unanswered, and the page must not show a save
    // button.
    let release = () => {};
    const released = new Promise<void>((resolve) => (release = resolve));
    await open(EDITOR, {
      phone: RENTER,
      answers: { 'GET /offer/*': (_, real) => released.then(real) },
    });
    expect(screen.queryByTestId(SAVE)).toBeNull();
    release();
    await wait();
    expect(screen.getByTestId(INPUT)).toHaveDisplayValue('1000.00');

    // One cent above the credit line. The absence that follows is long enough for the offer to be
    // fetched again, and that must not replace what was typed.
    await enter(INPUT, '1000.01');
    await leaveForFourMinutes();
    expect(screen.getByText('Amount cannot exceed $1,000')).toBeVisible();
    expect(screen.getByTestId(SAVE)).toBeDisabled();
  });

  it('follows a refetched offer while the field is untouched', async () => {
    const app = await open(EDITOR, { phone: RENTER });
    // Changes the stored offers without the app knowing. On its return the app fetches them again,
    // and an untouched field has to move from 1000.00 to 400.00.
    Object.values(app.person.offers).forEach((offer) => (offer.creditUtilizationAmount = 40_000));
    await leaveForFourMinutes();
    expect(screen.getByTestId(INPUT)).toHaveDisplayValue('400.00');
  });

  it('asks for the autopay authorization before deferring nothing', async () => {
    const app = await open(EDITOR, {
      phone: RENTER,
      answers: { 'GET /account/agreements': { accepted: [], pending: [] } },
    });
    // Deferring 0 means that the whole rent is paid at once. With no agreement accepted, the first
    // save only opens the authorization, and the offer is sent after consent.
    await enter(INPUT, '0');
    await press(SAVE);
    expect(app.sent('/offer/*')).toEqual([]);
    await press('autopay-authorization-modal-cta');
    expect(app.sent('/offer/*')).toEqual([{ creditUtilizationAmount: 0 }]);
  });

  it('never edits the rent offer on the route of a household bill', async () => {
    // The link names no bill, and this person's offer belongs to the rent. Saving stays disabled
    // so that the rent offer cannot be changed from here.
    await open('/biller/cc-oa-change-second-payment', { phone: RENTER });
    expect(screen.getByTestId(SAVE)).toBeDisabled();
  });
});

describe('the estimate', () => {
  const CAL = '6175550101';
  const BANK = '?billerAccountPublicId=ba_bank';
  const INPUT = 'cc-oa-bill-estimate-input';

  it('refuses an amount out of range, and shows a saved one with its new payments', async () => {
    const app = await open(`/biller/cc-oa-balance-details${BANK}`, { phone: CAL });
    await press('cc-oa-balance-details-title');
    await enter(INPUT, '3001');
    await press('cc-oa-bill-estimate-submit');
    expect(screen.getByText(/between \$10 and \$3,000/)).toBeVisible();

    // This input takes dollars, so 160 is sent as 16,000 cents, and 3001 above was just past the
    // limit of $3,000.
    await enter(INPUT, '160');
    await press('cc-oa-bill-estimate-submit');
    expect(app.sent('/bill/ba_bank/estimate')).toEqual([
      {
        estimatedBillAmountCent: 16_000,
        estimatedBillDueDate: '2026-03-31',
        isUserEstimation: true,
      },
    ]);
    expect(screen.getByText('Your estimated bill is $160.00')).toBeVisible();
    expect(screen.getByText('1st payment to Orva ($90.90)')).toBeVisible();
  });

  it('keeps what is typed when a refetch brings another estimate', async () => {
    const app = await open(`/multi-biller/multibill-bill-estimate-container${BANK}`, {
      phone: CAL,
    });
    await enter(INPUT, '99');
    // The stored estimate becomes $200 while $99 is in the field. What the person typed has to
    // win, so 9,900 cents are sent.
    Object.values(app.person.bills).forEach((bill) => (bill.estimatedBalance = 20_000));
    await leaveForFourMinutes();
    await press('cc-oa-bill-estimate-submit');
    expect(app.sent('/bill/ba_bank/estimate')).toMatchObject([{ estimatedBillAmountCent: 9_900 }]);
  });
});

describe('the plan review', () => {
  const REVIEW = 'multi-biller-review-payment-plan-screen';
  // A function, because the schedule has to be looked up again after each change of page.
  const schedule = () => screen.getByTestId(`${REVIEW}-schedule`);

  it('lets a direct integration change its plan, and only after the server has agreed', async () => {
    const PLAN = 'multi-biller-payment-selection-screen';
    const app = await open(`/multi-biller/review-payment-plan${INTERNET}`, {
      answers: { 'POST /offer/*': refusal },
    });
    expect(schedule()).toHaveTextContent(/Payment 1 of 2\$30\.00.*Payment 2 of 2\$30\.00/);
    // For a direct integration the amount cannot be edited, so this press must leave the path as
    // it is.
    await press(`${REVIEW}-bill-amount`);
    expect(app.getPath()).toBe('/multi-biller/review-payment-plan');

    await press(`${REVIEW}-payment-plan-header`);
    await press(`${PLAN}-radio-group-pay-in-full`);
    // The first submit is refused and the choice stays selected. After the entry is deleted, the
    // same button sends it again, and only then may the schedule show a single payment of $60.00.
    await press(`${PLAN}-footer-button`);
    await press('error-modal-close-button');
    delete app.answers['POST /offer/*'];
    await press(`${PLAN}-footer-button`);
    await tap('Done');
    expect(schedule()).toHaveTextContent(/Payment 1 of 1\$60\.00/);
    expect(offerOf(app, 'ba_phone').creditUtilizationAmount).toBe(6_000);
  });

  it('lets any other bill change its amount, and shows the new payments', async () => {
    const ESTIMATE = 'multi-biller-update-bill-estimate-screen';
    const app = await open('/multi-biller/review-payment-plan?billerAccountPublicId=ba_bank', {
      phone: '6175550101',
    });
    await press(`${REVIEW}-bill-amount`);
    await enter(`${ESTIMATE}-input`, '160');
    await press(`${ESTIMATE}-submit`);
    expect(screen.getByText(/will be \$160\.00/)).toBeVisible();
    await tap('Done');
    expect(app.sent('/bill/*/estimate')).toHaveLength(1);
    // Of the new $160.00 the first payment takes $90.00, not an even half, so the raise does not
    // simply split in two.
    expect(schedule()).toHaveTextContent(/Payment 1 of 2\$90\.00/);
  });
});
