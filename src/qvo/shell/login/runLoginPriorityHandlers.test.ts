/*
 * Runs one list of handlers that covers failing checks, failing actions and both kinds of ending.
 */
import { runLoginPriorityHandlers, type LoginPriorityHandler } from './runLoginPriorityHandlers';

const fail = () => {
  throw new Error('broken');
};

it('goes on after a failure, up to a terminal handler that acts', async () => {
  const done: string[] = [];
  // By default an entry applies, records its name and lets the run go on; each case overrides just
  // what it is about.
  const entry = (
    name: string,
    handler: Partial<LoginPriorityHandler['handler']>,
  ): LoginPriorityHandler => ({
    key: 'COLUMN_MIGRATION',
    handler: {
      shouldHandle: () => true,
      execute: async () => void done.push(name),
      isTerminal: false,
      ...handler,
    },
  });
  // The terminal entry that does not apply is passed over, while "last" ends the run even though
  // its action throws, so "too late" is never reached.
  await runLoginPriorityHandlers([
    entry('test fails', { shouldHandle: fail }),
    entry('does not apply', { shouldHandle: async () => false, isTerminal: true }),
    entry('action fails', { execute: async () => fail() }),
    entry('applies', {}),
    entry('last', { execute: async () => fail(), isTerminal: true }),
    entry('too late', {}),
  ]);
  expect(done).toEqual(['applies']);
});
