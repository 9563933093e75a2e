import { callEndpoint } from '@qvo/providers/api/codegen/request';
import type { DataOf } from '@qvo/providers/api/codegen/endpoints';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import { OrvaError } from '@qvo/providers/api/errors';

const { O80001, O80002, O80003, O80004, O80005 } = ResponseErrorCode;

/** The server's message for these codes is meant for the user. */
const EXPLAINED_CODES: readonly string[] = [O80001, O80002, O80003, O80004, O80005];

// These bypass the mutation cache, which would keep the Social Security number for minutes.

export const evaluateOffer = (offerId: string, data: DataOf<'evaluateOffer'>) =>
  callEndpoint('evaluateOffer', { pathParams: { offerId }, data });

export const verifySsn = (offerId: string, ssn: string) =>
  callEndpoint('verifySsn', { pathParams: { offerId }, data: { ssn } });

/** The server's message, if the user should see it. */
export const getExplanation = (error: unknown): string | undefined =>
  error instanceof OrvaError && EXPLAINED_CODES.includes(error.code) ? error.message : undefined;
