import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import { DateTime } from '@qvo/utils/dates';

import { ConnectedBillCard } from '../ConnectedBillCard';
import type { ConnectedBill, MultiBillPayment } from './hubPayments';

const { stacks } = getTheme().spacing;

/** The bills that are connected but have not posted yet. */
export function PendingBills({
  bills,
  payments,
}: {
  bills: ConnectedBill[];
  payments: MultiBillPayment[];
}) {
  const { t } = useTranslation('multiBill');
  const pending = bills.filter(
    (bill) =>
      bill.billStatusGeneral === MultiBillStatusBillStatusGeneral.NOT_AVAILABLE &&
      !payments.some((payment) => payment.billerAccountPublicId === bill.billerAccountPublicId),
  );
  if (pending.length === 0) return null;

  const open = ({ billerAccountPublicId }: ConnectedBill) =>
    router.navigate({
      pathname: Screens.BILL_CONNECT_BILL_UNAVAILABLE,
      params: { billerAccountPublicId },
    });

  return (
    <Stack space={stacks.spacing_100}>
      <Typography type="section.title">{t('pendingBills.title')}</Typography>
      {pending.map((bill) => (
        <ConnectedBillCard
          key={bill.billerAccountPublicId}
          bill={bill}
          previousBalanceCents={bill.actualBalance}
          previousPaidDate={bill.billPaidDate ?? DateTime.now().toISO()}
          onPress={() => open(bill)}
        />
      ))}
    </Stack>
  );
}
