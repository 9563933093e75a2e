/*
 * Runs the useUpdateOffer hook against a mocked API client and checks what is sent, which
 * callbacks run and what reaches the caller.
 */
import { allowRequests, beginSignUp, getSent, runHook, signUp } from '@qvo/testing/signUp';
import { HttpError } from '@qvo/providers/api/errors';

import { answerForRenter } from './testing/renter';
import { useUpdateOffer } from './useUpdateOffer';

// Jest hoists this above the imports, so the hook's modules load with the mocked client.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const data = { repaymentDay: 3 };
/**
 * Shared by both tests, hence the mockClear before each one.
 */
const errorModal = jest.fn();

beforeEach(async () => {
  await beginSignUp();
  errorModal.mockClear();
  answerForRenter();
  allowRequests('POST /offer/offer');
});

it('renews what depends on the offer', async () => {
  const { current } = await runHook(() => useUpdateOffer({ errorModal }));
  const invalidate = jest.spyOn(signUp.queryClient, 'invalidateQueries');
  const onSuccess = jest.fn();
  await current.updateOffer({ offerId: 'offer', data, onSuccess });
  expect(getSent()).toEqual([['/offer/offer', data]]);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  // One call carries all the query prefixes, so a second call here would mean the refresh ran
  // twice.
  expect(invalidate).toHaveBeenCalledTimes(1);
  expect(errorModal).not.toHaveBeenCalled();
});

it('tells of a failure once, to the caller first', async () => {
  const { current } = await runHook(() => useUpdateOffer({ errorModal }));
  const onError = jest.fn();
  // A missing ID resolves instead of rejecting, and no request leaves.
  await current.updateOffer({ offerId: undefined, data, onError });
  expect(onError).toHaveBeenCalledWith(undefined);
  expect(getSent()).toEqual([]);

  const error = new HttpError(500, '');
  signUp.answers['POST /offer/offer'] = error;
  await expect(current.updateOffer({ offerId: 'offer', data, onError })).rejects.toBe(error);
  expect(onError).toHaveBeenLastCalledWith(error);
  expect(errorModal).not.toHaveBeenCalled();
  // Without onError the same failure falls back to the modal, and the promise still rejects.
  await expect(current.updateOffer({ offerId: 'offer', data })).rejects.toBe(error);
  expect(errorModal).toHaveBeenCalledTimes(1);
});
