/*
 * Lists line items in the order given, without setting the base apart or adding a total. Lines
 * with a `modelCategory` get an info button, which logs an event if the caller named one and then
 * passes the line to `explainFee`. The rows share a single `feeSheet` from the same hook.
 */
import { TransactionDetailsEvent } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { LineItem } from '@qvo/providers/api/codegen/models';
import { formatDollarAmount } from '@qvo/utils/money';

import { AmountRow } from '../AmountRow';
import { InfoButton } from '../InfoButton';
import { useFeeExplanation } from './useFeeExplanation';

const { stacks } = getTheme().spacing;

interface LineItemRowsProps {
  lineItems: readonly LineItem[];
  /**
   * Applied to the cents before formatting: an amount of 1,250 with a multiplier of 3 is shown as
   * 3,750 cents.
   */
  multiplier: number;
  analyticsEventName?: string;
  testID: string;
}

/** One row per line item; a fee has a button that explains it. */
export function LineItemRows({
  lineItems,
  multiplier,
  analyticsEventName,
  testID,
}: LineItemRowsProps) {
  const { logEvent } = useAnalytics();
  const { explainFee, feeSheet } = useFeeExplanation();

  // Logging and explaining are independent, so without an `analyticsEventName` the press still
  // explains the fee.
  const showInfo = (line: LineItem) => {
    if (analyticsEventName) {
      void logEvent(analyticsEventName, {
        object_name: TransactionDetailsEvent.AMOUNT_BREAKDOWN_FEE,
        fee_type: line.modelCategory?.toLowerCase(),
      });
    }
    // A line without a type has nothing to explain it by, so the press ends here.
    if (line.lineItemType) explainFee(line);
  };

  // Leaves out `feeSheet` too, since no row could open it. The hooks above have already run, as
  // React requires.
  if (lineItems.length === 0) return null;
  // A missing amount counts as 0, because `undefined` times the multiplier would be `NaN`.
  // `feeSheet` sits outside the `Stack`, so it isn't spaced like a row.
  return (
    <>
      <Stack space={stacks.spacing_50}>
        {lineItems.map((line, index) => (
          <AmountRow
            key={index}
            isSubdued
            label={line.displayTitle}
            amount={formatDollarAmount((line.amountCents ?? 0) * multiplier)}
            accessory={
              line.modelCategory ? (
                <InfoButton
                  subject={line.displayTitle}
                  onPress={() => showInfo(line)}
                  testID={`${testID}-info-action-${line.lineItemType}`}
                />
              ) : null
            }
            detail={
              line.subtitle ? (
                <Typography
                  type="body.sm"
                  color="tokens.text.subdued"
                  testID={`${testID}-line-item-subtitle-${line.lineItemType}`}
                >
                  {line.subtitle}
                </Typography>
              ) : null
            }
          />
        ))}
      </Stack>
      {feeSheet}
    </>
  );
}
