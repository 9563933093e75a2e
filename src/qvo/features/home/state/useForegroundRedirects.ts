/*
 * Listens for the app becoming active while home is focused, refetches the account and then may
 * leave home for one of two agreement screens. The migration tag is checked first and wins, and
 * missing agreements come second, limited by a stored mark of when they were last shown. Gaining
 * focus alone only subscribes, so moving between screens inside the app triggers no redirect.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import {
  hasBeenShownWithinThreshold,
  markMissingAgreementsShown,
} from '@qvo/features/agreements/missingAgreementsMark';
import { useGetMissingAgreements } from '@qvo/features/agreements/useGetMissingAgreements';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { AccountTagName } from '@qvo/providers/api/codegen/schemas/accountTagName';
import { accountHasTag, useAccount } from '@qvo/providers/api/hooks/useAccount';

/** When the app returns to the foreground on home, opens any agreements that need accepting. */
export function useForegroundRedirects() {
  const { refetch: refetchAccount } = useAccount();
  const isFlagOn = useFeatureFlag(LaunchDarklyFeatureFlag.ShowMissingAgreementsScreen);
  const { pendingAgreements, isReady, accountIsActive } = useGetMissingAgreements({
    enabled: isFlagOn,
  });

  const isPending = isFlagOn && accountIsActive && isReady && pendingAgreements.length > 0;
  // A ref lets the listener read the latest value without being a dependency of the focus
  // callback, so a change does not tear down and renew the subscription.
  const hasMissingAgreements = useRef(false);
  useEffect(() => {
    hasMissingAgreements.current = isPending;
  }, [isPending]);

  useFocusEffect(
    useCallback(() => {
      // Belongs to one focus period. The handler awaits twice, and after each wait it checks this
      // again, so that it does not navigate once the user has left home.
      let isFocused = true;

      const handleAppStateChange = async (state: AppStateStatus) => {
        if (state !== 'active') return;
        // Read now: the return also refetches the agreements, which are not ready meanwhile.
        const wasMissing = hasMissingAgreements.current;
        // Joins the refetch that the return itself may have started.
        const { data } = await refetchAccount({ cancelRefetch: false });
        if (!isFocused) return;
        if (accountHasTag(data?.tags, AccountTagName.LEAD_TO_COLUMN_MIGRATION_CANDIDATE)) {
          // This replaces home in the history, so going back does not return to it, whereas the
          // agreement update below is navigated to normally.
          router.replace(Screens.MIGRATION_AGREEMENT);
        } else if (
          wasMissing &&
          !(await hasBeenShownWithinThreshold().catch(() => false)) &&
          isFocused
        ) {
          // The mark is set without waiting and a failed write is ignored. A failed read of the
          // mark counts as not shown, so storage trouble leads to showing the screen again and not
          // to skipping it.
          markMissingAgreementsShown().catch(() => {});
          router.navigate(Screens.AGREEMENT_UPDATE);
        }
      };

      const subscription = AppState.addEventListener(
        'change',
        (state) => void handleAppStateChange(state),
      );
      return () => {
        isFocused = false;
        subscription.remove();
      };
    }, [refetchAccount]),
  );
}
