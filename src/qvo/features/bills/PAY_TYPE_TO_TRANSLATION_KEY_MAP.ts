import type { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';

/** The key prefix of each pay type's texts in the `oaCard` namespace. */
export const PAY_TYPE_TO_TRANSLATION_KEY_MAP = {
  EARLY_PAY_DDA: 'earlyPayDDA',
  STANDARD_DDA: 'standardDDA',
  VIRTUAL_CARD: 'virtualCard',
} as const satisfies Record<BillStatusOrvaVozezarePayType, string>;
