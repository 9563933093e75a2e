/*
 * Picks the page on which a renter re-enters the landlord step. The component gathers two stored
 * flags and, in a relink with a known biller account, the connection status from the server.
 * findLandlordScreen then turns these into one of the screens passed as props, or into undefined,
 * in which case nothing is rendered until a later render has more to go on.
 */
import { Redirect } from '@qvo/navigation/Redirect';
import { useGetP2PConnectionStatus } from '@qvo/providers/api/codegen/billers/billers';
import type { P2PConnectionStatus } from '@qvo/providers/api/codegen/models';
import { P2PConnectionStatusStep } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusStep';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

export interface P2PPropertyConfirmationProps {
  /**
   * Without it, an unseen approval is skipped and the later rules decide.
   */
  approvedScreen?: string;
  waitingForPropertyScreen: string;
  propertyAcceptScreen: string;
  invitePropertySetUpScreen: string;
}

interface Progress {
  /** Stored flags, undefined while they load. */
  isWaiting?: string;
  hasSeenApproval?: string;
  connection?: P2PConnectionStatus | null;
}

export function findLandlordScreen(
  { isWaiting, hasSeenApproval, connection }: Progress,
  screens: P2PPropertyConfirmationProps,
): string | undefined {
  // The flags are strings, so a stored 'false' is truthy and passes; a flag that is still
  // undefined stops here. Deciding before both are loaded could redirect to the wrong page.
  if (!isWaiting || !hasSeenApproval) return undefined;
  if (hasSeenApproval === 'false' && screens.approvedScreen) return screens.approvedScreen;
  // The server's step outranks the stored flag: with isWaiting 'false' and
  // WAITING_FOR_ACCEPT_OFFER the renter goes to the accept screen. A connection without a flow, or
  // with another step, falls through to the flag.
  if (connection?.flow) {
    const { WAITING_FOR_PROPERTY, WAITING_FOR_ACCEPT_OFFER } = P2PConnectionStatusStep;
    if (connection.step === WAITING_FOR_PROPERTY) return screens.waitingForPropertyScreen;
    if (connection.step === WAITING_FOR_ACCEPT_OFFER) return screens.propertyAcceptScreen;
  }
  if (isWaiting === 'true') return screens.waitingForPropertyScreen;
  return isWaiting === 'false' ? screens.invitePropertySetUpScreen : undefined;
}

/** The entry route of the landlord step. Redirects to wherever the renter left off. */
export function P2PPropertyConfirmation(screens: P2PPropertyConfirmationProps) {
  const { isRelink } = useUserOnboardingFlow();
  const { productConnection } = useProductConnection(ProductConnectionStatus.PENDING);
  const { billerAccountPublicId } = productConnection?.billerConnection ?? {};
  const { data: connection } = useGetP2PConnectionStatus(
    { billerAccountPublicId },
    { query: { enabled: isRelink && Boolean(billerAccountPublicId) } },
  );
  const [isWaiting] = usePersistentState({
    key: PersistKey.P2P_WAITING_FOR_PROPERTY_TO_CONFIRM,
    defaultValue: 'false',
  });
  const [hasSeenApproval] = usePersistentState({
    key: PersistKey.P2P_HAS_SEEN_INITIAL_APPROVED_SCREEN,
    defaultValue: 'false',
  });

  const screen = findLandlordScreen({ isWaiting, hasSeenApproval, connection }, screens);
  return screen ? <Redirect href={screen} /> : null;
}
