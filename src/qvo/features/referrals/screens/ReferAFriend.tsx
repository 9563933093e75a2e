import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { useReferrals } from '../useReferrals';
import { ReferAFriendPage } from './ReferAFriendPage';
import { ReferralsWelcomePage } from './ReferralsWelcomePage';

/** The welcome page until both agreements are accepted, then the share page. */
export function ReferAFriend() {
  const { isFetching, isReferralsEnabled, ...agreements } = useReferrals();
  // The terms are not requested until this account has loaded.
  const { isLoading } = useMultiBillAccount();
  // Only the first load: a page that remounted at each refetch would start the next one.
  const hasLoaded = useIsReadyOnce(!isLoading && !isFetching);

  if (!hasLoaded) return <FullScreenLoadingSpinner testID="referrals-loading-spinner" />;
  if (!isReferralsEnabled) return <Redirect href={Screens.HOME} />;
  return agreements.hasAcceptedReferralsAgreement && agreements.hasAcceptedRaffleAgreement ? (
    <ReferAFriendPage />
  ) : (
    <ReferralsWelcomePage />
  );
}
