import { createContext, useContext } from 'react';

interface FullScreenModalContextValue {
  /** Takes the modal's back action until the returned function is called. */
  takeBack: (handleBack: () => void) => () => void;
}

export const FullScreenModalContext = createContext<FullScreenModalContextValue | undefined>(
  undefined,
);

/** Whether the component stands inside a full-screen modal. */
export const useIsInFullScreenModal = () => useContext(FullScreenModalContext) !== undefined;
