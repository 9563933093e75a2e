import { createContext, useCallback, useContext, useMemo, useState, type ReactNode } from 'react';

interface BillSetup {
  activeBills: number;
  providerName?: string;
  planName?: string;
}

interface BillSetupContextValue extends BillSetup {
  /** Merges field by field. A field can be changed but never cleared. */
  setValue: (update: Partial<BillSetup>) => void;
}

const BillSetupContext = createContext<BillSetupContextValue | undefined>(undefined);

/** What the analytics events of the bill-connect flow report. It lives as long as that stack. */
export function BillSetupProvider({ children }: { children: ReactNode }) {
  const [setup, setSetup] = useState<BillSetup>({ activeBills: 0 });
  const setValue = useCallback(
    (update: Partial<BillSetup>) =>
      setSetup((current) => ({
        activeBills: update.activeBills ?? current.activeBills,
        providerName: update.providerName ?? current.providerName,
        planName: update.planName ?? current.planName,
      })),
    [],
  );
  const value = useMemo(() => ({ ...setup, setValue }), [setup, setValue]);

  return <BillSetupContext value={value}>{children}</BillSetupContext>;
}

export function useBillSetupContext() {
  const value = useContext(BillSetupContext);
  if (!value) throw new Error('useBillSetupContext must be used within a BillSetupProvider');
  return value;
}
