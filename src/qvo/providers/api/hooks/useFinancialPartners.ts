/*
 * Takes the customer's lender code from the account, looks up a translation key for it and returns
 * the translated name. A code without a key is shown as it is, and a missing one as an empty
 * string.
 */
import { useTranslation } from 'react-i18next';

import { CustomerFinancialPartner } from '../codegen/schemas/customerFinancialPartner';
import { useAccount } from './useAccount';

const NAME_KEYS: Record<string, string | undefined> = {
  [CustomerFinancialPartner.COLUMN]: 'columnBankName',
  [CustomerFinancialPartner.LEAD_BANK]: 'leadBankName',
  [CustomerFinancialPartner.BLUE_RIDGE_BANK]: 'blueRidgeBankName',
};

/** The bank that lends to the customer. */
export function useFinancialPartners() {
  const { t } = useTranslation('financialPartners');
  const { customer, isLoading } = useAccount();
  const bankName = customer?.financialPartner;
  const nameKey = bankName && NAME_KEYS[bankName];

  return { bankName, displayBankName: nameKey ? t(nameKey) : (bankName ?? ''), isLoading };
}
