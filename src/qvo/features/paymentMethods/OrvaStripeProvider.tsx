import type { ReactNode } from 'react';

import { cardProcessor } from '@qvo/services/cardProcessor/cardProcessor';

/** Lets the screens below take cards. */
export const OrvaStripeProvider = ({ children }: { children?: ReactNode }) => (
  <cardProcessor.Provider>{children}</cardProcessor.Provider>
);
