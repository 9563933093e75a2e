/*
 * Turns a payment's line items into rows: the base amount first, then an optional total with a
 * details button, the separate fees and last the lines that a change would add. `summarizeFees`
 * does the sorting and adding up, so the component decides just which of its results to show and
 * how. The total row needs both `showTotalFees` and `pricingOfferData`, whereas the fee rows
 * appear without either.
 */
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { ChangedLineItem, LineItem } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { formatDollarAmount } from '@qvo/utils/money';

import { AmountRow } from './AmountRow';
import { FeeDetailsModal } from './breakdown/FeeDetailsModal';
import { FeeLineItem } from './breakdown/FeeLineItem';
import { summarizeFees, type PricingOfferData } from './breakdown/feeRules';
import { useFeeNamingContext } from './useFeeNamingContext';

const { stacks } = getTheme().spacing;

export interface FeeBreakdownProps {
  lineItems?: readonly LineItem[];
  /** What another date or card would change. */
  changedLineItems?: readonly ChangedLineItem[];
  showTotalFees?: boolean;
  /** Without it there is no total row. */
  pricingOfferData?: PricingOfferData;
  styleBaseAsSubdued?: boolean;
  /** Without it the fee rows have no info button. */
  onFeeInfoPress?: (lineItem: LineItem) => void;
  /**
   * Labels the total as the bill payment fee, with its percentage, and drops the processing fee
   * from the rows below.
   */
  isMultiBill?: boolean;
}

/** A payment's base amount, its total fees and each fee. */
export function FeeBreakdown({
  lineItems = [],
  changedLineItems = [],
  showTotalFees = true,
  pricingOfferData,
  styleBaseAsSubdued,
  onFeeInfoPress,
  isMultiBill = false,
}: FeeBreakdownProps) {
  const { t } = useTranslation('feeBreakdown');
  const { feeNamingContext: context } = useFeeNamingContext();
  // An empty list renders nothing, not even lines that `changedLineItems` would add. The return
  // has to stay below the hooks, because React needs the same hooks to run on each render.
  if (lineItems.length === 0) return null;

  // `isPeriodicFeeRemoved` strikes out the periodic fee alone, while `periodicChange` is handed to
  // each fee row; `FeeLineItem` ignores it on rows that aren't struck through.
  const summary = summarizeFees(lineItems, changedLineItems);
  const billPaymentFeePercent = pricingOfferData?.billPaymentFeePercent;
  // For a household bill the total row already is the processing fee.
  const isListed = ({ lineItemType }: LineItem) =>
    !isMultiBill || lineItemType !== LineItemLineItemType.PROCESSING_FEE;

  return (
    <Stack space={stacks.spacing_50}>
      <FeeLineItem lineItem={summary.base} styleBaseAsSubdued={styleBaseAsSubdued} />
      {showTotalFees && pricingOfferData && (
        <AmountRow
          label={
            isMultiBill ? t('billPaymentFee', { context, billPaymentFeePercent }) : t('totalFees')
          }
          accessory={
            <FeeDetailsModal
              lineItems={lineItems}
              pricingOfferData={pricingOfferData}
              isMultiBill={isMultiBill}
            />
          }
          amount={formatDollarAmount(summary.totalFeesCents)}
        />
      )}
      {summary.fees.filter(isListed).map((fee, index) => (
        <FeeLineItem
          key={index}
          lineItem={fee}
          strikethroughInterest={
            summary.isPeriodicFeeRemoved && fee.lineItemType === LineItemLineItemType.PERIODIC_FEE
          }
          changedLineItem={summary.periodicChange}
          onInfoPress={onFeeInfoPress && (() => onFeeInfoPress(fee))}
        />
      ))}
      {summary.added.map(({ projected }, index) => (
        <FeeLineItem key={index} lineItem={projected} />
      ))}
    </Stack>
  );
}
