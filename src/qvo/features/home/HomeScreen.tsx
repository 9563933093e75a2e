/*
 * Routes the home tab in a fixed order: a message looking for its home comes first, then the
 * redirect for bills customers, then the page itself or a spinner. Entering the right product
 * clears the message request, so that a later render falls through to the other checks.
 */
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { HomePage } from './HomePage';
import { HomeOfMessage } from './HomeOfMessage';
import { useHomeParam } from './state/useHomeParam';

/** The home tab. Someone who splits household bills starts from the bills tab instead. */
export function Index() {
  const { isBillsCustomer, isLoading } = useMultiBillAccount();
  const isKnown = useIsReadyOnce(!isLoading);
  const messageRequest = useHomeParam('findHome');

  if (messageRequest.isSet) return <HomeOfMessage onEntered={messageRequest.clear} />;
  if (isBillsCustomer) return <Redirect href={Screens.BILLS} />;
  return isKnown ? <HomePage /> : <FullScreenLoadingSpinner testID="loading-indicator" />;
}
