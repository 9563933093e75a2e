import { createContext, useContext } from 'react';

import type { PhoneConfirmation } from '@qvo/services/identity/contract';

export interface AuthenticatedUser {
  /** The identity's id, which is also the customer's id in request paths. */
  id: string;
  phone: string | null;
  isNewUser: boolean;
  creationTime?: Date;
}

export interface PhoneAuthAttempt {
  confirmation: PhoneConfirmation;
  phone: string;
  /** Who was signed in when the code was sent. */
  formerUserId?: string;
}

export interface Authentication {
  /** The signed-in user; an anonymous identity does not count. */
  user: AuthenticatedUser | null;
  initializing: boolean;
  isLoggingOut: boolean;
  /** Whether all user-change handlers have finished. */
  isAuthHandlerChainSettled: boolean;
  phoneAuthAttempt?: PhoneAuthAttempt;
  isResendDisabled: boolean;
  isRecaptchaComplete: boolean;
  startPhoneAuth: (phone: string) => Promise<void>;
  resendPhoneAuthOtp: () => Promise<void>;
  confirmPhoneAuthOtp: (code: string) => Promise<AuthenticatedUser | null>;
  completeAuth: () => void;
}

export const AuthenticationContext = createContext<Partial<Authentication>>({});

/** Outside the provider every field is absent. */
export function useAuthentication(): Partial<Authentication> {
  return useContext(AuthenticationContext);
}
