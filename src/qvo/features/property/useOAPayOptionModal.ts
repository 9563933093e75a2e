import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { router } from '@qvo/navigation/router';
import {
  UserOnboardingFlow,
  useUserOnboardingFlow,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { toOAAddressParams, type OAAddress } from './oaAddressParams';
import { PAY_OPTIONS, type PayOption } from './payOptions';
import { usePropertyTree } from './usePropertyTree';

const { PayOptionsClickedAnalyticsEvent, PayOptionsCtaClickedAnalyticsEvent } =
  AnalyticsV2.OnboardingP2PEvents;

/** Only the choice is logged there; the screen stays. */
const flowsWithoutWayOn: readonly UserOnboardingFlow[] = [
  UserOnboardingFlow.NONE,
  UserOnboardingFlow.STEP_UP,
];

interface Options {
  /** For a screen whose address may still have to be read. Without one the screen stays. */
  readAddress?: () => Promise<OAAddress>;
}

/** Opens the sheet with the ways to pay, and leads to the one that was chosen. */
export function useOAPayOptionModal(
  address: OAAddress,
  currentPayOption?: PayOption,
  { readAddress }: Options = {},
) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();
  const { screens } = usePropertyTree();
  const { openErrorModal } = useCommonModal();
  const { modalRef, openModal, closeModal } = useModalRef();

  const openPayOptionModal = () => {
    const current_pay_option = currentPayOption ?? 'NOT_SURE';
    logEvent(PayOptionsClickedAnalyticsEvent({ flow, current_pay_option }));
    openModal();
  };

  const closePayOptionModal = async (pay_option: PayOption) => {
    logEvent(PayOptionsCtaClickedAnalyticsEvent({ pay_option, flow }));
    closeModal();
    if (pay_option === currentPayOption || flowsWithoutWayOn.includes(flow)) return;

    const known = readAddress ? await readAddress() : address;
    if (readAddress && !known.addressLine1) {
      openErrorModal();
      return;
    }
    const target = {
      pathname: pay_option === PAY_OPTIONS.DDA ? screens.ORVA_VOZEZARE_INTRO : screens.P2P_INTRO,
      params: toOAAddressParams(known),
    };
    // One introduction takes the place of the other; a question stays below both.
    if (currentPayOption) router.replace(target);
    else router.push(target);
  };

  return { payOptionModalRef: modalRef, openPayOptionModal, closePayOptionModal };
}
