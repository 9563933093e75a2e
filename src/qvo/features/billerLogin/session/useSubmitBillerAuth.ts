import { useEffect } from 'react';

import { useSubmitBillerAuth as useSubmitBillerAuthRequest } from '@qvo/providers/api/codegen/billers/billers';
import type { DataOf } from '@qvo/providers/api/codegen/endpoints';
import type { BillerAuthSession } from '@qvo/providers/api/codegen/models';
import { BillerAuthSessionAuthState } from '@qvo/providers/api/codegen/schemas/billerAuthSessionAuthState';
import { BillerAuthSessionAuthStatus as Status } from '@qvo/providers/api/codegen/schemas/billerAuthSessionAuthStatus';

const isAuthComplete = ({ authState }: BillerAuthSession) =>
  authState === BillerAuthSessionAuthState.TERMINAL;

const isAuthFailed = (response: BillerAuthSession) =>
  isAuthComplete(response) && response.authStatus === Status.FAILED;

const getRequiredFields = ({ currentFields }: BillerAuthSession) =>
  Array.isArray(currentFields) ? [...(currentFields as unknown[])] : [];

export function parseAuthResponse(response: BillerAuthSession) {
  const { authState, authStatus, sessionId, failedMetaData } = response;
  const isComplete = isAuthComplete(response);
  const isFailed = isAuthFailed(response);
  const isInvalid = authStatus === Status.INVALID;
  return {
    isComplete,
    isSuccessful: isComplete && authStatus === Status.SUCCEEDED,
    isFailed,
    isInvalid,
    requiresInput: !isComplete && authStatus === Status.IN_PROGRESS,
    nextFields: getRequiredFields(response),
    currentStep: authState,
    sessionId,
    errorMessage: isFailed || isInvalid ? failedMetaData : undefined,
  };
}

interface Submission {
  billerAccountPublicId: string | undefined;
  data: DataOf<'submitBillerAuth'>;
  onError?: (error?: unknown) => void;
  onStepComplete?: (result: ReturnType<typeof parseAuthResponse>) => void;
  onAuthComplete?: (response: BillerAuthSession) => void;
  onAuthFailed?: (response: BillerAuthSession, errorMessage: unknown) => void;
}

/** Sends one step of a biller login. */
export function useSubmitBillerAuth({ errorModal }: { errorModal?: () => void } = {}) {
  // The mutation's variables hold the password and the code, so they must not outlive the screen.
  const { mutateAsync, reset, isPending, isError, data } = useSubmitBillerAuthRequest({
    mutation: { gcTime: 0 },
  });
  useEffect(() => reset, [reset]);

  const submitBillerAuth = async ({
    billerAccountPublicId,
    data: body,
    ...callbacks
  }: Submission) => {
    const onError = callbacks.onError ?? (() => errorModal?.());
    if (!billerAccountPublicId) return onError();

    let response: BillerAuthSession;
    try {
      response = await mutateAsync({ pathParams: { billerAccountPublicId }, data: body });
    } catch (error) {
      return onError(error);
    }
    const result = parseAuthResponse(response ?? {});
    if (result.isSuccessful) callbacks.onAuthComplete?.(response);
    else if (result.isFailed) callbacks.onAuthFailed?.(response, result.errorMessage);
    else if (result.isInvalid || result.requiresInput) callbacks.onStepComplete?.(result);
  };

  return {
    submitBillerAuth,
    isSubmitting: isPending,
    isError,
    data,
    parseAuthResponse,
    isAuthComplete,
    isAuthFailed,
    getRequiredFields,
  };
}
