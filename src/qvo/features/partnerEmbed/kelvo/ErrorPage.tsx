/*
 * Tells the customer how much rent is open and until when it can be paid, with a way into the app.
 * Both bill reads stay disabled until the account id is known. The page does not wait for them: it
 * renders at once and the message fills in as they finish.
 */
import { useTranslation } from 'react-i18next';

import { RedXIcon } from '@qvo/assets/partnerIcons';
import { useGetBill, useGetBillDate } from '@qvo/providers/api/codegen/bills/bills';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { getEasternDateTime } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';

import { AppDownloadCta } from '../kit/AppDownloadCta';
import { PageContainer } from '../kit/PageContainer';
import { Typography } from '../kit/Typography';

/**
 * Gives an empty string for a date that is not valid, so the message never carries an invalid-date
 * text.
 */
function formatInNewYork(date: string | undefined, format: string): string {
  const time = getEasternDateTime(date);
  return time.isValid ? time.toFormat(format) : '';
}

/** The account exists but the rent is unpaid: sends the customer to the app before the deadline. */
export function ErrorPage() {
  const { t } = useTranslation('partnerPaymentError');
  const { billerAccountPublicId } = useAccount({ refetchOnMount: true });
  const query = { enabled: Boolean(billerAccountPublicId), retryOnMount: true };
  const { data: bill } = useGetBill({ billerAccountPublicId }, undefined, { query });
  const { data: deadline } = useGetBillDate({ billerAccountPublicId }, { query });

  // An actual balance of 0 also falls back to the estimate, because `||` skips zero where `??`
  // would keep it. A cut-off at 17:00 in New York reads '5:00pm' after the lower-casing.
  const message = t('message', {
    paymentAmount: formatDollarAmount(bill?.actualBalance || bill?.estimatedBalance),
    retryTime: formatInNewYork(deadline?.billDueDateTimeCutOff, 'h:mma').toLowerCase(),
    retryDateString: formatInNewYork(bill?.billDueDate, 'MMMM d'),
  });
  return (
    <PageContainer>
      <PageContainer.Content space={4} align="center" paddingTop={6}>
        <RedXIcon width={52} height={52} />
        <Typography type="page.title" align="center">
          {t('title')}
        </Typography>
        <Typography type="body.sm" align="center">
          {message}
        </Typography>
      </PageContainer.Content>
      <PageContainer.Footer>
        <AppDownloadCta message={t('downloadMessage')} testID="payment-error-app-download" />
      </PageContainer.Footer>
    </PageContainer>
  );
}
