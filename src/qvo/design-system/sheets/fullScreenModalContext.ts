import { createContext, useContext } from 'react';

export const FullScreenModalContext = createContext(false);

/** Whether the component stands inside a full-screen modal. */
export const useIsInFullScreenModal = () => useContext(FullScreenModalContext);
