/*
 * Checks how the native card processor translates the SDK's answers. Each row pairs an answer with
 * the expected result, and a row holding an Error makes the mocked call reject, which has to come
 * out as undefined.
 */
import { confirmSetupIntent, createPaymentMethod } from '@stripe/stripe-react-native';

import { cardProcessor } from './cardProcessor.native';

// SetupIntent is needed because confirmSetup compares the status with its Succeeded value. The
// card field and initStripe are left out, as nothing is rendered here.
jest.mock('@stripe/stripe-react-native', () => ({
  createPaymentMethod: jest.fn(),
  confirmSetupIntent: jest.fn(),
  SetupIntent: { Status: { Succeeded: 'Succeeded' } },
}));
jest.mock('@qvo/services/device/device', () => ({
  device: { manifest: { extra: { stripePublishableKey: 'pk_test' } } },
}));

const details = { name: 'Anna Lee', address: {} } as Parameters<
  typeof cardProcessor.createPaymentMethod
>[0];

it.each([
  [
    { paymentMethod: { id: 'pm', Card: { funding: 'prepaid', country: 'US' } } },
    { id: 'pm', funding: 'prepaid', country: 'US' },
  ],
  [{ paymentMethod: { id: 'pm', Card: { funding: null, country: null } } }, { id: 'pm' }],
  [{ paymentMethod: { id: 'pm' }, error: { message: 'no' } }, undefined],
  [new Error('not started'), undefined],
])('reads the payment method of %j', async (result, expected) => {
  jest.mocked(createPaymentMethod).mockImplementation(async () => {
    if (result instanceof Error) throw result;
    return result as never;
  });
  // toEqual ignores undefined properties, so { id: 'pm' } also matches a result whose funding and
  // country are undefined.
  expect(await cardProcessor.createPaymentMethod(details)).toEqual(expected);
});

it.each([
  [
    { setupIntent: { status: 'Succeeded', paymentMethod: { id: 'pm' } } },
    { isConfirmed: true, paymentMethodId: 'pm' },
  ],
  [
    { setupIntent: { status: 'Succeeded', paymentMethod: null, paymentMethodId: 'old' } },
    { isConfirmed: true, paymentMethodId: 'old' },
  ],
  [{ setupIntent: { status: 'RequiresAction' } }, { isConfirmed: false }],
  [
    { error: { declineCode: 'expired_card', message: 'Expired' } },
    { isConfirmed: false, declineCode: 'expired_card', message: 'Expired' },
  ],
  [new Error('not started'), undefined],
])('reads the confirmation of %j', async (result, expected) => {
  jest.mocked(confirmSetupIntent).mockImplementation(async () => {
    if (result instanceof Error) throw result;
    return result as never;
  });
  expect(await cardProcessor.confirmSetup('secret', 'pm')).toEqual(expected);
});
