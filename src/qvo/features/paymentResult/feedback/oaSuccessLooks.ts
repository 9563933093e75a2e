/*
 * Describes what the success content shows for each pay type: a picture, a translation group and a
 * list of icons with text keys. The content finds an entry by namespace and then pay type, so a
 * new design needs only an entry here and its translations.
 */
import {
  ArrowPathIcon,
  CalendarSolidIcon,
  ClockOutlineIcon,
  LightBulbIcon,
  ReceiptRefundIcon,
  SpotMoneybagImage,
  SpotOrvaCardImage,
} from '@qvo/assets/icons';
import type { Drawing } from '@qvo/assets/icons/drawing';
import type { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';

interface Look {
  /**
   * Prefix of the look's translation keys: `virtualCard` leads to `virtualCard.title`,
   * `virtualCard.tip` and so on.
   */
  group: string;
  Graphic: Drawing;
  /**
   * Shown in this order. The text key doubles as the React key, so it must be unique within a
   * look.
   */
  lines: readonly (readonly [Drawing, string])[];
}

const virtualCard: Look = {
  group: 'virtualCard',
  Graphic: SpotOrvaCardImage,
  lines: [
    [ClockOutlineIcon, 'timer'],
    [ReceiptRefundIcon, 'firstPaymentMessage'],
    [ArrowPathIcon, 'tip'],
  ],
};
/**
 * `secondPaymentMessage` is matched by name in the content, which drops the line when there is no
 * second date. Renaming it here alone would end that.
 */
const bankAccount: Look = {
  group: 'standardDDA',
  Graphic: SpotMoneybagImage,
  lines: [
    [CalendarSolidIcon, 'secondPaymentMessage'],
    [LightBulbIcon, 'tip'],
  ],
};

export type OASuccessNamespace = 'oaPaymentSuccess' | 'ccOaPaymentSuccess';

/** For a pay type without an entry there is nothing to tell, so its modal must not open. */
export const oaSuccessLooks: Record<
  OASuccessNamespace,
  Partial<Record<BillStatusOrvaVozezarePayType, Look>>
> = {
  oaPaymentSuccess: { VIRTUAL_CARD: virtualCard, STANDARD_DDA: bankAccount },
  ccOaPaymentSuccess: { VIRTUAL_CARD: virtualCard },
};
