/*
 * Lists the payments of a bill under a title that depends on the template's variant. The items
 * arrive ready-made from the payments hook through the props, and each is joined with the ids of
 * its bill before it goes to a line item. A press on a row's pay button either follows the item's
 * own route or goes back up through onPayNow.
 */
import { useTranslation } from 'react-i18next';

import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';

import { CCOAPaymentLineItem } from './CCOAPaymentLineItem';
import type { CCOAPayments } from './useCCOAPaymentsTemplate';

const { stacks } = getTheme().spacing;

/**
 * Extending the hook's result lets the page body spread it in. Its loading and unread states are
 * settled there and not looked at here.
 */
interface Props extends CCOAPayments {
  oaBill: MultiBillStatus;
  onPayNow: (payment: PaymentStatusFull) => void;
}

export function CCOAPaymentsSection({
  oaBill,
  template,
  paymentItems,
  feePercent,
  onPayNow,
}: Props) {
  const { t } = useTranslation('multiBill');
  // Without items the title and both dividers go as well.
  if (paymentItems.length === 0) return null;
  // A missing template counts as not estimated, so the payable title shows, without the subtitle
  // and the fee note.
  const isEstimated = template?.paymentLineItemVariant === 'estimated';

  // An item's payRoute wins over onPayNow, so that handler receives only payments without a route.
  // The fee is compared with undefined, so a fee of 0 still gets its note.
  return (
    <>
      <Divider />
      <Stack space={stacks.spacing_75}>
        <Box>
          <Typography type="section.title">
            {t(isEstimated ? 'ccOaPayments.estimatedTitle' : 'ccOaPayments.payableTitle')}
          </Typography>
          {isEstimated && (
            <Typography type="body.md" color="tokens.text.subdued">
              {t('ccOaPayments.estimatedSubtitle')}
            </Typography>
          )}
        </Box>
        {paymentItems.map((item) => (
          <CCOAPaymentLineItem
            key={item.payment.id}
            {...item}
            billerAccountPublicId={oaBill.billerAccountPublicId}
            billTransactionId={oaBill.billTransactionId}
            onPayNowPress={() =>
              item.payRoute ? router.navigate(item.payRoute) : onPayNow(item.payment)
            }
          />
        ))}
        {isEstimated && feePercent !== undefined && (
          <Typography type="body.sm" color="tokens.text.subdued">
            {t('reviewAndConfirm.debitFeesDisclaimer', { billPaymentFeePercent: feePercent })}
          </Typography>
        )}
      </Stack>
      <Divider />
    </>
  );
}
