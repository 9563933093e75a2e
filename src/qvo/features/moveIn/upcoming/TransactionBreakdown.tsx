/*
 * Draws an outlined card with a title and a total on top and one subdued row per line item below.
 * The total is shown as passed in and isn't compared with the sum of the items, so the caller has
 * to keep the two consistent. A divider and a link button close the card when a footer is
 * requested and complete.
 */
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { LineItem } from '@qvo/providers/api/codegen/models';
import { formatDollarAmount } from '@qvo/utils/money';

const { stacks } = getTheme().spacing;

interface TransactionBreakdownProps {
  displayTitle: string;
  /**
   * In cents, like the items' `amountCents`: 40_100 shows as $401.00.
   */
  totalAmountCents: number;
  /**
   * Shown in the given order. Rows are keyed by position, so items with equal titles don't clash;
   * an empty list leaves just the heading row.
   */
  lineItems: readonly LineItem[];
  /**
   * Not enough by itself: the footer also needs a non-empty label and a press handler, and is left
   * out if either is missing.
   */
  showFooter?: boolean;
  footerButtonLabel?: string;
  onFooterButtonPress?: () => void;
  /**
   * Also the prefix for the inner ids: the default gives `transaction-breakdown-total` and
   * `transaction-breakdown-footer-button`.
   */
  testID?: string;
}

/** What an amount is made of. No line explains itself yet. */
export const TransactionBreakdown = ({
  displayTitle,
  totalAmountCents,
  lineItems,
  showFooter = false,
  footerButtonLabel,
  onFooterButtonPress,
  testID = 'transaction-breakdown',
}: TransactionBreakdownProps) => (
  <Surface variant="outlined" radius="xxxl" padding={stacks.spacing_100} testID={testID}>
    <Stack space={stacks.spacing_75}>
      <Columns alignX="between" alignY="center">
        <Typography type="section.title">{displayTitle}</Typography>
        <Typography type="title.number" testID={`${testID}-total`}>
          {formatDollarAmount(totalAmountCents)}
        </Typography>
      </Columns>
      {lineItems.map((line, index) => (
        <Columns key={index} space={stacks.spacing_100}>
          <Column>
            <Typography color="tokens.text.subdued">{line.displayTitle}</Typography>
          </Column>
          <Typography color="tokens.text.subdued">
            {formatDollarAmount(line.amountCents)}
          </Typography>
        </Columns>
      ))}
      {showFooter && !!footerButtonLabel && onFooterButtonPress && (
        <>
          <Divider />
          <LinkButton
            label={footerButtonLabel}
            onPress={onFooterButtonPress}
            testID={`${testID}-footer-button`}
          />
        </>
      )}
    </Stack>
  </Surface>
);
