import { PaymentMethodLineItem } from '@qvo/features/paymentMethods/PaymentMethodLineItem';
import { useGetCards } from '@qvo/providers/api/codegen/wallet/wallet';

/** The card that pays the bills, as the value of a setting. */
export function DefaultCardLine({ onPress }: { onPress: () => void }) {
  const card = useGetCards().data?.default;
  return (
    <PaymentMethodLineItem
      variant="card"
      theme="brand"
      origin="bills"
      cardType={card?.cardType}
      lastFourDigits={card?.cardMask}
      brand={card?.brand}
      inline
      showChangeButton={false}
      showChangeChevron
      onPress={onPress}
    />
  );
}
