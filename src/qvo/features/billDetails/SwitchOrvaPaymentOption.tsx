import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { CurrencyDollarDarkIcon } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { SprigEvent, useSprig } from '@qvo/features/messaging/useSprig';
import { useSwitchSelfpayEligibility } from '@qvo/providers/api/codegen/bills/bills';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { isOpenBPOA } from '@qvo/utils/dates';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

/** What the row passes when it closes the menu, so that the host opens the switch sheet. */
export const SWITCH_ORVA_PAYMENT = 'switch-orva-payment';

/** Gives the survey time to appear first. */
const SURVEY_DELAY_MS = 2_000;

/** The help menu row that offers to pay this month's rent with the virtual card instead. */
export function SwitchOrvaPaymentOption({ closeModal }: { closeModal: (option?: string) => void }) {
  const { t } = useTranslation(['helpMenuModal', 'needHelp']);
  const { trackAndPresentSurvey } = useSprig();
  const { data: bill, billTransactionId = '' } = useBillStatus();
  const eligibility = useSwitchSelfpayEligibility({ billTransactionId });
  const { modalRef, openModal: explain, closeModal: closeExplanation } = useModalRef();

  const offerSwitch = useSingleFlight(async () => {
    void trackAndPresentSurvey({ event: SprigEvent.DDA_USER_SWITCH_TO_VC_CLICKED });
    // This row unmounts with the menu, but the timer keeps running. An unmounted page opens nothing.
    await new Promise((resolve) => setTimeout(resolve, SURVEY_DELAY_MS));
    closeModal(SWITCH_ORVA_PAYMENT);
  });
  const handlePress = () =>
    eligibility.data?.canSwitchToVc && isOpenBPOA(bill?.bpStartDate, bill?.bpEndDate)
      ? offerSwitch()
      : explain();

  return (
    <>
      <ModalMenuOptionItem
        label={t('switchOrvaPayment')}
        icon={CurrencyDollarDarkIcon}
        analyticsEventToFireOnPress={Analytics.Events.HELP_MENU_NEED_OTHER_PMT_METHOD_CLICKED}
        onPress={handlePress}
        testID="switch-orva-payment"
      />
      <BottomSheet
        ref={modalRef}
        variant="info"
        title={t('needHelp:ddaToVC.cardUnavailable.title')}
        body={t('needHelp:ddaToVC.cardUnavailable.description')}
        primaryButtonText={t('needHelp:ddaToVC.cardUnavailable.ctaLabel')}
        onPrimaryPress={closeExplanation}
        testID="dda-to-vc-card-unavailable-modal"
      />
    </>
  );
}
