import { useState } from 'react';

/** The value or, while it is missing, the last one there was. Its identity must be stable. */
export function useLastFound<T>(value: T | undefined): T | undefined {
  const [last, setLast] = useState(value);
  if (value !== undefined && value !== last) setLast(value);
  return value ?? last;
}
