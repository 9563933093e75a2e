import { useState } from 'react';

/** Starts from the stored choice and follows it, but only when the choice itself changes there. */
export function usePifAutopayChoice(stored: boolean | undefined) {
  const [isOn, setIsOn] = useState(stored ?? true);
  const [lastStored, setLastStored] = useState(stored);
  if (stored !== lastStored) {
    setLastStored(stored);
    if (stored !== undefined) setIsOn(stored);
  }
  return [isOn, setIsOn] as const;
}
