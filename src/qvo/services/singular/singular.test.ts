/*
 * Runs the native service against a mocked SDK and config to check the queue and the default
 * arguments.
 */
import { Singular } from 'singular-react-native';

import { singular } from './singular.native';

jest.mock('@qvo/config/buildConfig', () => ({
  buildConfig: { SINGULAR: { apiKey: 'key', secret: 'secret' } },
}));
jest.mock('singular-react-native', () => ({
  Singular: { init: jest.fn(), setCustomUserId: jest.fn(), eventWithArgs: jest.fn() },
  SingularConfig: class {
    withSingularLink = () => this;
  },
}));

it('holds back what comes before the start, and gives arguments where there are none', () => {
  // Waits in the module's queue, so it must come before `start`, which both sends it and ends the
  // queueing for the rest of the module's life.
  singular.setCustomUserId('user-1');
  expect(Singular.setCustomUserId).not.toHaveBeenCalled();

  singular.start(jest.fn());
  singular.eventWithArgs('phone_verified', undefined);

  expect(Singular.setCustomUserId).toHaveBeenCalledWith('user-1');
  expect(Singular.eventWithArgs).toHaveBeenCalledWith('phone_verified', {});
});
