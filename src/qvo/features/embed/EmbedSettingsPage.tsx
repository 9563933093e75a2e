import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ToggleSwitch } from '@qvo/design-system/forms/ToggleSwitch';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import { PaymentMethodLineItem } from '@qvo/features/paymentMethods/PaymentMethodLineItem';
import { useGetNextBillPayStart } from '@qvo/features/paymentPlan/useGetNextBillPayStart';
import { ToggleAutopayModal } from '@qvo/features/settings/ToggleAutopayModal';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import {
  useGetAutopayStatus,
  useSetAutopayStatus,
} from '@qvo/providers/api/codegen/account/account';
import { getGetBillQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { useGetCards } from '@qvo/providers/api/codegen/wallet/wallet';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';

/** Rent autopay and the default card, for a renter inside a partner's page. */
export function EmbedSettingsPage() {
  const { t } = useTranslation('embedSettings');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { modalRef, openModal, closeModal } = useModalRef();
  const { billerAccountPublicId, isOrvaVozezare } = useAccount();
  const { month, year } = useGetNextBillPayStart();
  const query = { enabled: Boolean(billerAccountPublicId) };
  const card = useGetCards(undefined, { query }).data?.default;
  const autopay = useGetAutopayStatus({ billerAccountPublicId }, { query });
  const { mutateAsync: setAutopayStatus, isPending } = useSetAutopayStatus();
  const isOn = autopay.data?.status === AutopayStatusStatus.ENABLED;

  const askToToggle = () => {
    const type = isOn ? 'turn_off_autopay' : 'turn_on_autopay';
    void logEvent(Analytics.Events.CHANGE_AUTOPAY_CLICKED, { object_name: 'rent_autopay', type });
    void logEvent(Analytics.Events.CHANGE_AUTOPAY_CONFIRMATION_VIEWED, { type });
    openModal();
  };

  const toggle = async () => {
    if (!billerAccountPublicId) return;
    const pathParams = { billerAccountPublicId };
    const status = isOn ? AutopayStatusStatus.DISABLED : AutopayStatusStatus.ENABLED;
    try {
      await setAutopayStatus({ pathParams, data: { status } }).finally(closeModal);
    } catch {
      openErrorModal();
      return;
    }
    void invalidateQueryPrefixes([
      getGetBillQueryKey(pathParams),
      getPaymentStatusQueryKey(pathParams),
    ]);
    void autopay.refetch();
  };

  return (
    <Page>
      <Page.Content gap={6}>
        <Typography type="page.title" align="center">
          {t('header')}
        </Typography>
        {!isOrvaVozezare && (
          <Box
            direction="row"
            alignY="center"
            gap={4}
            padding={4}
            radius="lg"
            background="tokens.background.lighter"
          >
            <Stack space={1} sizing="fluid">
              <Typography type="body.bold">{t('autopayToggle.header')}</Typography>
              <Typography type="body.sm" color="tokens.text.subdued">
                {t(isOn ? 'autopayToggle.onSubtext' : 'autopayToggle.offSubtext', {
                  bpMonth: month,
                })}
              </Typography>
            </Stack>
            <ToggleSwitch checked={isOn} onPress={askToToggle} testID="rent-autopay-toggle" />
          </Box>
        )}
        <Stack space={2}>
          <Typography type="label">{t('paymentMethods')}</Typography>
          <PaymentMethodLineItem
            variant="card"
            cardType={card?.cardType}
            lastFourDigits={card?.cardMask}
            brand={card?.brand}
            showChangeButton
            onPress={() => router.push(Screens.EMBED_CHANGE_CARD)}
          />
        </Stack>
      </Page.Content>
      <ToggleAutopayModal
        ref={modalRef}
        isOn={isOn}
        month={month}
        year={String(year ?? '')}
        loading={isPending}
        onToggleAutopay={() => void toggle()}
      />
    </Page>
  );
}
