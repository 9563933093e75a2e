/*
 * Runs the bill-connect flow through the rendered app, pressing real controls and checking the
 * path, the route parameters, the stored offer and the requests sent. Server behaviour is steered
 * through a table of answers keyed by method and path: setting an entry overrides a reply, and
 * deleting it brings the default back. One group follows a new bill from confirmation to review,
 * and the other covers how an evaluation can end. Waits are given in milliseconds and mirror the
 * time limits and poll intervals of the screens.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { OrvaError } from '@qvo/providers/api/errors';
import { navigate, press, renderApp, tap, wait } from '@qvo/testing/renderApp';

const BEA = '6175550100';
/** Each of her bills gets a different evaluation result. */
const FAY = '6175550104';
const FLOW = '/bills/bill-connect';
const EVALUATE = '/offer/initiate-evaluate';
const FAILURE = 'We couldn’t evaluate your payment options.';

const refusal = new OrvaError({ code: 'G20000', message: 'No' });

/**
 * Options are spread after the default phone, so a test can sign in as someone else. Answers
 * passed here are in place before the screen opens and so apply to its first requests; those set
 * on the returned app apply only afterwards.
 */
async function open(path: string, options: Parameters<typeof renderApp>[0] = {}) {
  const app = await renderApp({ phone: BEA, ...options });
  await navigate(`${FLOW}/${path}`);
  return app;
}

async function choose(plan: string) {
  await press(`payment-selection-radio-group-${plan}`);
  await press('payment-selection-footer-button');
}

describe('connecting a further bill', () => {
  it('shows the new bill’s amounts, saves the chosen day and keeps the autopay choice', async () => {
    const app = await open('confirmation?billerAccountPublicId=ba_new&billerName=Bluebonnet');
    expect(screen.getByText('$142.00')).toBeVisible();
    await press('confirmation-continue');
    await choose('split-pay');
    // Both payments show the same amount, so two matches are expected. They total $143.42, more
    // than the $142.00 bill, so the two figures are not interchangeable.
    expect(screen.getAllByText('$71.71')).toHaveLength(2);

    await press('bill-approved-screen-continue');
    await press('date-picker-option-28');
    await press('confirm-payment-schedule-button');
    // Set just before the press so that only the saving of the schedule is refused; the user must
    // then still be on the same screen.
    app.answers['POST /offer/*'] = refusal;
    await press('late-warning-continue-button');
    expect(app.getPath()).toBe(`${FLOW}/customize-schedule`);

    await press('error-modal-close-button');
    // Without this the retry would be refused as well. The same steps are pressed again to show
    // that the error left the screen usable.
    delete app.answers['POST /offer/*'];
    await press('confirm-payment-schedule-button');
    await press('late-warning-continue-button');
    const { offerId } = app.getParams();
    // The 14_200 cents are the $142.00 seen on the first screen, and 28 is the day picked before
    // the refusal.
    expect(app.person.offers[String(offerId)]).toMatchObject({
      estimatedBillAmountCent: 14_200,
      repaymentDay: 28,
    });

    await press('change-autopay-cta');
    await tap('Turn off');
    await press('cta-disclaimer');
    expect(app.getParams()).toMatchObject({ agreementType: 'ORVA_BILLS_AUTOPAY_AUTHORIZATION' });
    // Going to the agreement and back must not reset the autopay choice, which the 'Off' on the
    // review screen confirms.
    await press('header-back-button');
    await press('continue-cta');
    expect(app.getPath()).toBe(`${FLOW}/review-and-confirm`);
    expect(app.getParams()).toMatchObject({ billerAccountPublicId: 'ba_new', offerId });
    expect(screen.getAllByText('Off').at(-1)).toBeVisible();
    // Guards against the word being appended to a biller name that already ends in it.
    expect(screen.queryByText('Bluebonnet Electric Electric')).toBeNull();
  });

  it('polls until the server has the bill', async () => {
    // An empty list means the server has no bill yet, which is the one state the confirmation
    // screen polls in.
    const app = await open('confirmation?billerAccountPublicId=ba_new', {
      answers: { 'GET /bill': [] },
    });
    expect(screen.queryByText('$142.00')).toBeNull();
    delete app.answers['GET /bill'];
    // Matches the poll interval of the confirmation screen; a shorter wait would end before the
    // next request.
    await wait(10_000);
    expect(screen.getByText('$142.00')).toBeVisible();
  });

  it.each([
    ['the bill’s own due date', 'ba_new', `${FLOW}/customize-schedule`],
    ['the bills tab when there is no such bill', 'ba_unknown', '/bills'],
  ])('falls back from a malformed due date to %s', async (_, id, path) => {
    const app = await open(`customize-schedule?billerAccountPublicId=${id}&billDueDate=soon`);
    expect(app.getPath()).toBe(path);
    // The expected path doubles as a switch: the error modal must appear when the user lands on
    // the bills tab and must be absent when the bill's own date could be used.
    expect(screen.queryByTestId('generic-error-modal') !== null).toBe(path === '/bills');
  });

  it('accepts the terms only after they have loaded', async () => {
    const app = await open('bill-connect-terms?billerAccountPublicId=ba_new', {
      answers: { 'GET /account/agreements': refusal },
    });
    // The terms were refused when the screen opened. Lifting the refusal is not enough for the
    // first press, which must send nothing; the second press sends exactly one acceptance and
    // moves on.
    delete app.answers['GET /account/agreements'];
    await press('agree-checkbox');
    await press('continue-button');
    expect(app.sent('/account/agreements')).toEqual([]);

    await press('continue-button');
    expect(app.sent('/account/agreements')).toHaveLength(1);
    expect(app.getPath()).toBe(`${FLOW}/white-label-login`);
  });
});

