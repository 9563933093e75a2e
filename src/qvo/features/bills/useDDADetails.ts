import { useGetDdaDetails } from '@qvo/providers/api/codegen/bills/bills';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { extendResult } from '@qvo/providers/api/extendResult';

const { EARLY_PAY_DDA, STANDARD_DDA } = BillStatusOrvaVozezarePayType;
const PAID_BY_BANK_ACCOUNT: readonly (string | undefined)[] = [EARLY_PAY_DDA, STANDARD_DDA];

interface Options {
  billTransactionId?: string;
  isOrvaVozezare: boolean;
  /** Household bills have an account before there is a transaction. */
  isMultiBill?: boolean;
  payType?: string;
}

/** The bank account that the service makes for paying one bill in its biller's portal. */
export function useDDADetails({
  billTransactionId = '',
  isOrvaVozezare,
  isMultiBill = false,
  payType,
}: Options) {
  const enabled =
    isOrvaVozezare &&
    (isMultiBill || billTransactionId !== '') &&
    PAID_BY_BANK_ACCOUNT.includes(payType);
  const query = useGetDdaDetails({ billTransactionId }, { query: { enabled } });
  const { status, ddaDetails } = query.data ?? {};
  return extendResult(query, { status, ddaDetails });
}
