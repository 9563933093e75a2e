/*
 * Gathers what the rent block of home needs into props for two components, the status header and
 * the content under it. The bill status template supplies the header, its balance and its press
 * action; the OA card template supplies the card, the payment method switch and, for
 * isOrvaVozezare users, the content's texts. The ref and close function of the switch modal are
 * returned to the caller, while opening it is wired into the content props.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { HomeEvent } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { OACardThemes } from '@qvo/features/bills/OACardThemes';
import { Screens } from '@qvo/navigation/types';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

import { getPaymentMethodData } from '../getPaymentMethodData';
import { useBillStatusTemplate } from '../useBillStatusTemplate';
import { useOACardTemplate } from '../useOACardTemplate';

/** The rent block of home: its header and what goes under it. */
export function useBillStatusHero({ hideStatusDescription }: { hideStatusDescription: boolean }) {
  const { logEvent } = useAnalytics();
  const { customerName } = useAccount();
  const status = useBillStatusTemplate(Screens.HOME);
  const oaCard = useOACardTemplate();
  const {
    modalRef: switchPaymentMethodModalRef,
    openModal: openSwitchPaymentMethodModal,
    closeModal: closeSwitchPaymentMethodModal,
  } = useModalRef();
  const { isOrvaVozezare, ctaAction, translationNamespace, translationOptions } = status;
  const canShowPayRentWithOrvaButton = status.context.isFullOrvaUser;

  // Logs first and then runs the row's own action. It is handed out only when the row has a
  // ctaAction, so a row without one neither reacts nor logs.
  const onPress = () => {
    const object_name = canShowPayRentWithOrvaButton
      ? 'balance_section_review_payments_cta'
      : HomeEvent.BALANCE_DETAILS;
    void logEvent(AnalyticsV2.HomeEvents.HomeClickedAnalyticsEvent({ object_name }));
    ctaAction?.();
  };

  // The two branches take their texts from different templates. hideStatusDescription acts only in
  // the second: when it is true the key is undefined and the header keeps its other texts. In the
  // first branch, missing card texts fall back to an empty set of keys.
  const translationProps = isOrvaVozezare
    ? {
        translationKeys: oaCard.translationKeys ?? {},
        translationNamespace: oaCard.translationNamespace ?? 'oaCard',
        translationOptions: oaCard.translationOptions,
      }
    : {
        translationKeys: {},
        translationNamespace,
        translationOptions,
        statusDescriptionKey: hideStatusDescription
          ? undefined
          : status.translationKeys.statusDescription,
      };

  return {
    canShowPayRentWithOrvaButton,
    oaCardViewEvent: oaCard.analytics?.(),
    switchPaymentMethodModalRef,
    closeSwitchPaymentMethodModal,
    billStatusProps: {
      translationKeys: status.translationKeys,
      translationNamespace,
      translationOptions,
      statusTranslationKey: status.statusTranslationKey,
      balance: status.balance,
      inline: isOrvaVozezare,
      onPress: ctaAction && onPress,
    },
    billStatusContentProps: {
      ...translationProps,
      isOrvaVozezare,
      statusColor: status.statusColor,
      theme: oaCard.theme ?? OACardThemes.DEFAULT,
      showHeader: oaCard.showCardAndHeader,
      Icon: oaCard.icon,
      paymentMethodData: getPaymentMethodData(status, oaCard, customerName),
      switchPaymentMethodLabelKey: oaCard.switchPaymentMethodLabelKey,
      onSwitchPaymentMethodPress: oaCard.switchPaymentMethodLabelKey
        ? openSwitchPaymentMethodModal
        : undefined,
    },
  };
}
