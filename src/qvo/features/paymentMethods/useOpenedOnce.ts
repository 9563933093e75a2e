import { useState } from 'react';

/** Whether loading has ended once. What is loaded again later must not take away what is shown. */
export function useOpenedOnce(isLoading: boolean): boolean {
  const [isOpen, setIsOpen] = useState(!isLoading);
  if (!isOpen && !isLoading) setIsOpen(true);
  return isOpen;
}
