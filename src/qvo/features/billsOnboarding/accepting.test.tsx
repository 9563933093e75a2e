/*
 * Runs the whole app against a simulated server and follows a customer from the review of a bill's
 * offer, through its acceptance, to the first payment. A shared helper opens the review of a
 * second bill while a first one is running, so mixing up the two shows in amounts, IDs or final
 * pages. Tests replace single server answers to make requests fail, hang or come back empty, then
 * check both the screen and the requests that were sent.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { leaveForFourMinutes, navigate, press, renderApp, tap, wait } from '@qvo/testing/renderApp';

import { pulledBill } from '../../../../sandbox/people/householdBills';
import { connectionOfBiller } from '../../../../sandbox/state';

type Options = NonNullable<Parameters<typeof renderApp>[0]>;

const CONFIRM = 'review-and-confirm-button';
const ERROR_SHEET = 'Oops, we hit a snag.';
const NO_FEE_BILLER = 507;
/**
 * Stored for the second bill alone. With autopay off, the tests confirm without ticking the
 * authorization, and the acceptance carries repaymentAutopayEnabled false.
 */
const AUTOPAY_OFF = { MULTIBILL_AUTOPAY_BA_PREFIX_ba_second: 'OFF' };

/** A customer with one running bill reviews the offer for a second one. */
async function reviewSecondBill(options: Options = {}, answers: Options['answers'] = {}) {
  const app = await renderApp({ phone: '7025550103', url: '/activity', ...options });
  // Replaced after the first render but before the review opens, so the app starts on normal
  // answers and the review meets the changed ones.
  Object.assign(app.answers, answers);
  await navigate('/bills/bill-connect/review-and-confirm?billerAccountPublicId=ba_second');
  await wait();
  // A function, so each call reads what has been sent by then. The wildcard also catches an
  // acceptance of the wrong offer.
  return { ...app, acceptances: () => app.sent('/offer/*/accept') };
}

const authorize = () => press('authorization-checkbox');

