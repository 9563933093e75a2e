import { useState } from 'react';

/** Follows the stored value, so a refetch with the same value doesn't undo the user's toggle. */
export function usePifAutopayChoice(stored: boolean | undefined) {
  const [isOn, setIsOn] = useState(stored ?? true);
  const [lastStored, setLastStored] = useState(stored);
  if (stored !== lastStored) {
    setLastStored(stored);
    if (stored !== undefined) setIsOn(stored);
  }
  return [isOn, setIsOn] as const;
}
