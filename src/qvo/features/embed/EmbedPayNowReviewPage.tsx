import { Analytics } from '@varno/analytics';

import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { TransactionBreakdown } from '@qvo/features/fees/TransactionBreakdown';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { getRelativeDateString } from '@qvo/utils/dates';

interface Props {
  title: string;
  productHeader: string;
  productSubheader?: string;
  rentAmount: string;
  /** The label above the payments. */
  paymentSchedule: string;
  nonMembershipPayments: readonly PaymentStatusFull[];
  handleContinueToMakePayment: () => void;
  isContinuing?: boolean;
  cta: string;
}

/** The amount that is due and its payments, shown before the first payment is made. */
export const EmbedPayNowReviewPage = (props: Props) => (
  <Page>
    <Page.Content gap={6} paddingBottom={4}>
      <Typography type="page.title" align="center">
        {props.title}
      </Typography>
      <Stack
        space={2}
        align="center"
        padding={6}
        radius="lg"
        background="tokens.background.lighter"
      >
        <Typography type="page.title" align="center">
          {props.productHeader}
        </Typography>
        {props.productSubheader ? (
          <Typography color="tokens.text.subdued" align="center">
            {props.productSubheader}
          </Typography>
        ) : null}
        <Typography type="hero.lg.number">{props.rentAmount}</Typography>
      </Stack>
      <Stack space={3}>
        <Typography>{props.paymentSchedule}</Typography>
        {props.nonMembershipPayments.map((payment, index) => (
          <TransactionBreakdown
            key={payment.id ?? index}
            displayTitle={
              payment.displayTitle || (payment.dueDate && getRelativeDateString(payment.dueDate))
            }
            totalAmountCents={payment.totalAmountCents}
            lineItems={payment.lineItems ?? []}
            numericPosition={index + 1}
            analyticsEventName={Analytics.Events.REVIEW_PAYMENTS_CLICKED}
          />
        ))}
      </Stack>
    </Page.Content>
    <Page.Footer>
      <Button
        label={props.cta}
        loading={props.isContinuing}
        onPress={props.handleContinueToMakePayment}
        testID="review-payments-cta"
      />
    </Page.Footer>
  </Page>
);
