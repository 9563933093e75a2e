/*
 * Holds the fixed list of portals offered to the renter and builds the web search URL for text
 * that isn't an address.
 */
import {
  AppfolioLogoIcon,
  ClickPayLogoIcon,
  KelvoLogoIcon,
  LoftLogoIcon,
  RentCafeLogoIcon,
  type Drawing,
} from '@qvo/assets/icons';

interface RentPortal {
  /**
   * Serves as the React key and as the end of the test ID, as in portal-item-1, so it must be
   * unique.
   */
  id: string;
  /**
   * Shown untranslated and also logged as portal_name, so an edit changes both.
   */
  name: string;
  Logo: Drawing;
  /** The resident login page. */
  url: string;
}

// Replace the example domains before a release.
export const rentPortals: readonly RentPortal[] = [
  {
    id: '1',
    name: 'RentCafe',
    Logo: RentCafeLogoIcon,
    url: 'https://rentcafe.example/residentservices/login',
  },
  { id: '2', name: 'Kelvo', Logo: KelvoLogoIcon, url: 'https://kelvo.example/login' },
  {
    id: '3',
    name: 'Loft Living (ActiveBuilding)',
    Logo: LoftLogoIcon,
    url: 'https://loftliving.example/login/start',
  },
  {
    id: '4',
    name: 'AppFolio',
    Logo: AppfolioLogoIcon,
    url: 'https://appfolio.example/connect/users/sign_in',
  },
  { id: '5', name: 'ClickPay', Logo: ClickPayLogoIcon, url: 'https://clickpay.example/login' },
];

const WEB_SEARCH_PAGE = 'https://search.example/search';

/**
 * Encoding keeps special characters inside the query: "oak & elm" becomes oak%20%26%20elm, where a
 * bare & would start a new parameter.
 */
export const getWebSearchUrl = (words: string) =>
  `${WEB_SEARCH_PAGE}?igu=1&q=${encodeURIComponent(words)}`;
