/*
 * Runs the sheet in which a renter picks a way to pay, logs the choice and moves to the matching
 * intro screen. The caller attaches the returned ref to its sheet, opens it with one function and
 * closes it with the other, which takes the picked option.
 */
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
import { usePropertyScreens } from './usePropertyScreens';

const { PayOptionsClickedAnalyticsEvent, PayOptionsCtaClickedAnalyticsEvent } =
  AnalyticsV2.OnboardingP2PEvents;

/** In these flows the choice is only logged. */
const flowsThatStay: readonly UserOnboardingFlow[] = [
  UserOnboardingFlow.NONE,
  UserOnboardingFlow.STEP_UP,
];

interface Options {
  /** For a screen that may still have to load the address. Without one, nothing navigates. */
  readAddress?: () => Promise<OAAddress>;
}

export function useOAPayOptionModal(
  address: OAAddress,
  currentPayOption?: PayOption,
  { readAddress }: Options = {},
) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();
  const getScreen = usePropertyScreens();
  const { openErrorModal } = useCommonModal();
  const { modalRef, openModal, closeModal } = useModalRef();

  const openPayOptionModal = () => {
    // Without a current option the event says `NOT_SURE`.
    const current_pay_option = currentPayOption ?? 'NOT_SURE';
    logEvent(PayOptionsClickedAnalyticsEvent({ flow, current_pay_option }));
    openModal();
  };

  const closePayOptionModal = async (pay_option: PayOption) => {
    logEvent(PayOptionsCtaClickedAnalyticsEvent({ pay_option, flow }));
    // Closes before the address is read, so the sheet doesn't stay open during a slow request.
    closeModal();
    // Picking the current option again leads nowhere, as its intro is already the one in use. The
    // click has been logged by now.
    if (pay_option === currentPayOption || flowsThatStay.includes(flow)) return;

    // When `readAddress` is given, its result replaces `address`. If that has no first line, the
    // error modal opens and the renter stays on the screen.
    const known = readAddress ? await readAddress() : address;
    if (readAddress && !known.addressLine1) {
      openErrorModal();
      return;
    }
    const target = {
      pathname:
        pay_option === PAY_OPTIONS.DDA ? getScreen('ORVA_VOZEZARE_INTRO') : getScreen('P2P_INTRO'),
      params: toOAAddressParams(known),
    };
    // One intro replaces the other, while the portal question stays in the stack.
    if (currentPayOption) router.replace(target);
    else router.push(target);
  };

  return { payOptionModalRef: modalRef, openPayOptionModal, closePayOptionModal };
}
