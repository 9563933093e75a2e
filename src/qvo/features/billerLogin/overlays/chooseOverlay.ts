import { BillerAuthSessionAuthStatus } from '@qvo/providers/api/codegen/schemas/billerAuthSessionAuthStatus';
import { BillerAuthSessionErrorDetails } from '@qvo/providers/api/codegen/schemas/billerAuthSessionErrorDetails';

import { InvalidModalType } from '../session/authSession';

/** How far the user is with leaving while the login waits. */
export type ExitPhase = 'none' | 'asking' | 'leaving';

export interface LoginState {
  isConnecting: boolean;
  isError: boolean;
  terminalStatus: BillerAuthSessionAuthStatus | null;
  errorDetails?: string;
  /** A rejection that the user has not closed yet. */
  rejection: InvalidModalType | null;
  isReauth: boolean;
  exit: ExitPhase;
}

export interface Overlay {
  modal?: 'loading' | 'error' | 'reconnected';
  sheet?: InvalidModalType | 'exit';
}

export const hasMultipleAccounts = (errorDetails: string | undefined) =>
  errorDetails === BillerAuthSessionErrorDetails.MULTIPLE_ACCOUNTS_NOT_SUPPORTED;

/** What covers the login form, if anything. The first rule that applies wins. */
export function chooseOverlay(state: LoginState): Overlay {
  const { SUCCEEDED, FAILED } = BillerAuthSessionAuthStatus;

  if (state.exit === 'leaving') return {};
  if (state.isError || state.terminalStatus === FAILED || hasMultipleAccounts(state.errorDetails)) {
    return { modal: 'error' };
  }
  if (state.isReauth && state.terminalStatus === SUCCEEDED) return { modal: 'reconnected' };
  if (state.exit === 'asking') return { sheet: 'exit' };
  if (state.isConnecting) return { modal: 'loading' };
  return state.rejection ? { sheet: state.rejection } : {};
}
