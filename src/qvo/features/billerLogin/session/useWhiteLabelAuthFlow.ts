import { useEffect, useRef, useState } from 'react';

import type { DataOf } from '@qvo/providers/api/codegen/endpoints';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import {
  describeResponse,
  getAutomaticRequest,
  rememberResponse,
  type FieldMap,
  type StoredSession,
} from './authSession';
import { useSubmitBillerAuth } from './useSubmitBillerAuth';

const REQUEST_DELAY_MS = 5_000;

interface Options {
  billerAccountPublicId: string | undefined;
  isFocused?: boolean;
}

/** Opens a biller login, polls it while the server works, and submits what the user enters. */
export function useWhiteLabelAuthFlow({ billerAccountPublicId, isFocused = true }: Options) {
  const { submitBillerAuth, isSubmitting, isError, data: authResponse } = useSubmitBillerAuth();
  const [isPaused, setPauseAuthFlow] = useState(false);
  const stored = useRef<StoredSession>({});
  const fieldMap = useRef<FieldMap>(undefined);

  const send = useSingleFlight((data: DataOf<'submitBillerAuth'>) =>
    submitBillerAuth({ billerAccountPublicId, data }),
  );
  const sendStep = () => {
    const { sessionId, authState } = stored.current;
    void send({ sessionId, authState, fieldMap: fieldMap.current });
  };

  useEffect(() => {
    if (authResponse) stored.current = rememberResponse(stored.current, authResponse);
  }, [authResponse]);

  // Every render restarts the delay, so nothing on the login screen may render on a timer.
  useEffect(() => {
    const isIdle = isFocused && !isSubmitting && !isPaused && !isError;
    const request = getAutomaticRequest(stored.current, authResponse);
    if (!isIdle || !billerAccountPublicId || !request) return undefined;
    const timer = setTimeout(request === 'open' ? () => void send({}) : sendStep, REQUEST_DELAY_MS);
    return () => clearTimeout(timer);
  });

  const submitForm = (values: FieldMap) => {
    fieldMap.current = values;
    sendStep();
  };

  return {
    ...describeResponse(authResponse),
    authResponse,
    isSubmitting,
    isError,
    submitForm,
    setPauseAuthFlow,
  };
}
