import { useState } from 'react';

/** Returns the value as it was when `isHeld` turned true, for as long as it stays true. */
export function useHeldValue<T>(value: T, isHeld: boolean): T {
  const [held, setHeld] = useState<{ value: T }>();
  if (isHeld && !held) setHeld({ value });
  if (!isHeld && held) setHeld(undefined);
  return isHeld && held ? held.value : value;
}
