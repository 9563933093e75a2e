import { useState } from 'react';

/** The date of the second payment, as picked on the page. `onSave` gets it with "Save". */
export function useRepaymentDate(onSave: (date: string | undefined) => void) {
  const [saved, setSaved] = useState<string>();
  const [picked, setPicked] = useState<string | null>(null);
  const shown = picked ?? saved;
  return {
    saved,
    /** What the page shows, saved or not. */
    shown,
    pick: setPicked,
    save: () => {
      setSaved(shown);
      onSave(shown);
    },
  };
}

export type RepaymentDate = ReturnType<typeof useRepaymentDate>;
