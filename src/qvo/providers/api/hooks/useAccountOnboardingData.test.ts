import { act } from '@testing-library/react-native';

import type { StoredOnboardingData } from '@qvo/providers/api/codegen/models';
import { HttpError, OrvaError } from '@qvo/providers/api/errors';
import { allowRequests, beginSignUp, getSent, signUp, runHook, wait } from '@qvo/testing/signUp';

import { useAccountOnboardingData } from './useAccountOnboardingData';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const READ = 'GET /account/onboarding/data';
const WRITE = 'POST /account/onboarding/data';
const optOut = { autopayOptOut: { autopay_enabled: false } };
const variant = { oaCfuExperimentState: { variant: 'choice-of-cfu' } };

const getStored = () => getSent().map(([, data]) => (data as { storedData: object }).storedData);
const merge = async (changes: StoredOnboardingData) => {
  const result = await runHook(useAccountOnboardingData);
  let outcome: unknown = 'pending';
  act(() => {
    result.current.mergeOnboardingData(changes).then(
      () => (outcome = 'merged'),
      (error) => (outcome = error),
    );
  });
  await wait();
  return { result, outcome };
};

beforeEach(async () => {
  await beginSignUp();
  allowRequests('POST /account/onboarding/data');
});

it('replaces the given keys as a whole and keeps all else', async () => {
  signUp.answers[READ] = {
    storedData: { autopayOptOut: { autopay_enabled: true, old: 1 }, ...variant },
    version: 7,
  };
  const { result } = await merge(optOut);
  expect(getStored()).toEqual([{ ...optOut, ...variant }]);
  expect(result.current.currentAccountOnboardingData).toEqual({
    storedData: { ...optOut, ...variant },
    version: 7,
  });
});

it('lets two merges at once both count', async () => {
  signUp.answers[READ] = { storedData: {} };
  const result = await runHook(useAccountOnboardingData);
  act(() => {
    void result.current.mergeOnboardingData(optOut);
    void result.current.mergeOnboardingData(variant);
  });
  await wait();
  expect(getStored()).toEqual([optOut, { ...optOut, ...variant }]);
});

it('waits for the record that is still on its way', async () => {
  signUp.answers[READ] = () =>
    new Promise((resolve) => setTimeout(() => resolve({ storedData: variant }), 1000));
  await merge(optOut);
  expect(getStored()).toEqual([]);
  await wait(1000);
  expect(getStored()).toEqual([{ ...optOut, ...variant }]);
});

it.each([
  ['a customer without a record', new OrvaError({ code: 'A1', message: '' }), [optOut]],
  ['a failed connection', new HttpError(503, ''), []],
  ['too many requests', new OrvaError({ code: 'G20002', message: '' }), []],
])('when the record cannot be read for %s, sends %#', async (_, error, sent) => {
  signUp.answers[READ] = error;
  const { outcome } = await merge(optOut);
  expect(getStored()).toEqual(sent);
  expect(outcome).toBe(sent.length ? 'merged' : error);
});

it('reports a failed write and keeps the record as it was', async () => {
  signUp.answers[READ] = { storedData: variant };
  const error = new HttpError(500, '');
  signUp.answers[WRITE] = error;
  const { result, outcome } = await merge(optOut);
  expect(outcome).toBe(error);
  expect(result.current.currentAccountOnboardingData).toEqual({ storedData: variant });
});
