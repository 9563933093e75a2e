/*
 * Decides when the screens may mount and what hides the wait. Fonts, experimentation and
 * navigation flow combine into one readiness value that mounts or removes the children. The splash
 * screen covers the first load, and a modal with a spinner covers later ones. Navigation is held
 * while the screens are gone and released once they are back.
 */
import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';

import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';
import { useExperimentation } from '@qvo/experimentation';
import { useForcedNavigationFlow } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { holdNavigation, releaseNavigation } from '@qvo/navigation/router';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useSessionManagement } from '@qvo/providers/authentication/useSessionManagement';
import { useIsLeaving } from '@qvo/providers/authentication/utils';
import { splash } from '@qvo/services/splash/splash';
import { useUpdateCheck } from '@qvo/shell/updates/useUpdateCheck';
import { markFirstScreenShown } from '@qvo/stores/useFirstScreenStore';

import { EarlyMonth } from './EarlyMonth';
import { useIsPartnerFrame } from './useIsPartnerFrame';
import { useOrvaFonts } from './useOrvaFonts';

/** The screens get this long to render before they are uncovered. */
const UNCOVER_DELAY_MS = 700;

/** Holds back every screen until the user's flow is known. */
export default function AppLoadingProvider({ children }: { children: ReactNode }) {
  useUpdateCheck();
  useSessionManagement();

  const { isLoaded } = useOrvaFonts();
  const flow = useForcedNavigationFlow();
  const { isInitialized } = useExperimentation();
  // Partner pages have a gate of their own, which has to stay mounted while it signs the user in.
  const isPartnerFrame = useIsPartnerFrame();
  // A partner frame makes up for a missing flow only; fonts and experimentation are still
  // required.
  const isReady = isLoaded && isInitialized && (Boolean(flow) || isPartnerFrame);

  const { user } = useAuthentication();
  const isLeaving = useIsLeaving();

  const [hasLoadedOnce, setHasLoadedOnce] = useState(isReady);
  const [isCovered, setIsCovered] = useState(false);
  // It never returns to false, so the splash screen is dealt with once and later waits use the
  // modal.
  if (isReady && !hasLoadedOnce) setHasLoadedOnce(true);
  // Setting state while rendering makes React render again before it commits, so the cover appears
  // in the same update that removes the screens.
  if (!isReady && hasLoadedOnce && !isCovered) setIsCovered(true);

  useEffect(() => {
    if (!hasLoadedOnce) return;
    setTimeout(() => {
      splash.hide();
      markFirstScreenShown();
    }, UNCOVER_DELAY_MS);
  }, [hasLoadedOnce]);

  useEffect(() => {
    if (!isReady) return undefined;
    // If readiness is lost before the delay ends, say after 600 ms, the cleanup cancels the timer
    // and the cover stays up without a gap.
    const timer = setTimeout(() => setIsCovered(false), UNCOVER_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isReady]);

  // Deep links and flow changes can navigate while no screen is mounted.
  useLayoutEffect(() => {
    // Layout effects run before the passive effects of the same commit, so a navigation started
    // from one of those is already held.
    if (!isReady) holdNavigation();
  }, [isReady]);
  // Effects of children run before those of their parent, so the screens are mounted by the time
  // held navigation is let go.
  useEffect(() => {
    if (isReady) releaseNavigation();
  }, [isReady]);

  return (
    <>
      {!hasLoadedOnce && user && <EarlyMonth />}
      {isReady && children}
      <FullScreenModal
        visible={isCovered || isLeaving}
        testID="app-loading-modal"
        presentationStyle="overFullScreen"
        animationType="fade"
        screenFocusAgnostic
      >
        <Box sizing="fluid" alignX="center" alignY="center" background="tokens.background.dark">
          <LoadingSpinner size="sm" color="light" />
        </Box>
      </FullScreenModal>
    </>
  );
}
