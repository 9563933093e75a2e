import { createContext, useContext, useMemo, type ReactNode } from 'react';

import type { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';

interface BillStatusContextValue {
  /** Absent for a bill that the user does not pay in a portal. */
  payType?: BillStatusOrvaVozezarePayType;
  billTransactionId?: string;
}

const BillStatusContext = createContext<BillStatusContextValue | undefined>(undefined);

/** Provides a bill's payment type to its cards. */
export function BillStatusProvider({
  payType,
  billTransactionId,
  children,
}: BillStatusContextValue & { children: ReactNode }) {
  const value = useMemo(() => ({ payType, billTransactionId }), [payType, billTransactionId]);
  return <BillStatusContext.Provider value={value}>{children}</BillStatusContext.Provider>;
}

export function useBillStatusContext(): BillStatusContextValue {
  const value = useContext(BillStatusContext);
  if (!value) throw new Error('useBillStatusContext must be used within a BillStatusProvider');
  return value;
}
