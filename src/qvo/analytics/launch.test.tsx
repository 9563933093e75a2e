/*
 * Checks two pieces of startup analytics: the app-open event with its user properties, and the
 * flag refresh that follows a change of biller type. Both run against shared mocks whose calls are
 * cleared before each test.
 */
import { act, render, renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { FireApplicationOpenEvt } from './FireApplicationOpenEvt';
import { useSetBillerTypeAnalytics } from './useSetBillerTypeAnalytics';

const mockAnalytics = {
  logEvent: jest.fn(async () => {}),
  setUserProperty: jest.fn(async (_name: string, _value: unknown) => {}),
};
const mockExperimentation = { refresh: jest.fn(async () => {}) };
jest.mock('./useAnalytics', () => ({ useAnalytics: () => mockAnalytics }));
jest.mock('@qvo/experimentation', () => ({ useExperimentation: () => mockExperimentation }));
jest.mock('@qvo/config/buildConfig', () => ({ buildConfig: { GIT_SHA: 'abc' } }));

beforeEach(() => jest.clearAllMocks());

it('tells once that the app was opened, when it knows whether a screen reader is on', async () => {
  // Holds the promise's reject function, so the test can look at the state before the screen
  // reader query has settled.
  let refuse = () => {};
  jest
    .spyOn(AccessibilityInfo, 'isScreenReaderEnabled')
    .mockReturnValue(new Promise((_resolve, reject) => (refuse = reject)));
  render(<FireApplicationOpenEvt />);
  expect(mockAnalytics.logEvent).not.toHaveBeenCalled();

  // A failed query still leads to the event, with the screen reader reported as off. The second
  // mount after it must add nothing.
  await act(async () => refuse());
  render(<FireApplicationOpenEvt />);
  await act(async () => {});

  expect(mockAnalytics.logEvent.mock.calls).toEqual([
    [{ event: 'application_open', properties: {} }],
  ]);
  expect(mockAnalytics.setUserProperty.mock.calls).toEqual([
    ['screen_reader_enabled', false],
    ['font_scale', expect.any(Number)],
    ['git_sha', 'abc'],
  ]);
});

it('fetches the flags anew after each change of the biller type, unless analytics missed it', async () => {
  // Starts without a biller type, which must set no property: just the three changes below are
  // recorded.
  const { rerender } = renderHook(useSetBillerTypeAnalytics, { initialProps: undefined });
  const changeTo = (billerType: string) => act(async () => rerender(billerType as never));

  await changeTo('P2P');
  await changeTo('DIRECT_INTEGRATION');
  mockAnalytics.setUserProperty.mockRejectedValueOnce(new Error('offline'));
  await changeTo('ORVA_VOZEZARE');

  expect(mockAnalytics.setUserProperty.mock.calls).toEqual([
    ['biller_type', 'P2P'],
    ['biller_type', 'DIRECT_INTEGRATION'],
    ['biller_type', 'ORVA_VOZEZARE'],
  ]);
  // Three changes but two refreshes, as the rejected property update is not followed by one.
  expect(mockExperimentation.refresh).toHaveBeenCalledTimes(2);
});
