/*
 * Drives the pay-in-full screens against a mocked API client and checks the requests, the path and
 * the completed steps. Server answers are set in `signUp.answers`, under a method and path, before
 * a screen is opened and its buttons are pressed. The first group covers the identity form; the
 * second covers moving in, where an approved evaluation replaces the account's offer `o1` by `o2`.
 */
import { screen } from '@testing-library/react-native';

import { enter, getSent, press, signUp, wait } from '@qvo/testing/signUp';
import {
  beginVerification,
  completeStep,
  OFFER,
  openInStack,
} from '@qvo/features/verification/testing/application';
import { HttpError, OrvaError } from '@qvo/providers/api/errors';

import { OnboardingFrozenCreditContainer, OnboardingSoftCreditCheckContainer } from '../containers';
import { PaymentOptionsPage } from '../planChoice/PaymentOptionsPage';

// babel-jest moves this call above the imports, so the screens get the mocked client when they
// load.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const CHECK = '/onboarding/soft-credit-check';
const FROZEN = '/onboarding/frozen-credit';
const OPTIONS = '/onboarding/payment-options';
const DENIED = '/onboarding/denied';
const EVALUATE = '/offer/o1/evaluate';
/**
 * The key of the evaluation's answer, with the method in front; `getSent` takes the bare path
 * instead.
 */
const ANSWER = `POST ${EVALUATE}`;

const open = (url: string) =>
  openInStack(url, {
    [CHECK]: OnboardingSoftCreditCheckContainer,
    [FROZEN]: OnboardingFrozenCreditContainer,
    [OPTIONS]: PaymentOptionsPage,
    [DENIED]: undefined,
    '/error': undefined,
    '/index': undefined,
  });

// Runs before the hooks of the inner groups, so what the move-in group sets comes on top of it.
beforeEach(beginVerification);

describe('the credit check of rent that is paid at once', () => {
  const checkIdentity = async () => {
    const app = await open(`${CHECK}?evaluationMethod=PIF`);
    // Typed as month, day and year: 01021990 is sent as 1990-01-02.
    await enter('soft-credit-check-pif-dob-input', '01021990');
    await enter('soft-credit-check-pif-ssn-input', '123450001');
    await press('soft-credit-check-pif-submit');
    return app;
  };

  it('asks for an offer without a credit line', async () => {
    signUp.answers[ANSWER] = { offerId: 'o1', offerState: 'APPROVED' };
    await checkIdentity();
    // Comparing the whole list also proves that there was just one request.
    expect(getSent(EVALUATE)).toEqual([
      [EVALUATE, { ssn: '123-45-0001', dateOfBirth: '1990-01-02', evaluationMethod: 'PIF' }],
    ]);
    expect(completeStep.mock.calls).toEqual([['CREDIT_CHECK']]);
  });

  it('leads on after a denial', async () => {
    signUp.answers[ANSWER] = { offerId: 'o1', offerState: 'DENIED' };
    expect((await checkIdentity()).getPathname()).toBe(DENIED);
  });

  // The first two answers arrive but can't be used: PENDING is neither approved nor denied, and
  // the empty object has no offer id. The last two are errors, which make the request fail and
  // open the other modal.
  it.each([
    ['generic-error-modal', { offerId: 'o1', offerState: 'PENDING' }],
    ['generic-error-modal', {}],
    ['evaluate-offer-error-modal', new OrvaError({ code: 'O80002', message: 'It is frozen.' })],
    ['evaluate-offer-error-modal', new HttpError(500, '')],
  ])('opens the %s after %j, and stays', async (testID, answer) => {
    signUp.answers[ANSWER] = answer;
    const app = await checkIdentity();
    expect(screen.getByTestId(testID)).toBeVisible();
    expect(app.getPathname()).toBe(CHECK);
    expect(completeStep).not.toHaveBeenCalled();
  });
});

