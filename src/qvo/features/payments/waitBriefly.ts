import { withTimeLimit } from '@qvo/utils/withTimeLimit';

const LIMIT_MS = 5_000;

/** Gives the follow-up of a payment a few seconds before the user moves on. The work keeps running. */
export async function waitBriefly(work: Promise<unknown>): Promise<void> {
  await withTimeLimit(work, LIMIT_MS).catch(() => {});
}