describe('the evaluation', () => {
  const openPlans = (id: string, answers = {}) =>
    open(`payment-selection?billerAccountPublicId=${id}`, { phone: FAY, answers });

  // Three different causes, a denial, an endless wait and a failed request, must all lead to the
  // same sheet, whose close button returns to the bills tab.
  it.each([
    ['is denied', 'ba_denied', {}],
    ['stays pending', 'ba_pending', {}],
    ['fails', 'ba_lateRows', { [`POST ${EVALUATE}`]: new Error('Offline') }],
  ])('ends on the failure sheet when it %s', async (_, id, answers) => {
    const app = await openPlans(id, answers);
    await choose('split-pay');
    expect(screen.queryByText('Hang tight')).toBeNull();
    expect(screen.getByText(FAILURE)).toBeVisible();
    await tap('Close');
    expect(app.getPath()).toBe('/bills');
  });

  it('waits for the payments of this bill, not those of another, and evaluates once', async () => {
    const app = await openPlans('ba_lateRows');
    await choose('split-pay');
    // A second press while the evaluation is still running. The single request counted at the end
    // shows that it started nothing new.
    fireEvent.press(screen.getByTestId('payment-selection-footer-button'));
    expect(screen.getByText('Hang tight')).toBeVisible();

    await wait(5_000);
    expect(app.getPath()).toBe(`${FLOW}/approved`);
    expect(app.sent(EVALUATE)).toHaveLength(1);
  });

  it.each([
    ['stay empty', []],
    ['never answer', () => new Promise(() => {})],
  ])('gives up after 30 seconds when the payments %s', async (_, answer) => {
    const app = await openPlans('ba_lateRows');
    // The first answer replies at once with no payments, while the second is a promise that never
    // settles, so the limit has to hold even when no reply comes back.
    app.answers['GET /payment/*/status'] = answer;
    await choose('split-pay');
    // The two waits bracket the limit: at 26 seconds the waiting page must still be there, and at
    // 31 seconds the failure must have replaced it.
    await wait(26_000);
    expect(screen.getByText('Hang tight')).toBeVisible();
    await wait(5_000);
    expect(screen.getByText(FAILURE)).toBeVisible();
  });

  it('moves to pay in full when only that is granted, and reuses the offer', async () => {
    const app = await openPlans('ba_payInFullOnly');
    await choose('split-pay');
    expect(screen.getByTestId('payment-selection-disabled-banner')).toBeVisible();

    // The same footer button now confirms pay in full. The evaluation count stays at one because
    // the offer from the first evaluation is carried on.
    await press('payment-selection-footer-button');
    expect(app.getPath()).toBe(`${FLOW}/payment-details`);
    expect(app.getParams().offerId).toMatch(/^offer_/);
    expect(app.sent(EVALUATE)).toHaveLength(1);
  });
});
