/*
 * Runs a table of outcomes through `confirmChange`, where each row sets how the change fails, what
 * the read-back finds or throws, and how many refreshes must have begun by the time the promise
 * settles.
 */
import { confirmChange } from './confirmChange';
import { OrvaError } from './errors';

const lost = new TypeError('Network request failed');
const refused = new OrvaError({ code: 'G20000', message: 'No.' });

it.each([
  ['an answered change is made', undefined, false, 'made', 1],
  ['a lost response counts if the server has the change', lost, true, 'made', 1],
  ['a lost request fails, and the screens still read again', lost, false, 'failed', 1],
  ['an unknown outcome fails, and the screens still read again', lost, lost, 'failed', 1],
  ['a refusal fails whatever the server holds', refused, true, 'failed', 0],
])('%s', async (_, error, held, outcome, refreshes) => {
  const refresh = jest.fn(async () => {});
  const change = async () => {
    // A refusal is thrown on to the caller: its row has `held` true, yet it expects a failure
    // without a refresh.
    if (error) throw error;
  };
  const hasChange = async () => {
    if (held instanceof Error) throw held;
    return held;
  };
  const confirmed = confirmChange(change, { hasChange, refresh });
  expect(await confirmed.then(() => 'made').catch(() => 'failed')).toBe(outcome);
  expect(refresh).toHaveBeenCalledTimes(refreshes);
});
