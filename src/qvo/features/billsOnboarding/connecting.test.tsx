/*
 * Runs the bills sign-up through the rendered app against a sandbox, from picking a provider to
 * estimating the bill. The helpers share one path: pickProvider signs a user in and chooses a
 * biller, and submitAddress fills in the form and sends it. Tests put failures between these two
 * steps, so that they hit the connection and not the way to it. Results are read from the path,
 * the requests sent, the sandbox person and the stores.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen } from '@testing-library/react-native';

import { useCategoryTypeStore } from '@qvo/stores/useCategoryTypeStore';
import { enter, navigate, press, renderApp, signIn, tap, wait } from '@qvo/testing/renderApp';

import { pulledBill } from '../../../../sandbox/people/householdBills';
import { completeStep } from '../../../../sandbox/state';

const ERROR_SHEET = 'Oops, we hit a snag.';
const AMOUNT_PAGE = '/bills-onboarding/estimate-bill-amount';

/** A user from the direct link who has an account and picks a provider. */
async function pickProvider(billerId: number) {
  const app = await renderApp({
    phone: '7025550100',
    // With the account step done beforehand, the user resumes the sign-up instead of registering.
    prepare: (person) => completeStep(person, 'UTILITIES', 'CREATE_ACCOUNT'),
    storage: {
      CATEGORY_TYPE_OVERRIDE: 'UTILITIES',
      BILLS_ONBOARDING_VARIANT: 'oa',
    },
  });
  await tap('Keep going');
  await choose(billerId);
  return app;
}

async function choose(billerId: number) {
  await enter('provider-search', NAMES[billerId] ?? '');
  await press(`provider-card-${billerId}`);
}

/**
 * Search terms for the billers used here; their case differs from one to the next. A new biller id
 * needs an entry, or choose searches for nothing.
 */
const NAMES: Record<number, string> = { 503: 'LARK', 507: 'novo', 509: 'mesa' };

async function submitAddress() {
  await enter('address-input', '1 Main St');
  await enter('city-input', 'Austin');
  // The field strips everything but digits and its mask holds five: 78a701-55 becomes 7870155 and
  // then 78701, the value expected in the request below.
  await enter('zip-code-input', '78a701-55');
  await press('state-input');
  await press('state-select-modal-states-list-item-TX');
  // Until this tap the picked state is just highlighted in the modal, and the form would fail with
  // the required error.
  await tap('Save');
  await press('create-account-button');
  await wait(1_000);
}