describe('confirming an offer', () => {
  it('shows and accepts the bill that the route names, once, and ends on the bills tab', async () => {
    const app = await reviewSecondBill();
    expect(screen.getAllByText('$30.30 *')).toHaveLength(2);
    // Autopay is on here, so pressing without the authorization must send nothing.
    await press(CONFIRM);
    expect(app.acceptances()).toEqual([]);

    await authorize();
    // The tick has to survive a stay in the background, or the presses below would send nothing.
    await leaveForFourMinutes();
    // Not awaited, so the next press follows at once like a double tap. The exact list below then
    // allows a single request.
    fireEvent.press(screen.getByTestId(CONFIRM));
    await press(CONFIRM);
    await wait();

    // The offer is looked up by biller account, which proves that the acceptance went to the
    // second bill's own offer.
    const { offerId } = connectionOfBiller(app.person, 'ba_second') ?? {};
    expect(app.sent(`/offer/${offerId}/accept`)).toEqual([
      {
        billerAccountPublicId: 'ba_second',
        productType: 'MULTI_BILL',
        repaymentAutopayEnabled: true,
      },
    ]);
    expect(app.sent('/account/agreements')).toMatchObject([
      { agreements: expect.arrayContaining(['ORVA_BILLS_CREDIT_LINE_AGREEMENT']) },
    ]);
    expect(screen.getByText('Ready to go!')).toBeOnTheScreen();

    await tap('Dismiss');
    await wait(3_000);
    expect(app.getPath()).toBe('/bills');
    expect(screen.queryAllByText('Cedar Power')).not.toEqual([]);
  });

  it('still offers the approved split after the due date was confirmed again', async () => {
    await renderApp({ phone: '7025550105' });
    await navigate(
      '/bills-onboarding/estimate-bill-due-date?confirmedAmountDue=8000&prefillDueDate=2026-03-10',
    );
    await press('confirm-due-date-button');
    await wait(2_000);
    await press('continue-cta');
    await wait(1_000);
    // Anchored at the start only, so the amount matches with or without the star that marks a fee.
    expect(screen.getAllByText(/^\$40\.40/)).toHaveLength(2);
  });

  it('names the fees of this bill, not those of the customer’s first one', async () => {
    await reviewSecondBill({
      // Only the second account's biller changes. Its two payments drop from $30.30 to $30.00,
      // while fees taken from the first bill would still show.
      prepare: (person) => {
        person.billerAccounts.ba_second!.billerId = NO_FEE_BILLER;
      },
    });
    expect(screen.getAllByText('$30.00')).toHaveLength(2);
    expect(screen.queryByText(/bill payment fee/)).toBeNull();
  });

  it('does not accept while the agreements are still loading', async () => {
    // A promise that never settles keeps this request loading for the whole test.
    const app = await reviewSecondBill(
      { storage: AUTOPAY_OFF },
      { 'GET /account/agreements/preview': () => new Promise(() => {}) },
    );
    await press(CONFIRM);
    expect(app.acceptances()).toEqual([]);
  });

  // Each request is failed on its own, so every one of them must be able to block the acceptance.
  it.each([
    'GET /account/agreements/preview',
    'GET /payment/*/status',
    'GET /bill',
    'GET /wallet/cards',
    'GET /wallet/eligibility',
  ])('shows what %s failed to load before it accepts', async (request) => {
    const app = await reviewSecondBill(
      { storage: AUTOPAY_OFF },
      { [request]: new Error('offline') },
    );
    // An amount that could not be read must not appear as zero. The pattern covers $0 and $0.00
    // but not, say, $0.50.
    expect(screen.queryByText(/^\$0(\.00)?$/)).toBeNull();
    await press(CONFIRM);
    expect(screen.getByText(ERROR_SHEET)).toBeOnTheScreen();
    await tap('Got it');

    // With the request working again, the second press only loads and shows what was lacking. The
    // customer has to see it first, so it takes a third press to accept.
    delete app.answers[request];
    await press(CONFIRM);
    expect(screen.getByText('Credit Line Agreement')).toBeOnTheScreen();
    expect(screen.getAllByText('$30.30 *')).toHaveLength(2);
    expect(app.acceptances()).toEqual([]);

    await press(CONFIRM);
    expect(app.acceptances()).toMatchObject([{ repaymentAutopayEnabled: false }]);
  });

  it('waits until the server has worked out the payments', async () => {
    // An empty list is a successful answer without payments, unlike the failures above, so there
    // are no amounts to accept yet.
    const app = await reviewSecondBill({ storage: AUTOPAY_OFF }, { 'GET /payment/*/status': [] });
    await press(CONFIRM);
    expect(screen.queryByText('Pay in full')).toBeNull();

    delete app.answers['GET /payment/*/status'];
    // Nothing is pressed in between: the amounts must arrive by themselves, and the earlier press
    // must not turn into an acceptance.
    await wait(5_000);
    expect(screen.getAllByText('$30.30 *')).toHaveLength(2);
    expect(app.acceptances()).toEqual([]);
  });

  it('reports success when only the response was lost', async () => {
    const app = await reviewSecondBill();
    // The first acceptance gets no answer although the server took it. The app must still end on
    // success, and the count below shows that it did not send a second one.
    await app.flip('failures', { path: '/accept', dropAnswer: true, times: 1 });
    await authorize();
    await press(CONFIRM);
    await wait();

    expect(screen.getByText('Ready to go!')).toBeOnTheScreen();
    expect(app.acceptances()).toHaveLength(1);
  });

  it('does not accept again from a link to the review', async () => {
    const app = await reviewSecondBill({ storage: AUTOPAY_OFF });
    await press(CONFIRM);
    // Opens the same link in a restarted app. The count covers both runs, so one acceptance means
    // that the second visit added none.
    await app.restart('/bills/bill-connect/review-and-confirm?billerAccountPublicId=ba_second');
    await wait();
    await press(CONFIRM);

    expect(screen.queryByText(ERROR_SHEET)).toBeNull();
    expect(app.acceptances()).toHaveLength(1);
  });

  it('gives the numbers for a further bill too, whatever else is unfinished', async () => {
    await reviewSecondBill({
      prepare: (person) => {
        // A further bill that this test leaves unfinished. It must not keep the customer from the
        // page with the account numbers for the second bill.
        pulledBill(person, { billerId: 501, cents: 5_000 });
        const { billerConnection } = connectionOfBiller(person, 'ba_second')!;
        Object.assign(billerConnection!, { billerType: 'ORVA_VOZEZARE' });
        person.billerAccounts.ba_second!.billerId = 506;
      },
    });
    await authorize();
    await press(CONFIRM);
    await wait();
    expect(screen.getByText('Here’s your new way to pay your bill')).toBeOnTheScreen();
  });

  it('gives a bank account to a user whose biller takes one, and then leads home', async () => {
    const app = await renderApp({
      phone: '7025550105',
      prepare: (person) => {
        Object.assign(person.connections[0]!.billerConnection!, { billerType: 'ORVA_VOZEZARE' });
        person.billerAccounts.ba_first!.billerId = 506;
      },
    });
    await tap('Keep going');
    await authorize();
    await press(CONFIRM);
    await wait();
    expect(screen.getByText('Here’s your new way to pay your bill')).toBeOnTheScreen();

    await press('header-close-button');
    await wait(3_000);
    expect(app.getPath()).toBe('/bills');
    expect(screen.getByText('000123456789')).toBeOnTheScreen();
    // The path alone would not reveal a short detour over the home screen, so the events are
    // checked as well.
    expect(app.events('screen_home_viewed')).toEqual([]);
  });
});

