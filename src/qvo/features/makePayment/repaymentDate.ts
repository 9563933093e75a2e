import { useEffect } from 'react';

import { DateTime, getISOFormatDateString } from '@qvo/utils/dates';
import { getLogger } from '@qvo/utils/logger';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

const logger = getLogger('repaymentDate');

/** Hands the picked date over to the payment. Without one, drops what another visit has left. */
export const storeRepaymentDate = (date: string | undefined) =>
  date ? persistentStorage.setItem(PersistKey.REPAYMENT_DATE, date) : forgetRepaymentDate();

/** The second-payment date picked for this visit, read at the press. A past date counts as none. */
export async function readRepaymentDate(): Promise<string | undefined> {
  const date = await persistentStorage.getItem(PersistKey.REPAYMENT_DATE);
  return date && date >= getISOFormatDateString(DateTime.now()) ? date : undefined;
}

export async function forgetRepaymentDate() {
  try {
    await persistentStorage.removeItem(PersistKey.REPAYMENT_DATE);
  } catch (error) {
    logger.warn(`Could not remove the repayment date: ${error}`);
  }
}

let openScreens = 0;

/** Drops the date when the visit ends, so that it never goes out with another month or bill. */
export function useForgetRepaymentDateOnLeave() {
  useEffect(() => {
    openScreens += 1;
    return () => {
      openScreens -= 1;
      // A redirect mounts the next make-payment screen in the same commit, so the user is still paying.
      void Promise.resolve().then(() => (openScreens === 0 ? forgetRepaymentDate() : undefined));
    };
  }, []);
}
