/*
 * Wraps the app in `AuthenticationProvider` and hands it one handler for each feature that must
 * react when the user changes. The hooks run above that provider, so they cannot read the context
 * it provides.
 */
import type { ReactNode } from 'react';

import { deleteAgreementFilesOnSignOut } from '@qvo/features/agreements/agreementFiles';
import { useBraze } from '@qvo/features/messaging/useBraze';
import { useIterable } from '@qvo/features/messaging/useIterable';
import { useSprig } from '@qvo/features/messaging/useSprig';
import { useConsentManagement } from '@qvo/analytics/useConsentManagement';
import { AuthenticationProvider } from '@qvo/providers/authentication/AuthenticationProvider';
import { clearCookies } from '@qvo/services/webPages/webPages';
import { onSignOut } from '@qvo/utils/onSignOut';

/**
 * Must also clear the cookies at a start without a user, not just at a sign-out: the test for this
 * provider expects it, as a sign-out may have been interrupted.
 */
const clearCookiesOnSignOut = onSignOut(clearCookies);

/** Connects the features that follow a change of user to the provider, which cannot import them. */
export function AppAuthenticationProvider({ children }: { children?: ReactNode }) {
  const featureHandlers = {
    iterable: useIterable().onUserChanged,
    braze: useBraze().onUserChanged,
    agreementFiles: deleteAgreementFilesOnSignOut,
    webLogins: clearCookiesOnSignOut,
    consent: useConsentManagement().onUserChanged,
    surveys: useSprig().onUserChanged,
  };
  return (
    <AuthenticationProvider featureHandlers={featureHandlers}>{children}</AuthenticationProvider>
  );
}
