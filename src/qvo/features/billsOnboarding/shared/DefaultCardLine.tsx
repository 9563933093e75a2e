/*
 * Shows a wallet card as an inline payment line for bills, with the change button and chevron
 * switched off so that it only informs.
 */
import { PaymentMethodLineItem } from '@qvo/features/paymentMethods/PaymentMethodLineItem';
import type { WalletCard } from '@qvo/providers/api/codegen/models';

interface Props {
  /**
   * May be undefined, for instance without a default card; the line item then gets undefined
   * details instead of the row throwing.
   */
  card: WalletCard | undefined;
  theme: 'primary' | 'brand';
}

export const DefaultCardLine = ({ card, theme }: Props) => (
  <PaymentMethodLineItem
    variant="card"
    cardType={card?.cardType}
    lastFourDigits={card?.cardMask}
    brand={card?.brand}
    theme={theme}
    origin="bills"
    inline
    showChangeButton={false}
    showChangeChevron={false}
  />
);
