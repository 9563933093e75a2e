/*
 * Builds the edit form's zod schema from shared field definitions and a check across the whole
 * address.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { addressFields, checkAddress } from '../addressRules';

export function useEditCardSchema() {
  const { t } = useTranslation('updateBillingAddress');
  // Rebuilt when `t` changes, so the messages follow the language.
  return useMemo(() => {
    const messages = { missing: t('missingFieldError'), invalidZip: t('invalidZipFieldError') };
    return z
      .object(addressFields)
      .superRefine((values, context) => checkAddress(values, context, messages));
  }, [t]);
}