describe('the first payment', () => {
  async function openPayNowReview(answers: Options['answers'] = {}) {
    const app = await reviewSecondBill({ storage: AUTOPAY_OFF });
    await press(CONFIRM);
    // Changed only after the acceptance has gone through, so a failing answer hits the payment and
    // not the review before it.
    Object.assign(app.answers, answers);
    await tap('Pay now');
    await wait();
    return app;
  }

  it('is that of the new bill, and the last page says that it was made', async () => {
    const app = await openPayNowReview();
    await press('review-payments-cta');
    await tap('Pay $30.30');
    await wait(2_000);
    await tap('Done');
    await wait(2_000);

    // A payment counts as made once it has a transaction. The match also compares the list's
    // length, so a payment on the first bill would fail it.
    const paid = app.person.payments.filter(({ transactions }) => transactions.length > 0);
    expect(paid).toMatchObject([{ billerAccountPublicId: 'ba_second', category: 'DOWN_PAYMENT' }]);
    expect(screen.getByText(/we’ve sent the full bill payment to Cedar Power/)).toBeOnTheScreen();
  });

  it('ends the sign-up by how the bill is paid, not by the link that led to it', async () => {
    // The stored variant says 'oa', but nothing here makes the bill's connection an ORVA_VOZEZARE
    // one. The ending has to follow the bill.
    const app = await renderApp({
      phone: '7025550105',
      storage: { BILLS_ONBOARDING_VARIANT: 'oa', MULTIBILL_AUTOPAY_BA_PREFIX_ba_first: 'OFF' },
    });
    await navigate('/bills-onboarding/select-provider');
    await navigate('/bills-onboarding/payment-details');
    await press('continue-cta');
    await press(CONFIRM);
    await tap('Pay now');
    await wait();
    await press('review-payments-cta');
    await tap('Pay $30.30');
    await wait(2_000);
    await tap('Done');
    await wait(2_000);

    expect(screen.getByText('Your bill is on its way!')).toBeOnTheScreen();
    // Checks the way there too: the other sign-up's category page must not have been opened at any
    // point.
    expect(app.events('cc_oa_screen_category_selection_viewed')).toEqual([]);
  });

  it('can still be left for later from its review', async () => {
    const app = await openPayNowReview();
    await press('header-back-button');
    await tap(/later/);
    expect(app.getPath()).toBe('/bills-onboarding/bills-final-screen');
  });

  it('is not offered without its id, which would pay the whole bill', async () => {
    // Without the payment status there is no payment ID, so the button must raise the error sheet
    // and stay on the page instead of going on to pay.
    const app = await openPayNowReview({ 'GET /payment/*/status': new Error('offline') });
    await press('review-payments-cta');

    expect(screen.getByText(ERROR_SHEET)).toBeOnTheScreen();
    expect(app.getPath()).toBe('/bills-onboarding/pay-now-review');
  });

  it('is not offered to a user who is not eligible', async () => {
    // The customer turns out not to be eligible only after accepting, and is led away before any
    // payment can be reviewed.
    const app = await openPayNowReview({ 'GET /account/product-eligibility': { eligible: false } });
    expect(app.getPath()).toBe('/bills-onboarding/unable-to-continue');
  });
});
