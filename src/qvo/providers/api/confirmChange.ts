import { withTimeLimit } from '@qvo/utils/withTimeLimit';

import { isResponseLost } from './hooks/usePaymentLock';

const READ_BACK_LIMIT_MS = 5_000;

/** For a request that failed: was only its response lost, and does the server have the change? */
export const wasDoneAnyway = async (
  error: unknown,
  hasChange: () => Promise<boolean | undefined>,
): Promise<boolean> =>
  isResponseLost(error) &&
  Boolean(await withTimeLimit(hasChange(), READ_BACK_LIMIT_MS).catch(() => false));

interface Confirmation {
  /** Asks the server, not the cache. */
  hasChange: () => Promise<boolean | undefined>;
  /** Refetches what shows the change. */
  refresh: () => Promise<unknown>;
}

/**
 * Makes a change that is safe to repeat. If only the response was lost, it counts as made when the
 * server has it; when even that is unknown, it rejects, and what is shown is still refreshed.
 */
export async function confirmChange(
  change: () => Promise<unknown>,
  { hasChange, refresh }: Confirmation,
): Promise<void> {
  try {
    await change();
  } catch (error) {
    if (!(await wasDoneAnyway(error, hasChange))) {
      if (isResponseLost(error)) void refresh();
      throw error;
    }
  }
  await refresh();
}
