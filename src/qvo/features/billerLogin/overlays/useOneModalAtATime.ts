import { useEffect, useState } from 'react';

/** iOS may never show a modal that opens while another one is closing. */
const CLOSING_MS = 150;

/** Follows `wanted`, with a moment of nothing between two different modals. */
export function useOneModalAtATime<Name extends string>(wanted: Name | undefined) {
  const [last, setLast] = useState(wanted);
  const isClosing = last !== undefined && last !== wanted;
  if (last === undefined && wanted) setLast(wanted);

  useEffect(() => {
    if (!isClosing) return undefined;
    const timer = setTimeout(() => setLast(undefined), CLOSING_MS);
    return () => clearTimeout(timer);
  }, [isClosing]);

  return isClosing ? undefined : wanted;
}
