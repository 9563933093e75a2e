import { createContext, useContext } from 'react';

/** Height of the tab bar in px, without the inset below it. The tab layout provides it. */
export const TabBarHeightContext = createContext(0);

export const useTabBarHeight = () => useContext(TabBarHeightContext);
