/*
 * Presses both store badges for each variant and checks the logged event and the opened link.
 * Analytics and the link opener are mocked, so nothing is sent or opened. The page name prefixes
 * the test IDs and the event names, whereas the variant changes only the links.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { AppStoreLinks, AppStoreLinksVariant } from '@qvo/design-system/cards/AppStoreLinks';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

jest.mock('@qvo/analytics/AnalyticsProvider', () => ({ useAnalytics: jest.fn() }));
jest.mock('@qvo/services/linkOpener/linkOpener', () => ({ openLink: jest.fn() }));

// The first row passes no variant and expects the general listings.
it.each([
  [undefined, OrvaLink.APP_STORE, OrvaLink.GOOGLE_PLAY_STORE],
  [AppStoreLinksVariant.MOVE_IN, OrvaLink.APP_STORE_MOVE_IN, OrvaLink.GOOGLE_PLAY_STORE_MOVE_IN],
  [AppStoreLinksVariant.BILLS, OrvaLink.APP_STORE_BILLS, OrvaLink.GOOGLE_PLAY_STORE_BILLS],
])('the badges of variant %s open its listings', (variant, appStore, playStore) => {
  const logEvent = jest.fn();
  // The cast lets the mock supply only `logEvent` instead of the hook's full result.
  jest.mocked(useAnalytics).mockReturnValue({ logEvent } as never);
  render(<AppStoreLinks pageName="congrats" variant={variant} />);

  fireEvent.press(screen.getByTestId('congrats-app-store-icon-pressable'));
  expect(logEvent).toHaveBeenLastCalledWith('congrats_app_store_clicked');
  // Looks at the latest call only, because `openLink` is one mock shared by all rows and both
  // badges.
  expect(openLink).toHaveBeenLastCalledWith(appStore);

  fireEvent.press(screen.getByTestId('congrats-play-store-icon-pressable'));
  expect(logEvent).toHaveBeenLastCalledWith('congrats_play_store_clicked');
  expect(openLink).toHaveBeenLastCalledWith(playStore);
});
