/*
 * Combines the landlord's invite link with a translated message and hands both to the share sheet.
 * The three results of sharing let the caller tell a missing link from a failed share.
 */
import { useTranslation } from 'react-i18next';

import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { shareText } from '@qvo/services/share/share';
import { useGenerateLandlordLink } from '@qvo/providers/api/hooks/useGenerateLandlordLink';

/** These states ban unsolicited text messages. */
const STATES_WITHOUT_TEXT_MESSAGES: readonly (string | undefined)[] = ['WA', 'CT'];

interface Options {
  billerAccountPublicId: string | undefined;
  /** Goes into the share message. */
  addressLine1: string | undefined;
}

export function useLandlordInvite({ billerAccountPublicId, addressLine1 = '' }: Options) {
  const { t } = useTranslation('inviteProperty');
  const { customer } = useAccount();
  const { inviteLink, retry, settle, forget } = useGenerateLandlordLink(billerAccountPublicId);

  /** Without a link, this requests one instead of sharing. */
  const share = async (): Promise<'shared' | 'failed' | 'noLink'> => {
    if (!inviteLink) {
      // Not awaited: this press ends without sharing, and a later one shares once the link has
      // arrived.
      void retry();
      return 'noLink';
    }
    const { firstName = '' } = customer ?? {};
    const text = t('inviteProperty.shareMessage', { firstName, addressLine1 });
    return (await shareText(`${text}\n\n${inviteLink}`)) ? 'shared' : 'failed';
  };

  // The customer's state decides canShare: 'CT' gives false, 'NY' gives true. Sharing itself does
  // not check it, so that is up to the caller.
  return {
    inviteLink,
    retry,
    settle,
    forget,
    share,
    canShare: !STATES_WITHOUT_TEXT_MESSAGES.includes(customer?.address?.state),
  };
}
