import { useTranslation } from 'react-i18next';

import type { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';

/** "Debit 4242", or only the digits for a card of unknown type. */
export function useCardLabel() {
  const { t } = useTranslation('cardSelection');
  return (cardType?: CardCardType, lastFourDigits?: string) =>
    [cardType && t(`cardType.${cardType}`, ''), lastFourDigits].filter(Boolean).join(' ');
}
