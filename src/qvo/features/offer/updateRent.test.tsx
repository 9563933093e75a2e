/*
 * Tests changing the rent and other terms of an offer, first through the screens and then through
 * the hook alone. The screen tests check when a differing amount needs confirming and in which
 * unit it travels on: typed in dollars, passed on in cents. The hook tests check the refetch after
 * a success and who hears of a failure, the caller or the error modal.
 */
import { act, screen } from '@testing-library/react-native';

import { Screens } from '@qvo/navigation/types';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { OrvaError } from '@qvo/providers/api/errors';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { getOffer, OFFER, renderOnboardingHook } from '@qvo/testing/onboarding';
import { enter, press, renderApp, wait } from '@qvo/testing/renderApp';
import type { Answer } from '@qvo/testing/server';

import { useUpdateOffer } from './useUpdateOffer';

const RENTER = '2125550100';
const APPROVED = '2125550105';
const UPDATE = '/offer/offer_*';

describe('the rent input', () => {
  const SHEET = 'rent-amount-doesnt-match-modal';
  // Takes the test server's own answer and changes just the balance, so that every test in this
  // group compares with a posted rent of $1,000.
  const postedRent: Answer = async (_, real) => ({
    ...(await real<object>()),
    actualBalance: 1000_00,
  });
  const open = (url: string) =>
    renderApp({ phone: RENTER, url, answers: { 'GET /bill/ba_*': postedRent } });
  const submitAmount = async (amount: string) => {
    await enter('amount-input', amount);
    await press('submit-button');
  };

  it('asks before saving a valid amount that differs from the posted rent', async () => {
    const app = await open(Screens.SERVICE_ISSUES_UPDATE_RENT);
    expect(screen.getByText('Rent posted by property: $1,000.00')).toBeOnTheScreen();

    await submitAmount('250');
    // An amount out of range must show the limits and not open the sheet, although 250 differs
    // from the posted rent as well.
    expect(screen.queryByTestId(SHEET)).toBeNull();
    expect(screen.getByText(/between \$300 and \$10,000/)).toBeOnTheScreen();

    await submitAmount('1200.5');
    expect(screen.getByTestId(`${SHEET}-primary-button`)).toHaveTextContent(
      'Keep $1,200.50 as rent',
    );
    // The path must not change until the sheet is confirmed. After that, the typed 1200.5 dollars
    // appear in the URL as 120050 cents.
    expect(app.getPath()).toBe(Screens.SERVICE_ISSUES_UPDATE_RENT);
    await press(`${SHEET}-primary-button`);
    expect(app.getUrl()).toContain('120050');
  });

  it('saves the posted rent without asking', async () => {
    const app = await open(Screens.SERVICE_ISSUES_UPDATE_RENT);
    await submitAmount('1000');
    expect(screen.queryByTestId(SHEET)).toBeNull();
    expect(app.getUrl()).toContain('100000');
  });

  it('does not ask on other routes', async () => {
    const app = await open(Screens.UPDATE_OFFER_RENT_AMOUNT);
    // 1200 differs from the posted 1000 here too, yet it is sent at once. The request carries
    // cents, the analytics event dollars.
    await submitAmount('1200');
    expect(app.sent(UPDATE)).toEqual([{ estimatedBillAmountCent: 1200_00 }]);
    expect(app.events('overwrite_input_rent_clicked')).toMatchObject([
      { rentAmount: 1200, object_type: 'primary_cta', flow: 'none' },
    ]);
  });
});

describe('useUpdateOffer', () => {
  const data = { repaymentDay: 20 };

  async function renderUpdateOffer() {
    const errorModal = jest.fn();
    // Reads the offer next to the hook under test, so that a mounted query exists whose refetch
    // can be counted.
    const useSubject = () => {
      useGetOffer({ offerId: useAccount().offerId });
      return useUpdateOffer({ errorModal }).updateOffer;
    };
    const app = await renderOnboardingHook(useSubject, { phone: APPROVED });
    const update = async (options: Partial<Parameters<typeof app.result.current>[0]> = {}) => {
      // The options are spread after the default id, so a test can pass `offerId: undefined` to
      // take it away.
      const { offerId } = app.person.connections[0]!;
      // Assigned inside `act`, whose callback has braces so that it does not return the promise;
      // `wait` then lets the update settle. The `catch` turns a rejection into a plain value,
      // which tests can match like any result.
      let outcome!: Promise<unknown>;
      act(() => {
        outcome = app.result.current({ offerId, data, ...options }).catch((error) => error);
      });
      await wait();
      return outcome;
    };
    return { app, errorModal, update };
  }

  it('refetches the offer after a change', async () => {
    const { app, errorModal, update } = await renderUpdateOffer();
    // The first load has already asked for the offer, so the test counts from here instead of from
    // zero.
    const before = app.requestsTo(OFFER).length;
    const onSuccess = jest.fn();
    await update({ onSuccess });
    expect(getOffer(app.person)).toMatchObject(data);
    expect(app.requestsTo(OFFER)).toHaveLength(before + 1);
    expect(onSuccess).toHaveBeenCalledTimes(1);
    expect(errorModal).not.toHaveBeenCalled();
  });

  it('reports a failure once, to the caller if it has a handler', async () => {
    const { app, errorModal, update } = await renderUpdateOffer();
    const onError = jest.fn();
    // Without an offer id, the handler is called with undefined and no request goes out.
    await update({ offerId: undefined, onError });
    expect(onError).toHaveBeenCalledWith(undefined);
    expect(app.sent(UPDATE)).toEqual([]);

    const refusal = { code: 'G20000', message: 'Failed.' };
    app.answers[`POST ${UPDATE}`] = new OrvaError(refusal);
    // The refusal reaches the handler and also rejects the promise, while the modal stays closed.
    // The last update has no handler, so the modal takes over, once.
    expect(await update({ onError })).toMatchObject(refusal);
    expect(onError).toHaveBeenLastCalledWith(expect.objectContaining(refusal));
    expect(errorModal).not.toHaveBeenCalled();
    expect(await update()).toMatchObject(refusal);
    expect(errorModal).toHaveBeenCalledTimes(1);
  });
});
