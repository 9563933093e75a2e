import { callEndpoint } from '@qvo/providers/api/codegen/request';
import type { DataOf } from '@qvo/providers/api/codegen/endpoints';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import { OrvaError } from '@qvo/providers/api/errors';

const { O80001, O80002, O80003, O80004, O80005 } = ResponseErrorCode;

const LIMIT_MS = 5 * 60_000;

/** These failures explain themselves to the user. */
const EXPLAINED_CODES: readonly string[] = [O80001, O80002, O80003, O80004, O80005];

/** Nobody can leave the waiting screen, so a request that hangs has to end. */
async function withTimeLimit<T>(send: (signal: AbortSignal) => Promise<T>): Promise<T> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), LIMIT_MS);
  try {
    return await send(controller.signal);
  } catch (error) {
    throw controller.signal.aborted ? new TypeError('Network request timed out') : error;
  } finally {
    clearTimeout(timer);
  }
}

// Sent past the cache of mutations, which would keep the social security number for minutes.

export const evaluateOffer = (offerId: string, data: DataOf<'evaluateOffer'>) =>
  withTimeLimit((signal) =>
    callEndpoint('evaluateOffer', { pathParams: { offerId }, data, signal }),
  );

export const verifySsn = (offerId: string, ssn: string) =>
  withTimeLimit((signal) =>
    callEndpoint('verifySsn', { pathParams: { offerId }, data: { ssn }, signal }),
  );

/** What the service tells the user about a failure, if it does. */
export const getExplanation = (error: unknown): string | undefined =>
  error instanceof OrvaError && EXPLAINED_CODES.includes(error.code) ? error.message : undefined;