describe('connecting a bill', () => {
  it('stays in the step when a new user’s biller belongs to another category', async () => {
    const app = await renderApp({ url: '/bills-signup' });
    await tap('Split my bill');
    signIn('7025559000');
    await wait(3_000);
    await enter('first-name-input', 'Mara');
    await enter('last-name-input', 'Quill');
    await enter('email-input', 'mara@example.com');
    await press('create-account-submit-button');
    await wait();
    await choose(503);
    await submitAddress();

    // Comparing the whole list also proves that the request went out once. toEqual skips undefined
    // properties, so an unset propertyName does not matter, but one with a value would fail.
    expect(app.sent('/biller/connect')).toEqual([
      {
        billerId: 503,
        billerPublicId: '503',
        addressLine1: '1 Main St',
        addressLine2: '',
        city: 'Austin',
        state: 'TX',
        zipCode: '78701',
        categoryType: 'TELECOM',
      },
    ]);
    // The category has followed the chosen biller, although the sign-up was not entered through
    // that biller's link.
    expect(useCategoryTypeStore.getState().categoryType).toBe('TELECOM');
    expect(app.getPath()).toBe(AMOUNT_PAGE);
  });

  it('keeps the old category, and the screen, while the new one cannot be loaded', async () => {
    const app = await pickProvider(503);
    // Set after the provider is picked, so the sign-up itself still opens normally.
    app.answers['GET /account/product-eligibility'] = new Error('offline');
    await submitAddress();

    expect(app.getPath()).toBe(AMOUNT_PAGE);
    expect(useCategoryTypeStore.getState().categoryType).toBe('UTILITIES');
  });

  it('goes on when only the response was lost', async () => {
    const app = await pickProvider(507);
    // The sandbox carries out the request but drops the answer, once. The app then has to find the
    // pending bill in the account.
    await app.flip('failures', { path: 'biller/connect', dropAnswer: true, times: 1 });
    await submitAddress();
    expect(app.getPath()).toBe(AMOUNT_PAGE);
  });

  it('goes on with the same provider when the account could not be read either', async () => {
    const app = await pickProvider(507);
    await app.flip('failures', { path: 'biller/connect', dropAnswer: true, times: 1 });
    // Now the check in wasConnected fails too, so the app cannot tell whether the bill exists and
    // shows the error sheet.
    app.answers['GET /account'] = new Error('offline');
    await submitAddress();
    await tap('Got it');

    delete app.answers['GET /account'];
    await press('header-back-button');
    // Choosing the same provider sends a second request for a bill that already exists. The single
    // connection at the end shows that it was taken up and not doubled.
    await choose(507);
    await submitAddress();
    expect(app.getPath()).toBe(AMOUNT_PAGE);
    expect(app.person.connections).toHaveLength(1);
  });

  it('does not take another unfinished bill for one whose request never arrived', async () => {
    const app = await renderApp({
      phone: '7025550102',
      // The account holds an unfinished bill of biller 501 while 507 is being connected.
      // wasConnected compares biller names, so this bill must not count as success.
      prepare: (person) => void pulledBill(person, { billerId: 501, cents: 5_000 }),
    });
    await navigate('/bills/bill-connect/select-provider');
    await choose(507);
    // Unlike a dropped answer, this request does not reach the sandbox, so no bill of 507 can
    // exist.
    app.answers['POST /biller/connect'] = new Error('offline');
    await submitAddress();
    expect(screen.getByText(ERROR_SHEET)).toBeOnTheScreen();
    expect(app.getPath()).toBe('/bills-onboarding/address');
  });

  it('lets the user pick another provider when the address does not match', async () => {
    const app = await pickProvider(509);
    await submitAddress();
    expect(screen.getByText(ERROR_SHEET)).toBeOnTheScreen();
    expect(app.getPath()).toBe('/bills-onboarding/address');

    // After a restart the sign-up resumes with the stored provider, and the back button must still
    // lead to the provider list.
    await app.restart('/');
    await tap('Keep going');
    await press('header-back-button');
    await choose(507);
    await submitAddress();
    expect(app.getPath()).toBe(AMOUNT_PAGE);
  });

  it('forgets the picked provider when the sign-up is restarted', async () => {
    const app = await pickProvider(509);
    await press('header-help');
    await press('restart-onboarding');
    await wait(1_000);
    expect(app.getPath()).toBe('/welcome');
    expect(await AsyncStorage.getItem('BILLS_ONBOARDING_BILLER_ID')).toBeNull();
  });

  it('returns a customer who adds a further bill to the bills tab', async () => {
    const app = await renderApp({ phone: '7025550102' });
    await navigate('/bills/bill-connect/select-provider');
    await choose(507);
    await wait();
    await submitAddress();
    await wait(2_000);

    // This customer has no current onboarding step, so submit opens the bills tab instead of
    // completing one. The new bill joins the one they already had.
    expect(app.getPath()).toBe('/bills');
    expect(app.person.connections).toHaveLength(2);
    expect(screen.queryAllByText('Lark Internet')).not.toEqual([]);
  });
});

describe('estimating the bill', () => {
  const estimates = (app: Awaited<ReturnType<typeof renderApp>>) => app.sent('/bill/*/estimate');

  it('checks the amount, and repeats after a failed estimate', async () => {
    const app = await pickProvider(507);
    await submitAddress();
    // One dollar above the upper limit, so the message appears and the page stays.
    await enter('estimate-bill-amount-input', '3001');
    await press('continue-button');
    expect(screen.getByText(/between \$10 and \$3,000/)).toBeOnTheScreen();

    await enter('estimate-bill-amount-input', '95');
    await press('continue-button');
    await tap('4');
    // Limited to one failure, so the same button succeeds when it is pressed again.
    await app.flip('failures', { path: '/estimate', times: 1 });
    await press('confirm-due-date-button');
    expect(screen.getByText(ERROR_SHEET)).toBeOnTheScreen();

    await tap('Got it');
    await press('confirm-due-date-button');
    expect(app.getPath()).toBe('/bills-onboarding/soft-credit-check');
    // Looks at the last request, because the failed attempt may be in the list as well. The 95
    // dollars typed are sent as 9,500 cents.
    expect(estimates(app).at(-1)).toMatchObject({
      estimatedBillAmountCent: 9_500,
      isUserEstimation: true,
    });
  });

  // Each link carries one bad value: 300001 cents is a cent above the $3,000 limit, "soon" is not
  // a date, and 12.5 is not a whole number of cents.
  it.each([
    [
      'estimate-bill-due-date?confirmedAmountDue=300001&prefillDueDate=2026-03-10',
      'confirm-due-date-button',
    ],
    ['estimate-bill-amount?prefillAmountDue=5000&confirmedDueDate=soon', 'continue-button'],
    ['bill-confirmation?balance=12.5', 'continue-button'],
  ])('sends nothing for the link %s', async (route, button) => {
    // The bill is connected first, so the link's value is what stops the request and not a missing
    // bill.
    const app = await pickProvider(507);
    await submitAddress();
    await navigate(`/bills-onboarding/${route}`);
    await press(button);

    expect(screen.getByText(ERROR_SHEET)).toBeOnTheScreen();
    expect(app.sent('/offer/initiate')).toEqual([]);
  });
});
