/*
 * Lets the user refund a first payment after consenting, for their own bill or for a household
 * bill. Two small wrappers find the pay type and choose the texts, and the shared content reads
 * the payment's ids and amount from the route params. Confirming goes through useCancelPayment; on
 * success the refund modal opens with the method that was paid with. Dismissing that modal
 * refreshes the payment queries and then goes home.
 */
import { Analytics } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType, OrvaVozezareEvent } from '@qvo/analytics/eventValues';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { toIntegrationType } from '@qvo/analytics/toIntegrationType';
import { readNumberParam } from '@qvo/navigation/numberParams';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useInvalidatePaymentQueries } from '@qvo/providers/api/hooks/useInvalidatePaymentQueries';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { formatDollarAmount } from '@qvo/utils/money';
import { waitBriefly } from '@qvo/utils/waitBriefly';

import { Bullets } from '../shared/Bullets';
import { ConsentFooter } from '../shared/ConsentFooter';
import { useCancelPayment } from './useCancelPayment';
import { useRefundPaymentModal } from './useRefundPaymentModal';

const { stacks } = getTheme().spacing;

/**
 * The wrappers differ only in these values. Both page namespaces must offer the same keys, because
 * the content looks them up by fixed names.
 */
interface Props {
  payType?: BillStatusOrvaVozezarePayType;
  /** Set for a household bill. */
  billerAccountPublicId?: string;
  pageNamespace: string;
  modalNamespace: string;
  testID: string;
}

function RefundFirstPaymentContent({
  payType,
  billerAccountPublicId,
  pageNamespace,
  modalNamespace,
  testID,
}: Props) {
  const { t } = useTranslation(pageNamespace);
  const { logEvent } = useAnalytics();
  const navigateWhenFocused = useNavigateWhenFocused();
  const { amount, billTransactionId = '', intentId = '', overrideBpMonth } = useTextParams();
  const { cancelPayment, isCanceling } = useCancelPayment({
    billTransactionId,
    intentId,
    overrideBpMonth,
    billerAccountPublicId,
  });
  // Keyed to the same bill and transaction as the refund, for the refresh that leave waits on.
  const invalidatePaymentQueries = useInvalidatePaymentQueries({
    billerAccountPublicId,
    billTransactionId,
  });
  // Set on success and never reset, because the lock is released while the modal is still open.
  const [isRefunded, setIsRefunded] = useState(false);

  // When the param yields no number, cents is undefined and showCents is turned off with it, so
  // that formatDollarAmount isn't asked for cents of an amount that isn't there.
  const cents = readNumberParam(amount);
  const refundAmount = formatDollarAmount(cents, { showCents: cents !== undefined });
  // Rent that Orva pays directly needs no card or account that the texts could name.
  const context = payType ?? 'DIRECT_INTEGRATION';
  // returnObjects makes the translation return its list of lines rather than one string. The cast
  // isn't checked at run time, so the key has to be an array for each context in both page
  // namespaces.
  const bulletPoints = t('bulletPoints', {
    context,
    refundAmount,
    returnObjects: true,
  }) as string[];

  const log = (objectType: string) =>
    void logEvent(Analytics.Events.REFUND_FIRST_PAYMENT_CLICKED, {
      object_type: objectType,
      integration_type: toIntegrationType(payType, 'DIRECT_INTEGRATION'),
    });
  // Gives the invalidation a short wait so that home is less likely to open on the old payment,
  // then navigates only through navigateWhenFocused, as the user may have left during the wait.
  const leave = async () => {
    await waitBriefly(invalidatePaymentQueries());
    navigateWhenFocused(() => goBackOr(Screens.HOME));
  };
  // The fallback is the second bullet, index 1, so reordering the translated bullets changes what
  // the modal says when no card is known.
  const openRefundPaymentModal = useRefundPaymentModal({
    translationNamespace: modalNamespace,
    amount: refundAmount,
    fallbackMessage: bulletPoints[1],
    // The modal is the last step: the page is left from here rather than from the success
    // callback, which would take the confirmation away with it.
    onDismiss: () => void leave(),
  });
  const confirm = () => {
    // Both ids are needed to name the payment, so without them nothing is logged or sent.
    if (!billTransactionId || !intentId) return;
    void cancelPayment({
      onSubmit: () => log(ObjectType.PRIMARY_CTA),
      onSuccess: (paidWith) => {
        // Keeps the footer loading after isCanceling falls back to false, so a second confirm
        // can't start behind the modal.
        setIsRefunded(true);
        openRefundPaymentModal(paidWith);
      },
    });
  };

  return (
    <Page testID={testID}>
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          <Typography type="page.title" align="center">
            {t('title')}
          </Typography>
          <Typography>{t('info1', { context })}</Typography>
          <Typography>{t('info2', { context })}</Typography>
          <Divider />
          <Typography type="body.bold">{t('expectHeading')}</Typography>
          <Bullets lines={bulletPoints} testID={testID} />
        </Stack>
      </Page.Content>
      <Page.Footer>
        <ConsentFooter
          t={t}
          isLoading={isCanceling || isRefunded}
          onToggle={() => log(ObjectType.DISCLOSURE)}
          onConfirm={confirm}
          onCancel={() => {
            // Declining is logged under the same click event, told apart by its object type, and
            // sends no request.
            log(OrvaVozezareEvent.REFUND_NOT_NEEDED);
            goBackOr(Screens.HOME);
          }}
          testID={testID}
        />
      </Page.Footer>
    </Page>
  );
}

export function RefundFirstPayment() {
  const { payType } = useBillStatus();
  return (
    <RefundFirstPaymentContent
      payType={payType}
      pageNamespace="refundFirstPayment"
      modalNamespace="refundPaymentModal"
      testID="refund-first-payment"
    />
  );
}

/**
 * Finds the household bill by the id in the route. Until the statuses contain it, payType is
 * undefined and the texts use the DIRECT_INTEGRATION context, while the id from the route is
 * passed on regardless.
 */
export function CCOARefundFirstPaymentScreen() {
  const { billerAccountPublicId } = useTextParams();
  const { billStatuses } = useMultiBillStatuses();
  const bill = billStatuses.find(
    (candidate) => candidate.billerAccountPublicId === billerAccountPublicId,
  );
  return (
    <RefundFirstPaymentContent
      payType={bill?.orvaVozezarePayType}
      billerAccountPublicId={billerAccountPublicId}
      pageNamespace="ccRefundFirstPayment"
      modalNamespace="ccRefundPaymentModal"
      testID="cc-oa-refund-first-payment"
    />
  );
}
