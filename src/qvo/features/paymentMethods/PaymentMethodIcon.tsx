/*
 * Picks the icon for a payment method: the variant is checked first, so `brand` has no effect for
 * funds, and a missing or unlisted brand gets the generic card icon, which is narrower than the
 * brand logos.
 */
import { AmexIcon, CreditCardIcon, MastercardLogo, PigIcon, VisaIcon } from '@qvo/assets/icons';
import { CardBrand } from '@qvo/providers/api/codegen/schemas/cardBrand';

export type PaymentMethodVariant = 'card' | 'orvaFunds';

interface Props {
  variant: PaymentMethodVariant;
  brand?: string;
}

export function PaymentMethodIcon({ variant, brand }: Props) {
  if (variant === 'orvaFunds') return <PigIcon width={24} height={24} />;
  switch (brand) {
    case CardBrand.VISA:
      return <VisaIcon width={32} height={24} />;
    case CardBrand.MASTERCARD:
      return <MastercardLogo width={32} height={24} />;
    case CardBrand.AMERICAN_EXPRESS:
      return <AmexIcon width={32} height={24} />;
    default:
      return <CreditCardIcon width={24} height={24} />;
  }
}
