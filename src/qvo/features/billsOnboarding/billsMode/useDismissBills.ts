import { useReturnToOwnProduct } from '@qvo/navigation/useReturnToOwnProduct';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useEmbedIframeEvents } from '@qvo/providers/embed/useEmbedIframeEvents';

/** Ends the sign-up: closes the partner's frame when embedded, otherwise leaves for home. */
export function useDismissBills() {
  const { isEmbed } = useEmbed();
  const { fireEmbedClosed } = useEmbedIframeEvents();
  const leaveBills = useReturnToOwnProduct();
  return isEmbed ? fireEmbedClosed : () => void leaveBills();
}
