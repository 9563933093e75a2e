/*
 * Builds a payment's card from a heading with the total, the rows for its line items and optional
 * parts below them: the caller's `children`, a reschedule section and a footer link. Lines with an
 * empty title are named first, and both kinds of rows work from that list. With the pricing flag
 * on, `PricedFeeBreakdown` adds the fee percentages and hands over to `FeeBreakdown`. Otherwise,
 * or for a plain list of costs, `LineItemRows` shows each line as it stands.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';

import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface, type SurfaceProps } from '@qvo/design-system/cards/Surface';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { getOperationSymbol } from '@qvo/features/activity/getOperationSymbol';
import type { ChangedLineItem, LineItem } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useFrontendPricingQ32025 } from '@qvo/providers/api/hooks/useFrontendPricingQ32025';
import { formatDollarAmount } from '@qvo/utils/money';
import { getLineItemDisplayTitle } from '@qvo/utils/payments';

import { LineItemRows } from './breakdown/LineItemRows';
import { RescheduleSection, type RescheduleSectionProps } from './breakdown/RescheduleSection';
import { FeeBreakdown, type FeeBreakdownProps } from './FeeBreakdown';
import { getFeePercentageFromPricingOffer } from './getFeePercentageFromPricingOffer';
import { useFeeNamingContext } from './useFeeNamingContext';
import { usePaymentFees } from './usePaymentFees';

const { stacks } = getTheme().spacing;

/**
 * The inherited props are collected as a group and passed on to `RescheduleSection`. Of these, the
 * card itself reads just `category`, for the symbol in front of the total.
 */
export interface TransactionBreakdownProps extends RescheduleSectionProps {
  displayTitle?: string;
  totalAmountCents?: number;
  lineItems?: readonly LineItem[];
  /**
   * Reaches the priced breakdown only; `LineItemRows` has no use for it.
   */
  changedLineItems?: readonly ChangedLineItem[];
  productType?: ProductConnectionProductType;
  /** Names an untitled base line: 1 gives "1st payment amount". */
  numericPosition?: number;
  numberOfInstallments?: number;
  /** Lists the lines as they are, since none of them is a fee on the first one. */
  isListOfCosts?: boolean;
  /** Multiplies the rows, but not the total, by `numberOfInstallments`. */
  hasInstallments?: boolean;
  showReschedule?: boolean;
  /** Logged when a fee's info button is pressed. */
  analyticsEventName?: string;
  /**
   * Not enough by itself: the footer also needs a non-empty `footerButtonLabel` and an
   * `onFooterButtonPress`. If one of them is absent, the divider is left out along with the link.
   */
  showFooter?: boolean;
  footerButtonLabel?: string;
  onFooterButtonPress?: () => void;
  surfaceVariant?: SurfaceProps['variant'];
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Shown between the rows and the reschedule section. */
  children?: ReactNode;
}

/**
 * A component of its own so that `usePaymentFees` runs just when the priced breakdown is shown.
 * React doesn't allow the hook to be called conditionally in `TransactionBreakdown`.
 */
function PricedFeeBreakdown(props: FeeBreakdownProps) {
  const fees = usePaymentFees();
  // Each household bill has a fee of its own.
  const billFee = props.lineItems?.find(
    ({ lineItemType }) => lineItemType === LineItemLineItemType.PROCESSING_FEE,
  );
  // For other payments this is `false` or `undefined`, and spreading either adds nothing. For a
  // multi-bill payment it holds the percentage from the first processing fee line; without such a
  // line the helper receives `undefined`.
  const ownFee = props.isMultiBill && {
    billPaymentFeePercent: getFeePercentageFromPricingOffer(billFee?.processingFeePercent),
  };
  // Until the fees are ready, `FeeBreakdown` gets no offer and so leaves out the total row, while
  // the separate fees are already listed. `ownFee` must be spread after `fees`, or the general
  // `billPaymentFeePercent` would replace the bill's own.
  return (
    <FeeBreakdown
      {...props}
      pricingOfferData={fees.isFeesReady ? { ...fees, ...ownFee } : undefined}
    />
  );
}

/** The card that shows what a payment is made of and, where allowed, reschedules it. */
export function TransactionBreakdown({
  displayTitle = '',
  totalAmountCents,
  lineItems = [],
  changedLineItems,
  productType,
  numericPosition,
  numberOfInstallments = 1,
  isListOfCosts = false,
  hasInstallments = false,
  showReschedule = false,
  analyticsEventName,
  showFooter = false,
  footerButtonLabel,
  onFooterButtonPress,
  surfaceVariant = 'base',
  style,
  testID = 'transaction-breakdown',
  children,
  ...reschedule
}: TransactionBreakdownProps) {
  const { t } = useTranslation('transactionDetails');
  const { feeNamingContext } = useFeeNamingContext();
  const { showFrontendPricingQ32025 } = useFrontendPricingQ32025();

  // Just an empty string counts as untitled here. A line whose title is missing altogether passes
  // through, and `FeeLineItem` has a fallback for it. Renamed lines are copies, so the caller's
  // objects stay as they were.
  const lines = lineItems.map((line) =>
    line.displayTitle === ''
      ? {
          ...line,
          displayTitle: getLineItemDisplayTitle(line, t, numericPosition, feeNamingContext),
        }
      : line,
  );

  // With `hasInstallments` and 4 installments, a line of 2,500 cents is listed as 10,000 cents,
  // while the heading still shows `totalAmountCents`. Without `hasInstallments` the multiplier is
  // 1, whatever `numberOfInstallments` says.
  return (
    <Surface
      variant={surfaceVariant}
      radius="xxxl"
      padding={stacks.spacing_100}
      gap={stacks.spacing_75}
      style={style}
      testID={testID}
    >
      <Columns space={stacks.spacing_50} alignY="center">
        <Column>
          <Typography type="section.title">{displayTitle}</Typography>
        </Column>
        <Typography type="title.number" testID={`${testID}-total`}>
          {`${getOperationSymbol(reschedule.category)} ${formatDollarAmount(totalAmountCents)}`}
        </Typography>
      </Columns>
      {showFrontendPricingQ32025 && !isListOfCosts ? (
        <PricedFeeBreakdown
          lineItems={lines}
          changedLineItems={changedLineItems}
          isMultiBill={productType === ProductConnectionProductType.MULTI_BILL}
        />
      ) : (
        <LineItemRows
          lineItems={lines}
          multiplier={hasInstallments ? numberOfInstallments : 1}
          analyticsEventName={analyticsEventName}
          testID={testID}
        />
      )}
      {children}
      {showReschedule && (
        <>
          <Divider />
          <RescheduleSection {...reschedule} />
        </>
      )}
      {showFooter && !!footerButtonLabel && onFooterButtonPress && (
        <>
          <Divider />
          <LinkButton
            label={footerButtonLabel}
            subject={displayTitle}
            onPress={onFooterButtonPress}
            testID={`${testID}-footer-button`}
          />
        </>
      )}
    </Surface>
  );
}
