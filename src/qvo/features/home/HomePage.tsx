/*
 * Picks the page to show from a single useHomePage result, which is handed down so the chosen page
 * works on the same state. The suspension splash takes precedence and is the only branch that
 * waits here for loading to end.
 */
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { IVSuspensionSplashPage } from '@qvo/features/verification/IVSuspensionSplashPage';

import { AccountStatusPage } from './page/AccountStatusPage';
import { NormalPage } from './page/NormalPage';
import { useHomePage } from './state/useHomePage';

export function HomePage() {
  const home = useHomePage();
  const { isIVSuspensionSplash, cta, closeCta } = home.accountStatus;

  if (isIVSuspensionSplash) {
    if (home.isLoading) return <FullScreenLoadingSpinner testID="loading-indicator" />;
    return <IVSuspensionSplashPage onVerifyIncome={() => cta?.()} onClose={() => closeCta?.()} />;
  }
  return home.shouldShowAccountStatus ? (
    <AccountStatusPage home={home} />
  ) : (
    <NormalPage home={home} />
  );
}
