/*
 * Sends users flagged as coming from the bills listing straight to the phone sign-in; the others
 * get the carousel.
 */
import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';
import { useBillsListingUser } from '@qvo/stores/BillsListingUserProvider';

import { WelcomeCarouselScreen } from './WelcomeCarouselScreen';

export function WelcomeScreen() {
  const { isBillsListingUser } = useBillsListingUser();
  return isBillsListingUser ? <Redirect href={Screens.AUTH_PHONE} /> : <WelcomeCarouselScreen />;
}
