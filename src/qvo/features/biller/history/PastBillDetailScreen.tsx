import { useTranslation } from 'react-i18next';

import { CompletedIcon } from '@qvo/assets/icons';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { ProgressBar } from '@qvo/design-system/buttons/ProgressBar';
import { Pill } from '@qvo/design-system/cards/Pill';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillLogo } from '@qvo/features/billConnect/BillLogo';
import { PaymentIcon } from '@qvo/features/home/PaymentIcon';
import { PaymentItemDisplay } from '@qvo/features/home/PaymentItemDisplay';
import { useTextParams } from '@qvo/navigation/useTextParams';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { DisplayItemsIconStatus } from '@qvo/providers/api/codegen/schemas/displayItemsIconStatus';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { formatLocalDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';

const { colors, spacing, fontFamily } = getTheme();
const { stacks } = spacing;

const LOGO_SIZE = 68;

const styles = createStyleSheet(() => ({
  logo: { zIndex: 1, marginBottom: -LOGO_SIZE / 2 },
  divider: { width: 1, height: spacing.spacing_375 },
  date: { fontFamily: fontFamily.sans.medium },
}));

const isComplete = (payment: PaymentStatusFull | undefined) =>
  payment?.status === PaymentStatusFullStatus.COMPLETE;

/** One paid bill: its amount, the day it was paid, and the user's payments for it. */
export function PastBillDetailScreen() {
  const { billerAccountPublicId, billPaidDate, totalAmountCents } = useTextParams();
  const { bill } = useMultiBillStatus(billerAccountPublicId);
  const { nonMembershipPayments, downPayment, repayment, isLoading } = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL, overrideBpMonth: billPaidDate },
    { enabled: Boolean(billPaidDate) },
  );

  if (isLoading) return <FullScreenLoadingSpinner testID="past-bill-detail-loading" />;

  // Without a date the cache may hold the current month under the same key.
  const payments = billPaidDate ? paymentsOfBill(nonMembershipPayments, billerAccountPublicId) : [];
  const plan = downPayment && repayment ? [downPayment, repayment] : [downPayment];
  return (
    <Page backgroundColor="lighter" testID="past-bill-detail-screen">
      <Page.Content gap={stacks.spacing_150}>
        <BillHero
          bill={bill}
          amount={formatDollarAmount(parseInt(totalAmountCents ?? '', 10))}
          paidOn={formatLocalDate(billPaidDate)}
        />
        {payments.length > 0 ? (
          <PaymentSection payments={payments} progress={plan.map(isComplete)} />
        ) : null}
      </Page.Content>
    </Page>
  );
}

function BillHero({
  bill,
  amount,
  paidOn,
}: {
  bill?: MultiBillStatus;
  amount: string;
  paidOn: string;
}) {
  const { t } = useTranslation('multiBillDetail', { keyPrefix: 'billHero' });
  return (
    <Box testID="bill-detail-bill-hero">
      <Box alignX="center" style={styles.logo}>
        <BillLogo bill={bill} size={LOGO_SIZE} testID="bill-hero-biller-image" />
      </Box>
      <Surface
        variant="subdued"
        radius="xxxl"
        gap={stacks.spacing_75}
        padding={stacks.spacing_100}
        paddingTop={stacks.spacing_300}
      >
        <Columns alignX="center">
          <Pill
            label={t('badge.paid')}
            Icon={CompletedIcon}
            color="tokens.text.success"
            iconColor={colors.tokens['icon.success']}
            backgroundColor={colors.tokens['surface.success']}
            testID="bill-hero-status-badge"
          />
        </Columns>
        <Columns alignY="center">
          <Column alignX="center" gap={stacks.spacing_25}>
            <Typography type="label.sm">{t('amount')}</Typography>
            <Typography type="hero.sm.number">{amount}</Typography>
          </Column>
          <Box background="tokens.border.subdued" style={styles.divider} />
          <Column alignX="center" gap={stacks.spacing_25}>
            <Typography type="label.sm">{t('paidOn')}</Typography>
            <Typography type="hero.sm.number" style={styles.date}>
              {paidOn}
            </Typography>
          </Column>
        </Columns>
      </Surface>
    </Box>
  );
}

interface PaymentSectionProps {
  payments: PaymentStatusFull[];
  /** One bar for each payment of the plan, filled once it is paid. */
  progress: boolean[];
}

function PaymentSection({ payments, progress }: PaymentSectionProps) {
  const { t } = useTranslation('multiBillDetail');
  return (
    <Stack space={stacks.spacing_100} testID="bill-detail-payment-section">
      <Typography type="section.title">{t('paymentsSection.title')}</Typography>
      <Columns testID="bill-detail-payment-progress">
        {progress.map((isPaid, index) => (
          <Column key={index}>
            <ProgressBar
              progress={isPaid ? 1 : 0}
              width="100%"
              height={4}
              color={colors.tokens['surface.success.dark']}
            />
          </Column>
        ))}
      </Columns>
      <Stack space={stacks.spacing_50}>
        {payments.map((payment, index) => {
          const isRefund = payment.category === PaymentStatusFullCategory.REFUND;
          const { REFUND, CHECK, HOURGLASS } = DisplayItemsIconStatus;
          const paidIcon = isComplete(payment) ? CHECK : HOURGLASS;
          return (
            <PaymentItemDisplay
              key={`${payment.id}-${index}`}
              label={formatLocalDate(payment.dueDate)}
              amount={formatDollarAmount(payment.totalAmountCents)}
              leadingIcon={<PaymentIcon status={isRefund ? REFUND : paidIcon} />}
              subdued={isRefund}
              interactive={false}
              testID={`payment-item-${index}`}
            />
          );
        })}
      </Stack>
    </Stack>
  );
}
