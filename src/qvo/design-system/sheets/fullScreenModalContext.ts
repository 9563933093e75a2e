import { createContext, useContext } from 'react';

interface FullScreenModalContextValue {
  /** Handles the modal's Back presses until the returned function is called. */
  takeBack: (handleBack: () => void) => () => void;
}

export const FullScreenModalContext = createContext<FullScreenModalContextValue | undefined>(
  undefined,
);

/** Whether the component is rendered inside a full-screen modal. */
export const useIsInFullScreenModal = () => useContext(FullScreenModalContext) !== undefined;
