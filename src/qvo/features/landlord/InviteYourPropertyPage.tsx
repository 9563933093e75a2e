/*
 * Shows the page where a renter invites the landlord by sharing or copying a link. The invite hook
 * supplies the link and the share action for the renter's address. A successful share or a copy
 * sets isInvited, which unlocks the continue button leading to the reminder screen.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ShareIcon, UsersImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { CopyLinkButton } from '@qvo/design-system/buttons/CopyLinkButton';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

import { useLandlordInvite } from './useLandlordInvite';
import { useLandlordScreens } from './useLandlordScreens';

const {
  P2pInviteYourPropertyCopyLinkClickedAnalyticsEvent,
  P2pInviteYourPropertyCtaClickedAnalyticsEvent,
  P2pInviteYourPropertyShareClickedAnalyticsEvent,
} = AnalyticsV2.OnboardingP2PEvents;
const { stacks } = getTheme().spacing;

const logger = getLogger('InviteYourPropertyPage');

export function InviteYourPropertyPage() {
  const { t } = useTranslation('inviteProperty');
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();
  const screens = useLandlordScreens();
  const { inviteLink, retry, share, canShare } = useInvite();
  // Lives only as long as the page is mounted, so a fresh visit starts with the continue button
  // disabled.
  const [isInvited, setIsInvited] = useState(false);

  // The click is logged before the outcome is known, so the event counts attempts. Logging is not
  // awaited and does not hold up the share.
  const shareInvite = async () => {
    void logEvent(P2pInviteYourPropertyShareClickedAnalyticsEvent({ flow }));
    const outcome = await share();
    // Any other outcome changes nothing and is not logged as an error, so the renter can try
    // again.
    if (outcome === 'shared') setIsInvited(true);
    else if (outcome === 'failed') logger.error('Error sharing');
  };
  // A copy unlocks the next step at once, as the app cannot tell whether the link is ever sent on.
  const noteCopy = () => {
    void logEvent(P2pInviteYourPropertyCopyLinkClickedAnalyticsEvent({ flow }));
    setIsInvited(true);
  };
  // The page is replaced rather than pushed over, so going back from the reminder does not return
  // here.
  const proceed = () => {
    void logEvent(P2pInviteYourPropertyCtaClickedAnalyticsEvent({ flow }));
    router.replace(screens.remind);
  };

  // Where sharing is not possible, the share button gives way to a disclaimer in the footer, and
  // copying becomes the way to unlock the continue button. A press on the copy button without a
  // link calls retry.
  return (
    <Page>
      <Page.Content gap={stacks.spacing_150}>
        <LargeHeading
          Icon={UsersImage}
          title={t('inviteProperty.title')}
          subtitle={t('inviteProperty.subtitle')}
          testID="invite-property-heading"
        />
        {canShare ? (
          <Button
            label={t('inviteProperty.shareCTA')}
            Icon={ShareIcon}
            iconSize="sm"
            onPress={() => void shareInvite()}
            testID="share-button"
          />
        ) : null}
        <CopyLinkButton
          testID="copy-button"
          link={inviteLink}
          backgroundColor="tokens.surface.brand.subdued"
          onMissingLink={retry}
          onCopy={noteCopy}
        />
      </Page.Content>
      <Page.Footer gap={stacks.spacing_100}>
        {canShare ? null : (
          <Typography type="body.sm" color="tokens.text.subdued">
            {t('waitingForPropertyToConfirm.inviteDisclaimer')}
          </Typography>
        )}
        <Button
          label={t('inviteProperty.continueCTA')}
          disabled={!isInvited}
          onPress={proceed}
          testID="continue-button"
        />
      </Page.Footer>
    </Page>
  );
}

/**
 * Picks the address that the invite is made for: the customer's own during onboarding, otherwise
 * that of the pending connection.
 */
function useInvite() {
  const { isOnboarding } = useUserOnboardingFlow();
  const { billerAccountPublicId, customer } = useAccount();
  const { productConnection: pending } = useProductConnection(ProductConnectionStatus.PENDING);
  // An existing customer's account still has the previous address.
  const address = isOnboarding ? customer?.address : pending?.billerConnection?.billerAddress;
  // The address line is undefined until its source has loaded, so the invite hook has to accept
  // that.
  return useLandlordInvite({ billerAccountPublicId, addressLine1: address?.addressLine1 });
}
