/*
 * Covers the income page from the typed amount to the request body and the next route, with the
 * API client mocked. The targets have no container, since only the path is checked. Answers are
 * set by endpoint and can be changed between two presses of the button, as the retry test does.
 */
import { screen } from '@testing-library/react-native';

import { enter, getSent, press, signUp, wait } from '@qvo/testing/signUp';
import { HttpError } from '@qvo/providers/api/errors';

import { OnboardingIvIncomeAmountContainer } from '../containers';
import { beginVerification, OFFER, openInStack } from '../testing/application';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const PAGE = '/onboarding/iv-income-amount';
const BANK_LINK = '/onboarding/iv-bank-link';
const WAITING = '/onboarding/iv-hang-tight';
const REPORT = 'POST /account/verification/income-1/self-report-income';

const open = () =>
  openInStack(PAGE, {
    [PAGE]: OnboardingIvIncomeAmountContainer,
    [BANK_LINK]: undefined,
    [WAITING]: undefined,
  });
/**
 * Takes whole dollars, as a user types them; the form turns them into cents.
 */
const state = async (dollars: string) => {
  await enter('income-amount-input', dollars);
  await press('income-amount-submit');
};
/**
 * Drops the endpoint of each sent request and keeps its body.
 */
const getReported = () => getSent().map(([, data]) => data);

beforeEach(async () => {
  await beginVerification();
  signUp.answers[REPORT] = { needFurtherVerification: false };
});

it.each([
  [true, BANK_LINK],
  [false, WAITING],
])('when more has to be verified: %s, goes to %s', async (needFurtherVerification, path) => {
  signUp.answers[REPORT] = { needFurtherVerification };
  const app = await open();
  // Exactly the threshold, so the report goes out without a confirmation.
  await state('10000');
  expect(getReported()).toEqual([{ annualIncomeDollar: 10_000 }]);
  expect(app.getPathname()).toBe(path);
});

it('has a low income confirmed before it is sent', async () => {
  const app = await open();
  // Nothing has been typed yet: the schema refuses the missing number and no sheet opens.
  await press('income-amount-submit');
  expect(screen.getByText('Income is required')).toBeVisible();

  await state('9999');
  const title = 'Is $9,999.00 your income for the whole year?';
  expect(screen.getByText(title)).toBeVisible();
  await press('income-below-threshold-modal-secondary-button');
  expect(getReported()).toEqual([]);

  // Zero counts as a stated income, unlike the empty field above, but it needs confirmation too.
  await state('0');
  await press('income-below-threshold-modal-primary-button');
  expect(getReported()).toEqual([{ annualIncomeDollar: 0 }]);
  expect(app.getPathname()).toBe(WAITING);
});

it('stays with the amount when it could not be sent', async () => {
  signUp.answers[REPORT] = new HttpError(500, '');
  const app = await open();
  await state('70000');
  expect(screen.getByTestId('generic-error-modal')).toBeVisible();
  expect(app.getPathname()).toBe(PAGE);

  // An answer without needFurtherVerification is treated like false and leads to the waiting
  // screen.
  signUp.answers[REPORT] = {};
  // The amount is not typed again: the page kept it after the failure.
  await press('income-amount-submit');
  expect(getReported()).toEqual([{ annualIncomeDollar: 70_000 }, { annualIncomeDollar: 70_000 }]);
  expect(app.getPathname()).toBe(WAITING);
});

it('sends nothing while no verification is known', async () => {
  // The offer arrives after three seconds and holds no income verification id.
  signUp.answers[OFFER] = () =>
    new Promise((resolve) => setTimeout(resolve, 3_000, { offerId: 'o1' }));
  await open();
  await state('70000');
  // The offer is still loading, so the press has neither sent anything nor opened the error modal.
  expect(screen.queryByTestId('generic-error-modal')).toBeNull();
  await wait(3_000);
  // With the offer loaded the button works again, but the run finds no id and opens the modal
  // instead of sending.
  await press('income-amount-submit');
  expect(screen.getByTestId('generic-error-modal')).toBeVisible();
  expect(getReported()).toEqual([]);
});
