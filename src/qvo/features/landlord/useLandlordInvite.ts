import { useTranslation } from 'react-i18next';

import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { shareText } from '@qvo/services/share/share';

import { useGenerateLandlordLink } from './useGenerateLandlordLink';

/** Where the service may not cause text messages to people who did not ask for them. */
const STATES_WITHOUT_TEXT_MESSAGES: readonly (string | undefined)[] = ['WA', 'CT'];

interface Options {
  billerAccountPublicId: string | undefined;
  /** Tells the landlord whose invite it is. */
  addressLine1: string | undefined;
}

/** The invite that the renter hands on to the landlord. */
export function useLandlordInvite({ billerAccountPublicId, addressLine1 = '' }: Options) {
  const { t } = useTranslation('inviteProperty');
  const { customer } = useAccount();
  const { inviteLink, retry, forget } = useGenerateLandlordLink(billerAccountPublicId);

  /** Without a link nothing is shared: the press asks for one. */
  const share = async (): Promise<'shared' | 'failed' | 'noLink'> => {
    if (!inviteLink) {
      void retry();
      return 'noLink';
    }
    const { firstName = '' } = customer ?? {};
    const text = t('inviteProperty.shareMessage', { firstName, addressLine1 });
    return (await shareText(`${text}\n\n${inviteLink}`)) ? 'shared' : 'failed';
  };

  return {
    inviteLink,
    retry,
    forget,
    share,
    canShare: !STATES_WITHOUT_TEXT_MESSAGES.includes(customer?.address?.state),
  };
}
