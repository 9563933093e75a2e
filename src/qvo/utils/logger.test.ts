/*
 * Checks both outputs of the logger: the mocked monitoring log when `CI` is empty, and the console
 * when it is set. Each test sets `CI` itself before it logs.
 */
import { logToDatadog } from '@qvo/services/monitoringLog/monitoringLog';

import { getLogger } from './logger';

jest.mock('@qvo/services/monitoringLog/monitoringLog', () => ({ logToDatadog: jest.fn() }));

/**
 * An unset variable is restored as '', because assigning undefined to `process.env` would store
 * the truthy text "undefined".
 */
const originalCi = process.env.CI;
afterEach(() => {
  process.env.CI = originalCi ?? '';
  jest.restoreAllMocks();
});

it('hands lines to the monitoring log, named and without debug lines', () => {
  process.env.CI = '';
  const error = new Error('boom');
  getLogger('Orva API').debug('not kept');
  getLogger('Orva API').info('sent', { path: '/a' }, error);
  getLogger('').warn('no name');

  expect(jest.mocked(logToDatadog).mock.calls).toEqual([
    ['info', '[Orva API] sent', { path: '/a' }, error],
    ['warn', 'no name', undefined, undefined],
  ]);
});

it('writes to the console in automated runs, without empty arguments', () => {
  process.env.CI = 'true';
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const error = new Error('boom');
  getLogger('A').warn('failed', undefined, error);

  expect(warn.mock.calls).toEqual([['[A] failed', error]]);
  // Names this test's own line, so calls recorded by the first test don't matter.
  expect(logToDatadog).not.toHaveBeenCalledWith('warn', '[A] failed', undefined, error);
});
