/*
 * Shows the card that will be charged under a title, with an optional way to change it, and adds a
 * warning when a move-in product is paired with a card that isn't debit.
 */
import { useTranslation } from 'react-i18next';
import { Analytics } from '@varno/analytics';

import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { PaymentMethodLineItem } from '@qvo/features/paymentMethods/PaymentMethodLineItem';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';

const { stacks } = getTheme().spacing;

interface PaymentMethodProps {
  card: WalletCard;
  /**
   * Passed straight to the line item as its press handler; leaving it out passes undefined.
   */
  onPressChangeCard?: () => void;
}

export function PaymentMethod({ card, onPressChangeCard }: PaymentMethodProps) {
  const { t } = useTranslation('makePayment');
  // The warning depends on the product as well as the card: a credit card shows it for move-in and
  // not for other categories. A missing card type also shows it, since the test is "not debit". It
  // is text only and blocks nothing here.
  const isMoveIn = useProduct().categoryType === ProductConnectionCategoryType.MOVE_IN;
  return (
    <Stack space={stacks.spacing_50}>
      <Typography type="label">{t('paymentMethods.title')}</Typography>
      <PaymentMethodLineItem
        variant="card"
        brand={card.brand}
        cardType={card.cardType}
        lastFourDigits={card.cardMask}
        analyticsEventName={Analytics.Events.MAKE_PAYMENT_CLICKED}
        onPress={onPressChangeCard}
      />
      {isMoveIn && card.cardType !== CardCardType.debit && (
        <Typography type="body.md" color="tokens.text.critical">
          {t('error.cardType')}
        </Typography>
      )}
    </Stack>
  );
}
