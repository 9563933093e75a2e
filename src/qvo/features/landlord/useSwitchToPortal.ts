/*
 * Runs the change from landlord invite to rent portal as one ordered sequence. The server cancel
 * comes before the local clean-up, so a failed cancel leaves the waiting flag and the open sheet
 * as they were. Navigation comes last, when the stored flag and, in server-driven flows, the flow
 * status have been brought up to date.
 */
import { useQueryClient } from '@tanstack/react-query';
import { usePathname } from 'expo-router';

import { toOAAddressParams, type OAAddress } from '@qvo/features/property/oaAddressParams';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { router } from '@qvo/navigation/router';
import { FLOWS_PREFIX } from '@qvo/navigation/types';
import { getGetOnboardingFlowStatusQueryKey } from '@qvo/providers/api/codegen/account/account';
import { useCancelLandlordInviteLink } from '@qvo/providers/api/codegen/billers/billers';
import type { Address } from '@qvo/providers/api/codegen/models';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import {
  usePersistentObjectState,
  usePersistentState,
} from '@qvo/utils/storage/usePersistentState';

import type { useLandlordInvite } from './useLandlordInvite';
import { useLandlordScreens } from './useLandlordScreens';

interface Options {
  invite: ReturnType<typeof useLandlordInvite>;
  billerAddress: Address | undefined;
  closeModal: () => void;
}

/** Cancels the landlord invite and switches to the rent portal. */
export function useSwitchToPortal({ invite, billerAddress, closeModal }: Options) {
  const queryClient = useQueryClient();
  const isServerDriven = usePathname().startsWith(FLOWS_PREFIX);
  const screens = useLandlordScreens();
  const { mutateAsync: cancelInvite } = useCancelLandlordInviteLink();
  const [typedAddress] = usePersistentObjectState<OAAddress>({
    key: PersistKey.ORVA_VOZEZARE_ADDRESS_ENTRY,
  });
  // Set on mount, so that a restart returns to the waiting page.
  const [, setIsWaiting] = usePersistentState({
    key: PersistKey.P2P_WAITING_FOR_PROPERTY_TO_CONFIRM,
    initialValue: 'true',
  });
  const { isBusy, run } = useBusyUntilAway();

  const switchToPortal = () =>
    run(async () => {
      await invite.settle();
      try {
        await cancelInvite();
      } catch {
        // The sheet stays open for another try.
        return false;
      }
      invite.forget();
      // The flag is stored as text, hence 'false' in quotes. Awaited so that the write is done
      // before the screen changes.
      await setIsWaiting('false');
      if (isServerDriven) {
        // Awaited so that the next screen starts from the status after the cancel. By default
        // refetchQueries does not reject when a request fails, so the switch still goes on.
        await queryClient.refetchQueries({ queryKey: getGetOnboardingFlowStatusQueryKey() });
      }
      closeModal();
      // An address the user typed earlier wins over the biller's; with neither, the parameters are
      // built from an empty object.
      router.push({
        pathname: screens.portalIntro,
        params: toOAAddressParams(typedAddress ?? billerAddress ?? {}),
      });
      return true;
    });

  return { isBusy, switchToPortal: () => void switchToPortal() };
}
