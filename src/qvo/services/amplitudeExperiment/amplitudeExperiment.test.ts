/*
 * Tests the native client against a fake SDK whose requests go through the HTTP client that the
 * adapter passes in. `mockSend` plays the network, and `held` collects the bodies that the SDK
 * would keep as variants. The cases cover failed requests, an overtaken answer and the limited
 * wait for a device id.
 */
import { Experiment, type ExperimentConfig } from '@amplitude/experiment-react-native-client';

import { analyticsDeviceId } from '@qvo/analytics/deviceId';

import { ExperimentationClientFactory } from './amplitudeExperiment.native';

const mockSend = jest.fn();
// Jest hoists this call above the constants, so the arrow function puts off reading `mockSend`
// until a request is made.
jest.mock('@amplitude/experiment-react-native-client', () => ({
  Defaults: { httpClient: { request: () => mockSend() } },
  Experiment: { initializeWithAmplitudeAnalytics: jest.fn() },
}));
jest.mock('@qvo/config/buildConfig', () => ({
  buildConfig: { AMPLITUDE_DEPLOYMENT_KEY: { native: 'key' } },
}));

/** Like the SDK, tells nobody about a failure and keeps the variants of any good answer. */
let held: string[];
beforeEach(() => {
  // The client and its fake SDK are created once and shared by the tests. The fake reads this
  // variable at each push, so a new array is enough to reset it.
  held = [];
  mockSend.mockReset();
  jest
    .mocked(Experiment.initializeWithAmplitudeAnalytics)
    .mockImplementation((_key, config?: ExperimentConfig) => {
      const fetch = async () => {
        const response = await config!.httpClient!.request('', '', {}, '').catch(() => null);
        if (response?.status === 200) held.push(response.body);
      };
      return { fetch } as never;
    });
  analyticsDeviceId.set('device');
});

const user = (user_id: string) => ({ user_id, user_properties: {} });
const newClient = () => ExperimentationClientFactory({ getUser: async () => user('ann') });

it.each([
  ['is refused', () => Promise.resolve({ status: 500, body: '' })],
  ['gets no answer', () => Promise.reject(new Error('timeout'))],
])('fails when the request %s', async (_, send) => {
  mockSend.mockImplementation(send);

  await expect(newClient().fetch(user('ann'))).rejects.toThrow();
});

it("never lets a slow answer replace the next user's variants", async () => {
  let answerFirst = (_: object) => {};
  mockSend
    .mockReturnValueOnce(
      new Promise((resolve) => {
        answerFirst = resolve;
      }),
    )
    .mockResolvedValueOnce({ status: 200, body: 'of bob' });
  const client = newClient();

  const first = client.fetch(user('ann'));
  // Lets ann's fetch get as far as sending, so that it holds the first request number when bob's
  // begins.
  await new Promise((resolve) => setImmediate(resolve));
  // Both promises settle while ann's request is still open, since her caller ends with bob's
  // fetch.
  await Promise.all([client.fetch(user('bob')), first]);
  // The late answer has status 200, but the wrapper swaps it for one with status 400, which the
  // fake does not keep.
  answerFirst({ status: 200, body: 'of ann' });
  await new Promise((resolve) => setImmediate(resolve));

  expect(held).toEqual(['of bob']);
});

it('waits for the device id, but not for long', async () => {
  jest.useFakeTimers();
  analyticsDeviceId.set(undefined);
  mockSend.mockResolvedValue({ status: 200, body: '' });

  const fetched = newClient().fetch(user('ann'));
  // 1,900 ms is just short of the 2,000 ms limit; the next 100 ms reach it and the request goes
  // out without an id.
  await jest.advanceTimersByTimeAsync(1_900);
  expect(mockSend).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);

  await fetched;
  expect(mockSend).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
