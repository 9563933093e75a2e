/*
 * Adds a rent autopay toggle to the shared confirm page and decides what follows once the offer is
 * accepted. The toggle's state lives here, while the shared container shows it and reports
 * changes. After acceptance the autopay choice is applied first, then the session is marked as
 * onboarded, and last the user goes to the survey or straight to the congratulations screen.
 */
import { useState } from 'react';

import { useHowDidYouHearAboutUs } from '@qvo/experimentation';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useSetAutopayStatus } from '@qvo/providers/api/codegen/account/account';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useEmbedIframeEvents } from '@qvo/providers/embed/useEmbedIframeEvents';
import { isOpenBP } from '@qvo/utils/dates';
import { useHasOnboardedInSession } from '@qvo/providers/embed/useHasOnboardedInSession';

import {
  ConfirmSchedulePageContainer,
  type ConfirmSchedulePageContainerProps,
} from '../ConfirmSchedulePageContainer';

/** The last step of the embedded onboarding, where the renter can also turn rent autopay off. */
export function EmbedOnboardingConfirmSchedulePageContainer(
  props: ConfirmSchedulePageContainerProps,
) {
  const { clientId } = useEmbed();
  const screens = useOnboardingScreens();
  const embedEvents = useEmbedIframeEvents();
  const { isOnboarding } = useUserOnboardingFlow();
  const { isHDYHAUEmbedEnabled } = useHowDidYouHearAboutUs();
  const { setHasOnboardedInSession } = useHasOnboardedInSession();
  // The submit button below stays disabled while the account loads, because turning autopay off
  // needs the account's id.
  const { billerAccountPublicId = '', isLoading } = useAccount();
  const bill = useBillStatus();
  const { mutateAsync: setAutopayStatus, isPending } = useSetAutopayStatus();
  const [isRentAutopayToggleOn, setIsRentAutopayToggleOn] = useState(true);

  /** Resolves to whether the survey may follow. During an open period, paying comes first. */
  const applyAutopayChoice = async () => {
    // Leaving the toggle on fires the event but sends no request, so this page can switch autopay
    // off but does not switch it on.
    if (isRentAutopayToggleOn) {
      embedEvents.fireEmbedEventOnboardedWithAutopayOn();
      return true;
    }
    embedEvents.fireEmbedEventOnboardedWithAutopayOff();
    // This is awaited before the bill is read. If the request fails, the rejection also ends
    // onAccepted, and the user is not moved on.
    await setAutopayStatus({
      pathParams: { billerAccountPublicId },
      data: { status: AutopayStatusStatus.DISABLED },
    });
    // The bill is read again so that the dates are current after the change. Dates that isOpenBP
    // accepts give false, and so does having no data, so in doubt the survey is skipped.
    const { data } = await bill.refetch();
    return data ? !isOpenBP(data.bpStartDate, data.bpEndDate) : false;
  };

  // The survey needs three things: the user is still onboarding, it is enabled, and the autopay
  // step allows it. It is told to finish on the congratulations screen, so both routes end in the
  // same place.
  const onAccepted = async () => {
    const maySurvey = await applyAutopayChoice();
    if (isOnboarding) await setHasOnboardedInSession();
    router.push(
      isOnboarding && isHDYHAUEmbedEnabled && maySurvey
        ? {
            pathname: Screens.EMBED_HOW_DID_YOU_HEAR_ABOUT_US,
            params: { redirectOnFinishRoute: Screens.EMBED_CONGRATS },
          }
        : Screens.EMBED_CONGRATS,
    );
  };

  // The caller's props are spread first, so the ones set here win.
  return (
    <ConfirmSchedulePageContainer
      {...props}
      showRentAutopayToggle
      isRentAutopayToggleOn={isRentAutopayToggleOn}
      onRentAutopayToggleChanged={setIsRentAutopayToggleOn}
      isPrimaryButtonDisabled={isLoading}
      isPrimaryButtonLoading={isPending || bill.isLoading}
      onSubmitCTAClickEventProperties={{ isRentAutopayToggleOn, embed: clientId }}
      onChangeCardClicked={() => router.push(screens.ONBOARDING_CHANGE_CARD)}
      onAcceptOfferSuccess={onAccepted}
    />
  );
}
