import { withTimeLimit } from '@qvo/utils/withTimeLimit';

const LIMIT_MS = 5_000;

/** Waits for a refresh, but never lets a stalled one keep the user on the page. */
export const waitBriefly = (refresh: Promise<unknown>) =>
  withTimeLimit(refresh, LIMIT_MS).catch(() => undefined);
