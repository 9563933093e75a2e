/*
 * Draws the setting card that names what pays a bill, in one of two layouts. A card on its own
 * sits in the header row, while any funds move the details into two rows below it, one for the
 * card and one for the balance. With neither, nothing is rendered. Both layouts share their icon,
 * press action and base test ids.
 */
import { useTranslation } from 'react-i18next';

import { OutlineCreditCardIcon } from '@qvo/assets/icons';
import { Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { SettingCard, SettingValue } from '@qvo/features/billConnect/SettingCard';
import { PaymentMethodIcon } from '@qvo/features/paymentMethods/PaymentMethodIcon';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';
import { formatDollarAmount } from '@qvo/utils/money';

const { stacks } = getTheme().spacing;

interface Props {
  card?: WalletCard;
  /**
   * In cents; zero or less counts as having no funds.
   */
  fundsCents: number;
  onPress: () => void;
  testID: string;
}

/** The card, and the Orva Funds if there are any, that will pay a bill. */
export function PaymentMethodCard({ card, fundsCents, onPress, testID }: Props) {
  const { t } = useTranslation('multiBill', { keyPrefix: 'phase1.reviewPaymentPlan' });
  const { t: tMethods } = useTranslation('paymentMethods');

  const hasFunds = fundsCents > 0;
  if (!card && !hasFunds) return null;

  // Anything other than debit, a missing type included, is worded as a credit card.
  const type = card?.cardType === CardCardType.debit ? 'DEBIT_CARD' : 'CREDIT_CARD';
  // Stays empty without a card or mask. The mask goes in as `paymentMethodId`, which is the name
  // of the text's placeholder and not an id here.
  const cardText =
    card?.cardMask && tMethods(`paymentMethod_${type}`, { paymentMethodId: card.cardMask });
  const cardIcon = <PaymentMethodIcon variant="card" brand={card?.brand} />;
  const common = {
    Icon: OutlineCreditCardIcon,
    onPress,
    testID,
    tileTestID: `${testID}-content`,
    noteTestID: `${testID}-footer`,
  };

  // A card is present in this branch, since the return above already dealt with having neither.
  // Only its brand and mask may be missing.
  if (!hasFunds) {
    return (
      <SettingCard
        {...common}
        label={t('paymentMethod')}
        value={
          <Columns space={stacks.spacing_50} alignY="center">
            {card?.brand ? cardIcon : null}
            <SettingValue isLink>{cardText}</SettingValue>
          </Columns>
        }
        note={t('paymentMethodFooter')}
        rowTestID={`${testID}-row`}
      />
    );
  }
  return (
    <SettingCard
      {...common}
      label={t('paymentMethods')}
      value={<SettingValue isLink />}
      note={t('paymentMethodsFooter')}
      rowTestID={`${testID}-header`}
    >
      <Columns space={stacks.spacing_50} alignY="center" testID={`${testID}-card-row`}>
        {cardIcon}
        <Typography>{cardText}</Typography>
      </Columns>
      <Columns space={stacks.spacing_50} alignY="center" testID={`${testID}-orva-funds-row`}>
        <PaymentMethodIcon variant="orvaFunds" />
        <Typography>
          {t('orvaFundsBalance', { amount: formatDollarAmount(fundsCents, { showCents: false }) })}
        </Typography>
      </Columns>
    </SettingCard>
  );
}
