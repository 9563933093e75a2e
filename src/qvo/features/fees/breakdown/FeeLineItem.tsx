/*
 * Lays out one line item, be it the base amount or a fee, as an `AmountRow` with a title, an
 * amount and possibly an info button. `FeeBreakdown` uses it for the base, for each listed fee and
 * for lines that a change would add, and varies it through the optional props.
 */
import { useTranslation } from 'react-i18next';

import { Typography } from '@qvo/design-system/theme/Typography';
import type { ChangedLineItem, LineItem } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { formatDollarAmount } from '@qvo/utils/money';

import { AmountRow } from '../AmountRow';
import { InfoButton } from '../InfoButton';

/**
 * Translation keys for lines without a title. Types that aren't listed show their raw
 * `lineItemType`.
 */
const FALLBACK_TITLE_KEYS: Partial<Record<LineItemLineItemType, string>> = {
  [LineItemLineItemType.PROPERTY_PASSTHROUGH_FEE]: 'propertyPassthroughFee',
  [LineItemLineItemType.PERIODIC_FEE]: 'interestRate',
};

interface FeeLineItemProps {
  lineItem?: LineItem;
  strikethroughInterest?: boolean;
  /**
   * Just its presence matters, and that for a struck-through amount only: a zero amount then
   * follows the old one.
   */
  changedLineItem?: ChangedLineItem;
  styleBaseAsSubdued?: boolean;
  /**
   * The button also needs a `modelCategory` on the line.
   */
  onInfoPress?: () => void;
}

export function FeeLineItem({
  lineItem,
  strikethroughInterest = false,
  changedLineItem,
  styleBaseAsSubdued = false,
  onInfoPress,
}: FeeLineItemProps) {
  const { t } = useTranslation('feeBreakdown');
  if (!lineItem) return null;

  const { lineItemType, displayTitle, modelCategory } = lineItem;
  const fallbackKey = lineItemType && FALLBACK_TITLE_KEYS[lineItemType];
  // `??` replaces `null` and `undefined` but keeps an empty title; `TransactionBreakdown` fills
  // those in beforehand.
  const title = displayTitle ?? (fallbackKey ? t(fallbackKey) : lineItemType);
  const amount = formatDollarAmount(lineItem.amountCents);

  return (
    <AmountRow
      label={title}
      isSubdued={styleBaseAsSubdued || lineItemType !== LineItemLineItemType.BASE}
      accessory={
        onInfoPress && modelCategory ? (
          <InfoButton
            subject={title}
            onPress={onInfoPress}
            testID={`fee-line-item-info-${lineItemType}`}
          />
        ) : null
      }
      amount={
        strikethroughInterest ? (
          <>
            <Typography type="number" color="tokens.text.subdued" lineThrough>
              {amount}
            </Typography>
            {changedLineItem && `\u00a0${formatDollarAmount(0)}`}
          </>
        ) : (
          amount
        )
      }
    />
  );
}
