/*
 * Lays out a cost breakdown: a heading, the total with its line items, an optional address card
 * and a footer with two actions. Texts, amounts and handlers come in through props, and no amount
 * is computed or checked here, so the caller must pass a total that fits its line items. The two
 * actions have separate flags, and a caller that wants to block both at once has to set both.
 */
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { BillConnectSelectedAddressContainer } from '@qvo/design-system/cards/BillConnectSelectedAddressContainer';
import { BillerConnectionAddress } from '@qvo/design-system/cards/BillerConnectionAddress';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { BillerConnection, LineItem } from '@qvo/providers/api/codegen/models';
import { TransactionBreakdown } from '@qvo/features/fees/TransactionBreakdown';

const { stacks } = getTheme().spacing;

interface MoveInPaymentBreakdownPageProps {
  /**
   * Without a connection the address card is left out and the rest of the page stays the same.
   */
  billerConnection?: BillerConnection;
  heading: string;
  body: string;
  totalLabel: string;
  /**
   * Passed on as given, so a caller that wants to hide an item must filter it out first.
   */
  lineItems: readonly LineItem[];
  /**
   * In cents: 202000 is shown as $2,020.00.
   */
  totalAmountCents: number;
  primaryButtonCTA: string;
  onPrimaryButtonPressed: () => void;
  /**
   * Reaches the primary button alone; the link below it needs secondaryButtonDisabled.
   */
  primaryButtonLoading?: boolean;
  secondaryButtonCTA: string;
  onSecondaryButtonPressed: () => void;
  secondaryButtonDisabled?: boolean;
}

export const MoveInPaymentBreakdownPage = ({
  billerConnection,
  heading,
  body,
  totalLabel,
  lineItems,
  totalAmountCents,
  primaryButtonCTA,
  onPrimaryButtonPressed,
  primaryButtonLoading,
  secondaryButtonCTA,
  onSecondaryButtonPressed,
  secondaryButtonDisabled,
}: MoveInPaymentBreakdownPageProps) => (
  <Page>
    <Page.Content>
      <Stack space={stacks.spacing_150}>
        <LargeHeading title={heading} subtitle={body} testID="payment-breakdown-heading" />
        <TransactionBreakdown
          surfaceVariant="outlined"
          displayTitle={totalLabel}
          totalAmountCents={totalAmountCents}
          lineItems={lineItems}
          isListOfCosts
        />
        {billerConnection && (
          <BillConnectSelectedAddressContainer variant="subdued">
            <BillerConnectionAddress billerConnection={billerConnection} />
          </BillConnectSelectedAddressContainer>
        )}
      </Stack>
    </Page.Content>
    <Page.Footer shadow>
      <Stack space={stacks.spacing_50}>
        <Button
          label={primaryButtonCTA}
          loading={primaryButtonLoading}
          onPress={onPrimaryButtonPressed}
          testID="payment-breakdown-continue-button"
        />
        <LinkButton
          label={secondaryButtonCTA}
          disabled={secondaryButtonDisabled}
          onPress={onSecondaryButtonPressed}
          testID="payment-breakdown-override-link"
        />
      </Stack>
    </Page.Footer>
  </Page>
);
