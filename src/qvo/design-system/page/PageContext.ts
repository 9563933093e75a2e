import { createContext, useContext } from 'react';

import { INITIAL_FOOTER_HEIGHT } from '@qvo/design-system/page/constants';

interface PageContextValue {
  footerHeight: number;
  setFooterHeight: (height: number) => void;
  hasToolbar: boolean;
  /** The footer rides on the keyboard. */
  footerIsSticky: boolean;
  removeScrollView: boolean;
  onRefresh?: () => void;
  refreshing?: boolean;
}

/** State shared by a page's content and footer; outside a page, each acts as on an empty one. */
export const PageContext = createContext<PageContextValue>({
  footerHeight: INITIAL_FOOTER_HEIGHT,
  setFooterHeight: () => {},
  hasToolbar: false,
  footerIsSticky: false,
  removeScrollView: false,
  refreshing: false,
});

export const usePageContext = () => useContext(PageContext);
