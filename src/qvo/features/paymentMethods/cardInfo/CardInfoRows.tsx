/*
 * Lays out what is known about one wallet card in two groups: number and type on a surface, then
 * processing fee, billing address and, where several funding instruments are enabled, priority.
 * The card comes in from the caller, while the fees and the feature switch are read through hooks.
 * The values are worked out before the markup, and each has a form for missing data, so the rows
 * can render while the fees are still loading.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import {
  CreditCardIcon,
  HashtagIcon,
  OutlineBankNotesIcon,
  OutlineMapPinIcon,
  QueueListIcon,
  type Drawing,
} from '@qvo/assets/icons';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useMultipleFundingInstruments } from '@qvo/experimentation/eligibility/fundingInstruments';
import { usePaymentFees } from '@qvo/features/fees/usePaymentFees';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';
import { roundHalfUp } from '@qvo/utils/money';

import { CardBadgePill } from '../CardBadgePill';
import { getCardBrandDisplayText } from '../formatBrand';
import { getCardBadge } from '../getCardBadge';
import { PaymentMethodIcon } from '../PaymentMethodIcon';
import { CardAddress } from '../screen/CardAddress';

/**
 * Read once when the module loads and shared by the row helper and the screen part below.
 */
const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * Both slots are optional: a short value goes in `children`, beside the label, and something
 * taller such as an address goes in `details`.
 */
interface CardInfoRowProps {
  Icon: Drawing;
  label: string;
  /** On the right. */
  children?: ReactNode;
  /** Under the label. */
  details?: ReactNode;
}

/**
 * The box around the icon has a fixed height and centers it, which keeps the icon level with the
 * label line even when `details` makes the row taller.
 */
const CardInfoRow = ({ Icon, label, children, details }: CardInfoRowProps) => (
  <Columns space={stacks.spacing_50} paddingY={stacks.spacing_100}>
    <Box height={spacing.spacing_150} alignY="center">
      <Icon width={20} height={20} color={colors.tokens['icon.primary']} />
    </Box>
    <Column gap={stacks.spacing_25}>
      <Columns space={stacks.spacing_50} alignX="between" alignY="center">
        <Typography type="header.sm">{label}</Typography>
        {children}
      </Columns>
      {details}
    </Column>
  </Columns>
);

export function CardInfoRows({ card }: { card: WalletCard }) {
  const { t } = useTranslation('multiCards');
  const { t: badgeText } = useTranslation('cardSelection');
  // Until the fees are ready the sum below is `false`, which the fee row shows as a dash. The row
  // compares with `false` itself, because a fee of 0 is a real result that must show as a
  // percentage. With 2.5 for each payment and 3 for credit, a credit card shows 5.5%. A card whose
  // type is missing is charged the debit percentage.
  const fees = usePaymentFees();
  // Priority has a meaning when a wallet can hold several instruments, so the whole row, with its
  // divider, depends on this switch.
  const { isMultipleFundingInstrumentsEnabled } = useMultipleFundingInstruments();

  // A credit card costs its surcharge on top of what every payment costs.
  const feePercent =
    fees.isFeesReady &&
    fees.billPaymentFeePercent +
      (card.cardType === CardCardType.credit
        ? fees.creditCardFeePercent
        : fees.debitCardFeePercent);
  // May come out empty; the type row filters out empty parts before joining, so no stray space is
  // left when the brand or the card type is missing.
  const brandName = getCardBrandDisplayText(card.brandDisplayText, card.brand);
  // A rank without a badge label is still shown in the priority row, as the text for no priority.
  const badge = getCardBadge(card.paymentRank, badgeText);

  // The card number is wrapped in the session replay mask; a missing `cardMask` leaves just the
  // asterisks.
  return (
    <Stack space={stacks.spacing_150}>
      <Surface variant="subdued" radius="lg" paddingX={stacks.spacing_100}>
        <CardInfoRow Icon={HashtagIcon} label={t('cardInfo.cardNumber')}>
          <SessionReplayMaskAll>
            <Typography
              type="number"
              color="tokens.text.subdued"
            >{`**** **** **** ${card.cardMask ?? ''}`}</Typography>
          </SessionReplayMaskAll>
        </CardInfoRow>
        <Divider />
        <CardInfoRow Icon={CreditCardIcon} label={t('cardInfo.type')}>
          <Columns space={stacks.spacing_50} alignY="center">
            <PaymentMethodIcon variant="card" brand={card.brand} />
            <Typography color="tokens.text.subdued">
              {[brandName, card.cardType].filter(Boolean).join(' ')}
            </Typography>
          </Columns>
        </CardInfoRow>
      </Surface>
      <Stack space={stacks.spacing_75}>
        <Typography type="section.title">{t('cardInfo.other')}</Typography>
        <Box>
          <Divider />
          <CardInfoRow Icon={OutlineBankNotesIcon} label={t('cardInfo.processingFee')}>
            <Typography type="number" color="tokens.text.subdued">
              {feePercent === false ? '—' : `${roundHalfUp(feePercent, 2)}%`}
            </Typography>
          </CardInfoRow>
          <Divider />
          <CardInfoRow
            Icon={OutlineMapPinIcon}
            label={t('billingAddress')}
            details={<CardAddress address={card.address} />}
          />
          <Divider />
          {isMultipleFundingInstrumentsEnabled && (
            <>
              <CardInfoRow Icon={QueueListIcon} label={t('cardInfo.priority')}>
                {badge.badgeLabel ? (
                  <CardBadgePill {...badge} />
                ) : (
                  <Typography color="tokens.text.subdued">{t('cardInfo.priorityNone')}</Typography>
                )}
              </CardInfoRow>
              <Divider />
            </>
          )}
        </Box>
      </Stack>
    </Stack>
  );
}
