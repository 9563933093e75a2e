/*
 * Checks the page that tries to carry the property of a finished product over to a new sign-up. A
 * match completes the property step; otherwise the sign-up is resumed, and where the feature is
 * off the page is left without a request. Account and connect reply have to be set before
 * `openApp`, because the page acts as soon as it opens.
 */
import { act } from '@testing-library/react-native';

import { router } from '@qvo/navigation/router';
import { UserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { answers, completeStep, getRequests, openApp, resume, wait } from './testing/propertyApp';

const URL = '/onboarding/previous-biller-check';
const RESUME = '/onboarding/resume-onboarding';
const on = { flags: ['move-in-step-up-to-split-rent'] };

/**
 * Canceled with the reason COMPLETE is what makes this product a finished one whose property can
 * be taken over.
 */
const finished = {
  categoryType: 'MOVE_IN',
  status: 'CANCELED',
  billerConnection: { reason: 'COMPLETE' },
};
/**
 * Next to `finished`, this product keeps the connect request from being sent.
 */
const begun = {
  categoryType: 'SPLIT_RENT',
  status: 'PENDING',
  billerConnection: { upsellResume: true },
};
const haveProducts = (...productConnections: object[]) => {
  answers['/account'] = { productConnections };
};

it('takes over the property of the finished product', async () => {
  haveProducts(finished);
  // The mock navigates by itself, so the wait below can show that no late fallback pulls the
  // renter off that screen.
  completeStep.mockImplementationOnce(async () => router.replace('/onboarding/p2p-intro'));
  const { getPath } = await openApp(URL, on);
  expect(getRequests('/biller/connect')).toEqual([
    { usePrevProductBiller: true, categoryType: 'SPLIT_RENT', upsellFromCategoryType: 'MOVE_IN' },
  ]);
  expect(completeStep).toHaveBeenCalledWith('SELECT_PROPERTY', { replace: true });
  await wait(5_000);
  expect(getPath()).toBe('/onboarding/p2p-intro');
  expect(resume).not.toHaveBeenCalled();
});

it.each([
  ['there was none', [], undefined, 0],
  ['another sign-up has begun with it', [finished, begun], undefined, 0],
  ['it does not match', [finished], { matchStatus: 'FAILED' }, 1],
  ['the request fails', [finished], new Error(), 1],
])('resumes the sign-up when %s, and never stays', async (_, products, result, requests) => {
  haveProducts(...products);
  answers['/biller/connect'] = result;
  const { getPath } = await openApp(URL, on);
  expect(getRequests('/biller/connect')).toHaveLength(requests);
  expect(resume).toHaveBeenCalledTimes(1);
  // Calling `resume` is not enough: by now the renter must also have landed on the resume page.
  await wait(2_500);
  expect(getPath()).toBe(RESUME);
});

it('asks only once, also of whoever comes back', async () => {
  haveProducts(finished);
  answers['/biller/connect'] = { matchStatus: 'FAILED' };
  // Pushing keeps the check page underneath, so going back returns to it. The count must then be
  // one request but two resumes.
  resume.mockImplementationOnce(async () => router.push('/onboarding/p2p-intro'));
  await openApp(URL, on);
  act(() => router.back());
  await wait();
  expect(getRequests('/biller/connect')).toHaveLength(1);
  expect(resume).toHaveBeenCalledTimes(2);
});

it.each([
  [UserOnboardingFlow.ONBOARDING, URL, RESUME],
  [UserOnboardingFlow.STEP_UP, '/reapply/(step-up)/previous-biller-check', '/'],
])('leaves at once where it is switched off: %s', async (flow, url, path) => {
  // There is a property to take over, so the zero requests are due to the missing flag.
  haveProducts(finished);
  const { getPath } = await openApp(url, { flow });
  expect(getPath()).toBe(path);
  expect(getRequests('/biller/connect')).toHaveLength(0);
});