describe('moving in', () => {
  const completeSteps = jest.fn();
  const connection = { categoryType: 'MOVE_IN', status: 'PENDING', offerId: 'o1' };
  beforeEach(() => {
    // The mock is created once for the group, so calls from one test would otherwise count in the
    // next.
    completeSteps.mockReset();
    signUp.navigation = { completeSteps };
    signUp.product = { categoryType: 'MOVE_IN' };
    signUp.flags = ['move-in-v2'];
    signUp.answers['GET /account'] = { customer: {}, productConnections: [connection] };
    signUp.answers['GET /account/product-options'] = { option: 'SPLIT_PAY' };
    // The evaluation puts a new offer in the place of the old one.
    signUp.answers[ANSWER] = () => {
      // Runs when the evaluation is requested, not during setup, so the account has `o1` before it
      // and `o2` after it.
      signUp.answers['GET /account'] = {
        customer: {},
        productConnections: [{ ...connection, offerId: 'o2' }],
      };
      return { offerId: 'o2', offerState: 'APPROVED' };
    };
    signUp.answers['GET /offer/o2'] = { offerId: 'o2', creditLimitAmount: 0 };
  });

  it('goes on in full from frozen credit, with the offer that the account has by then', async () => {
    signUp.answers[OFFER] = new HttpError(404, '');
    await open(FROZEN);
    await press('frozen-credit-secondary-cta-button');
    expect(getSent(EVALUATE)).toEqual([[EVALUATE, { categoryType: 'MOVE_IN' }]]);
    expect(completeSteps).toHaveBeenCalledWith(['CREDIT_CHECK'], { replace: false });
    expect(screen.queryByTestId('generic-error-modal')).toBeNull();
  });

  it('completes nothing after a denial', async () => {
    signUp.answers[ANSWER] = { offerId: 'o1', offerState: 'DENIED' };
    const app = await open(FROZEN);
    await press('frozen-credit-secondary-cta-button');
    expect(app.getPathname()).toBe(DENIED);
    expect(completeSteps).not.toHaveBeenCalled();
  });

  // The second member is the answer to replace with a 500. The first row fails before there is a
  // new offer, the second after the account has already changed to `o2`.
  it.each([
    ['the evaluation', ANSWER],
    ['the new offer', 'GET /offer/o2'],
  ])('can be tried again on both screens when %s fails', async (_, request) => {
    signUp.answers[request] = new HttpError(500, '');
    await open(FROZEN);
    await press('frozen-credit-secondary-cta-button');
    expect(screen.getByTestId('generic-error-modal')).toBeVisible();
    expect(screen.getByTestId('frozen-credit-secondary-cta-button')).toBeEnabled();
    expect(completeSteps).not.toHaveBeenCalled();
  });

  it('says on a second visit that the credit is still frozen', async () => {
    await open(`${FROZEN}?reattempt=true`);
    expect(screen.getByText('Your credit is still frozen.')).toBeVisible();
    expect(screen.getByText('This process can take up to 1 hour.')).toBeVisible();
  });

  describe('when paying in full is the only way', () => {
    beforeEach(() => {
      // Overrides the SPLIT_PAY of the outer hook, which runs first.
      signUp.answers['GET /account/product-options'] = { option: 'PAY_IN_FULL' };
    });

    it('evaluates at once, and leaves no waiting screen behind', async () => {
      await open(OPTIONS);
      // Nothing is pressed here, since the screen evaluates by itself.
      await wait(1_000);
      expect(getSent(EVALUATE)).toHaveLength(1);
      // The absence of the waiting screen is checked through `replace: true`; from the frozen
      // credit page the same option is false.
      expect(completeSteps.mock.calls).toEqual([
        [['CREDIT_CHECK', 'SCHEDULE_REPAYMENT'], { replace: true }],
      ]);
    });

    it.each([
      ['the evaluation', ANSWER],
      ['the new offer', 'GET /offer/o2'],
    ])('ends on the error screen when %s fails', async (_, request) => {
      signUp.answers[request] = new HttpError(500, '');
      const app = await open(OPTIONS);
      await wait(1_000);
      expect(app.getPathname()).toBe('/error');
      expect(screen.getByTestId('generic-error-modal')).toBeVisible();
    });
  });

  it('offers a loan, or leaves both steps out of which it consists', async () => {
    // The outer hook assigns a new array for each test, so this flag doesn't reach the others.
    signUp.flags.push('move-in-education-screen-skip-evaluate-for-pif');
    const app = await open(OPTIONS);
    await press('payment-options-secondary-cta-button');
    expect(completeSteps).toHaveBeenCalledWith(['CREDIT_CHECK', 'SCHEDULE_REPAYMENT']);
    expect(getSent(EVALUATE)).toEqual([]);
    // `completeSteps` is a mock and doesn't navigate, so the same screen is still there for the
    // second button.
    await press('payment-options-primary-cta-button');
    expect(app.getPathname()).toBe(CHECK);
  });
});
