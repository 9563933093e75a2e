/*
 * Runs the onboarding data hook against prepared server answers and checks both what is written
 * and what the hook then returns. setUp answers the read with a record or an error, merge starts
 * the writes, and getStored lists the records sent, in order. A test can change the answers after
 * setUp to make a later request slow or fail.
 */
import { act } from '@testing-library/react-native';

import type { StoredOnboardingData } from '@qvo/providers/api/codegen/models';
import { OrvaError } from '@qvo/providers/api/errors';
import { queryClient } from '@qvo/providers/api/queryClient';
import { offline, renderOnboardingHook } from '@qvo/testing/onboarding';
import { wait } from '@qvo/testing/renderApp';
import type { Answer } from '@qvo/testing/server';

import { getGetAccountOnboardingDataQueryKey } from '../codegen/account/account';
import { useAccountOnboardingData } from './useAccountOnboardingData';

const PATH = '/account/onboarding/data';
const optOut = { autopayOptOut: { autopay_enabled: false } };
const variant = { oaCfuExperimentState: { variant: 'choice-of-cfu' } };

async function setUp(record: Answer) {
  const app = await renderOnboardingHook(useAccountOnboardingData, {
    phone: '2125550104',
    answers: { [`GET ${PATH}`]: record },
  });
  // Starts all merges in the same tick and reports how they ended: 'merged', the first error, or
  // 'pending' if they have not settled after the wait. A failure is returned, not thrown.
  const merge = async (...allChanges: StoredOnboardingData[]) => {
    let outcome: unknown = 'pending';
    act(() => {
      Promise.all(
        allChanges.map((changes) => app.result.current.mergeOnboardingData(changes)),
      ).then(
        () => (outcome = 'merged'),
        (error) => (outcome = error),
      );
    });
    await wait();
    return outcome;
  };
  const getStored = () => app.sent(PATH).map((body) => (body as { storedData: object }).storedData);
  return { ...app, merge, getStored };
}

it('replaces the given keys as a whole and keeps the others', async () => {
  const { merge, getStored, result } = await setUp({
    storedData: { autopayOptOut: { autopay_enabled: true, old: 1 }, ...variant },
    version: 7,
  });
  // The nested key old must disappear, as keys are not merged in depth, while version, which lies
  // outside storedData, must survive in the cache.
  await merge(optOut);
  expect(getStored()).toEqual([{ ...optOut, ...variant }]);
  expect(result.current.currentAccountOnboardingData).toEqual({
    storedData: { ...optOut, ...variant },
    version: 7,
  });
});

it('keeps both of two simultaneous merges', async () => {
  const { merge, getStored } = await setUp({ storedData: {} });
  await merge(optOut, variant);
  // The second write holds both keys because its merge starts from the cache that the first one
  // updated.
  expect(getStored()).toEqual([optOut, { ...optOut, ...variant }]);
});

it('waits for a record that is still loading', async () => {
  const { answers, merge, getStored } = await setUp({ storedData: {} });
  answers[`GET ${PATH}`] = () =>
    new Promise((resolve) => setTimeout(resolve, 1000, { storedData: variant }));
  // The void hides the promise from act, which would otherwise wait for the slow read to end.
  act(() => void queryClient.resetQueries({ queryKey: getGetAccountOnboardingDataQueryKey() }));
  await merge(optOut);
  expect(getStored()).toEqual([]);
  await wait(1000);
  expect(getStored()).toEqual([{ ...optOut, ...variant }]);
});

it.each([
  ['the customer has none', new OrvaError({ code: 'A1', message: '' }), [optOut]],
  ['the connection fails', offline, []],
  ['there are too many requests', new OrvaError({ code: 'G20002', message: '' }), []],
])(
  'writes only what is safe when the record fails to load because %s',
  async (_, error, stored) => {
    const { merge, getStored } = await setUp(error);
    // An OrvaError other than the rate limit counts as having no record, so only the first row
    // writes.
    expect(await merge(optOut)).toEqual(stored.length ? 'merged' : expect.any(Error));
    expect(getStored()).toEqual(stored);
  },
);

it('rejects a failed write and keeps the record as it was', async () => {
  const { answers, merge, result } = await setUp({ storedData: variant });
  answers[`POST ${PATH}`] = offline;
  // The cache is updated only after a successful write, so a failed one leaves nothing to roll
  // back.
  expect(await merge(optOut)).toBeInstanceOf(Error);
  expect(result.current.currentAccountOnboardingData).toEqual({ storedData: variant });
});
