/*
 * Draws a payment in one of two forms: a compact list row with a signed amount, or the header of a
 * details screen with a status pill. The title and labels come from the payment's `displayItems`,
 * except that a move-in membership replaces the title and the icon with its own. `Amount` works
 * out the sign and the colour, and serves the compact form only.
 */
import { useTranslation } from 'react-i18next';

import { TransactionPill } from '@qvo/design-system/cards/TransactionPill';
import { TransactionPillContentType } from '@qvo/design-system/cards/useTransactionPillContentTemplate';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import { Typography } from '@qvo/design-system/theme/Typography';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { formatDollarAmount } from '@qvo/utils/money';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';

import { getCategoryIconConfig, IconsMap } from './getCategoryIconConfig';
import { getOperationSymbol } from './getOperationSymbol';
import { ActivityRow, DetailLine } from './rows/ActivityRow';

/**
 * The payment's fields are props themselves, not one object, and the component collects them again
 * with a rest pattern. A new option added here must be destructured by name, or it ends up inside
 * `payment`.
 */
interface Props extends PaymentStatusFull {
  /** A list row with the amount; otherwise the header of a details screen, with the status. */
  compact?: boolean;
  /**
   * Has an effect only in the details form, where it switches the pill from the payment's status
   * to the service issue.
   */
  serviceIssueText?: string;
  ordinalLabelColor?: ColorPath;
}

/** A payment of the rent products, in the words that the server gives it. */
export function TransactionListItem({
  compact = true,
  serviceIssueText,
  ordinalLabelColor = 'tokens.text.subdued',
  ...payment
}: Props) {
  const { t } = useTranslation('transactionDetails');
  const { productConnection } = useProductConnection();
  // With the flag off, a move-in connection is drawn like other payments. The flag hook has to
  // stay first in the `&&`, since behind the category test it would be called in some renders and
  // not in others.
  const isMoveIn =
    useFeatureFlag(AmplitudeFeatureFlag.MoveInV2) &&
    productConnection?.categoryType === ProductConnectionCategoryType.MOVE_IN;

  const { billPayTitle, ordinalLabel, activityExtraLineItem } = payment.displayItems ?? {};
  const Icon = isMoveIn ? IconsMap.MOVE_IN : getCategoryIconConfig(payment.category).icon;
  const { SERVICE_ISSUE, PAYMENT_STATUS } = TransactionPillContentType;

  return (
    <ActivityRow
      icon={<Icon />}
      withDivider={compact}
      trailing={
        compact ? (
          <Amount {...payment} />
        ) : (
          <TransactionPill
            contentType={serviceIssueText ? SERVICE_ISSUE : PAYMENT_STATUS}
            serviceIssueText={serviceIssueText}
            paymentStatus={payment.status}
          />
        )
      }
    >
      <Typography type={compact ? 'label' : 'section.title'}>
        {isMoveIn ? t('moveInTitle') : billPayTitle}
      </Typography>
      {ordinalLabel ? (
        <Typography type="body.md" color={ordinalLabelColor}>
          {ordinalLabel}
        </Typography>
      ) : null}
      {compact && <DetailLine>{activityExtraLineItem}</DetailLine>}
    </ActivityRow>
  );
}

/**
 * A completed credit of 2,500 cents reads `+ $25` in the success colour, and a credit in another
 * status is subdued. Other categories pass no colour and keep the default of `Typography`.
 */
function Amount(payment: PaymentStatusFull) {
  const { category, status } = payment;
  const creditColor =
    status === PaymentStatusFullStatus.COMPLETE ? 'tokens.text.success' : 'tokens.text.subdued';
  return (
    <Typography
      type="number"
      align="right"
      color={category === PaymentStatusFullCategory.CREDIT ? creditColor : undefined}
    >
      {getOperationSymbol(category)}{' '}
      {formatDollarAmount(getCurrentAmount(payment), { showCents: false })}
    </Typography>
  );
}
