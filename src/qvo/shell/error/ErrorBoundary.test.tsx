/*
 * Checks the page that replaces a broken screen, first through the catcher around a component that
 * throws, then directly with changing errors. Logging and the browser are mocked, so the tests
 * look at the calls that reach them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { openPage } from '@qvo/services/browser/browser';
import { logToDatadog } from '@qvo/services/monitoringLog/monitoringLog';

import { ErrorBoundary, RenderErrorCatcher } from './ErrorBoundary';

jest.mock('@qvo/services/monitoringLog/monitoringLog', () => ({ logToDatadog: jest.fn() }));
jest.mock('@qvo/services/browser/browser', () => ({ openPage: jest.fn() }));

const error = new Error('no such bill');

function BrokenScreen(): never {
  throw error;
}

beforeEach(() => {
  process.env.CI = '';
  jest.mocked(logToDatadog).mockClear();
  // React reports a caught render error on the console too, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation();
});

it('shows the way to support in place of a broken screen, without any provider', () => {
  render(
    <RenderErrorCatcher>
      <BrokenScreen />
    </RenderErrorCatcher>,
  );
  expect(screen.getByText(/Please close and reopen the Orva app/)).toBeTruthy();
  fireEvent.press(screen.getByText('Contact Support'));
  expect(openPage).toHaveBeenCalledWith(expect.stringContaining('/contact'), expect.anything());
});

it('logs each error once', () => {
  render(<ErrorBoundary error={error} />);
  // The same error object leaves the effect's dependency unchanged, so this render logs nothing.
  // Changing to undefined does, as the text "undefined".
  screen.rerender(<ErrorBoundary error={error} />);
  screen.rerender(<ErrorBoundary error={undefined} />);
  expect(jest.mocked(logToDatadog).mock.calls).toEqual([
    ['error', '[ErrorBoundary] no such bill', undefined, error],
    ['error', '[ErrorBoundary] undefined', undefined, undefined],
  ]);
});
