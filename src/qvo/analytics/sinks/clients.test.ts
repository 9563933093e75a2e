/*
 * Tests the two client hooks and the plugin queue against automocked vendor services. The
 * Amplitude test drives fake timers through the device id checks and then replays app state
 * changes by hand. The Singular test calls the callback that the hook gave to the service, as an
 * incoming link would. The plugin queue and the current link handler live in module variables, so
 * they outlast a single component or test.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { createAmplitudeClient } from '@qvo/services/amplitude/amplitude';
import type { AmplitudePlugin } from '@qvo/services/amplitude/contract';
import { singular } from '@qvo/services/singular/singular';

import { singularReady } from '../singularReady';
import { useAmplitudeClient } from './useAmplitudeClient';
import { UseAmplitudePluginsConfiguration } from './UseAmplitudePluginsConfiguration';
import { useSingularClient } from './useSingularClient';

jest.mock('@qvo/services/amplitude/amplitude');
jest.mock('@qvo/services/singular/singular');

describe('the analytics client', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it('starts once, and tells of a device id that comes late at the next return to the app', async () => {
    // Without a return value getDeviceId yields undefined, so the checks use up all their delays.
    const client = { start: jest.fn().mockResolvedValue(undefined), getDeviceId: jest.fn() };
    jest.mocked(createAmplitudeClient).mockReturnValue(client as never);
    const listen = jest.spyOn(AppState, 'addEventListener');
    const handler = jest.fn();
    const { rerender } = renderHook(() => useAmplitudeClient([handler]));
    rerender({});

    // The delays of 100, 100, 200, 300, 400 and 500 add up to 1600, so one millisecond earlier
    // nothing may run. The async variant also lets promises settle, which is needed because each
    // delay is set only after the one before it resolves.
    await act(() => jest.advanceTimersByTimeAsync(1599));
    expect(handler).not.toHaveBeenCalled();
    await act(() => jest.advanceTimersByTimeAsync(1));
    expect(handler).toHaveBeenCalledTimes(1);

    client.getDeviceId.mockReturnValue('device');
    // The hook subscribes again after a render, so the latest listener is the live one.
    const returnToApp = () => listen.mock.calls.at(-1)?.[1]('active');
    returnToApp();
    // The first return found the id, so neither this one nor the render after it may run the
    // handler again.
    returnToApp();
    rerender({});

    expect(handler).toHaveBeenCalledTimes(2);
    expect(client.start).toHaveBeenCalledTimes(1);
  });

  it('gets the plugins that waited for it, then each new one at once', () => {
    const [a, b, c] = ['a', 'b', 'c'].map((name) => ({ name }) as AmplitudePlugin);
    const add = jest.fn();

    UseAmplitudePluginsConfiguration.addPlugin(a!);
    UseAmplitudePluginsConfiguration.addPlugin(b!);
    UseAmplitudePluginsConfiguration.setAddPlugin(add);
    UseAmplitudePluginsConfiguration.addPlugin(c!);

    expect(add.mock.calls.flat()).toEqual([b, a, c]);
  });
});

it('starts the attribution service once and brings its links to the component that is mounted', async () => {
  const link = { deeplink: { path: 'pay-now' } } as never;
  const [first, ignored, second] = [jest.fn(), jest.fn(), jest.fn()];

  const { result, unmount } = renderHook(() => useSingularClient());
  result.current.setDeeplinkHandler(first);
  result.current.setDeeplinkHandler(ignored);
  // The service keeps this one callback for good; it looks up the current handler at each link,
  // which is how the second component gets its link without another start.
  const deliver = jest.mocked(singular.start).mock.calls[0]![0];
  deliver(link);
  unmount();
  renderHook(() => useSingularClient()).result.current.setDeeplinkHandler(second);
  deliver(link);

  await singularReady;
  expect([first, ignored, second].map((handler) => handler.mock.calls.length)).toEqual([1, 0, 1]);
  expect(singular.start).toHaveBeenCalledTimes(1);
});
