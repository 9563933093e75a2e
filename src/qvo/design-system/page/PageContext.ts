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

/** What a page's content and footer tell each other; alone, each acts as on an empty page. */
export const PageContext = createContext<PageContextValue>({
  footerHeight: INITIAL_FOOTER_HEIGHT,
  setFooterHeight: () => {},
  hasToolbar: false,
  footerIsSticky: false,
  removeScrollView: false,
  refreshing: false,
});

export const usePageContext = () => useContext(PageContext);
