/*
 * Tests the rent input used for updating the rent, inside a real form with the real limits. A
 * typed amount is validated first, then compared with the rent posted by the property, and a
 * difference opens a sheet that must be confirmed before saving. The last test shows that the
 * question depends on the route. `save` collects the results, and `signUp` holds the answers and
 * logged events.
 */
import { screen } from '@testing-library/react-native';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { Form } from '@qvo/design-system/forms/Form';
import { beginSignUp, enter, openScreen, press, signUp } from '@qvo/testing/signUp';

import { answerForRenter } from '../testing/renter';
import { RentAmountInput } from '../RentAmountInput';
import { createRentLimitPayload } from '../useRentAmountLimits';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

/**
 * One call yields both the validator and the values for the error text, so the message names the
 * limits that are enforced.
 */
const { validator, interpolate } = createRentLimitPayload(300_00, 10_000_00);
const save = jest.fn();

/**
 * A component of its own because `useFormContext` only finds the form from below `Form`.
 */
function Body() {
  const { t } = useTranslation('updateRent');
  const { handleSubmit, trigger } = useFormContext();
  return (
    <RentAmountInput
      t={t}
      tOptions={{ ...interpolate, month: 'March' }}
      handleSubmit={handleSubmit as never}
      handleFormSubmit={save}
      getErrorText={() => t('rentAmountErrorText', interpolate)}
      showCustomError={false}
      isPaymentStatusLoading={false}
      handleTriggerValidation={() => trigger('rentAmountInCents')}
      shouldOpenRentDoesntMatchModal
      isGuidedResolutionFlow={false}
    />
  );
}

const UpdateRent = () => (
  <Form schema={z.object({ rentAmountInCents: validator })}>
    <Body />
  </Form>
);

const SHEET = 'rent-amount-doesnt-match-modal';
const submitAmount = async (amount: string) => {
  await enter('amount-input', amount);
  await press('submit-button');
};
/**
 * Reduces each save to its amount in cents, in the order of the calls.
 */
const getSaved = () => save.mock.calls.map(([{ rentAmountInCents }]) => rentAmountInCents);

beforeEach(async () => {
  await beginSignUp();
  save.mockClear();
  answerForRenter();
  // The posted rent, $1,000.00, that typed amounts are compared with.
  signUp.answers['GET /bill/home'] = { actualBalance: 1000_00 };
});

it('asks before an amount is saved that differs from the posted one', async () => {
  await openScreen(UpdateRent, '/service-issues/balance/update-rent');
  expect(screen.getByText('Rent posted by property: $1,000.00')).toBeOnTheScreen();

  // 250 also differs from the posted rent, but it is below the minimum, so the error appears and
  // the sheet does not.
  await submitAmount('250');
  expect(screen.queryByTestId(SHEET)).toBeNull();
  expect(screen.getByText(/between \$300 and \$10,000/)).toBeOnTheScreen();

  // Equal to the posted rent, so it is saved at once.
  await submitAmount('1000');
  expect(getSaved()).toEqual([1000_00]);

  // The count stays at one until the sheet is confirmed; only then is 1200.5 saved, as 120050
  // cents.
  await submitAmount('1200.5');
  expect(getSaved()).toHaveLength(1);
  expect(screen.getByTestId(`${SHEET}-primary-button`)).toHaveTextContent('Keep $1,200.50 as rent');
  await press(`${SHEET}-primary-button`);
  expect(getSaved()).toEqual([1000_00, 1200_50]);
});

// The posted rent is still 1000 and the amount differs, yet on this route 1200 is saved without a
// question.
it('asks nowhere else', async () => {
  await openScreen(UpdateRent, '/balance/update-offer-rent-amount');
  await submitAmount('1200');
  expect(getSaved()).toEqual([1200_00]);
  expect(signUp.events.at(-1)).toEqual([
    'overwrite_input_rent_clicked',
    { rentAmount: 1200, object_type: 'primary_cta', flow: 'onboarding' },
  ]);
});
