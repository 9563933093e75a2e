/*
 * Keeps the renter on hold until the landlord confirms, and offers ways to send the invite again
 * or give it up. The pending connection supplies the account id and address, from which
 * useLandlordInvite prepares the link that the share and copy buttons use. useLeaveWhenConfirmed
 * gets the same account id and moves the renter on without a press. The banner opens a sheet whose
 * primary button cancels the invite and switches to the rent portal through useSwitchToPortal.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { ClockImage, ShareIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { CopyLinkButton } from '@qvo/design-system/buttons/CopyLinkButton';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Page } from '@qvo/design-system/page/Page';
import { NudgeBanner, NudgeBannerIcon } from '@qvo/design-system/pickers/NudgeBanner';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

import { useLandlordInvite } from './useLandlordInvite';
import { useLeaveWhenConfirmed } from './useLeaveWhenConfirmed';
import { useSwitchToPortal } from './useSwitchToPortal';

const {
  P2pSetupGotoHomeClickedAnalyticsEvent,
  P2pWaitingForPropertyToConfirmCopyLinkClickedAnalyticsEvent,
  P2pWaitingForPropertyToConfirmShareClickedAnalyticsEvent,
} = AnalyticsV2.OnboardingP2PEvents;
const { stacks } = getTheme().spacing;

const logger = getLogger('WaitingForPropertyToConfirmPage');

/** Shown until the landlord has signed up and confirmed the rent. */
export function WaitingForPropertyToConfirmPage() {
  const { t } = useTranslation('inviteProperty', { keyPrefix: 'waitingForPropertyToConfirm' });
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow, isOnboarding, isRelink } = useUserOnboardingFlow();
  const { productConnection: pending } = useProductConnection(ProductConnectionStatus.PENDING);
  // While no pending connection is known, both values are undefined. The hooks below are called
  // with them all the same, since React does not allow calling hooks conditionally.
  const { billerAccountPublicId, billerAddress } = pending?.billerConnection ?? {};
  const { modalRef, openModal, closeModal } = useModalRef();

  const invite = useLandlordInvite({
    billerAccountPublicId,
    addressLine1: billerAddress?.addressLine1,
  });
  // Filled by the reminder page after a mail was sent successfully. A renter who skipped that page
  // without an earlier address gets no email line.
  const [landlordEmail] = usePersistentState({ key: PersistKey.P2P_LANDLORD_EMAIL });
  // Receives the invite as well, because its link may still be under way when the renter switches.
  // The tests expect no invitation to be left on the account even if the link arrives afterwards.
  const { isBusy, switchToPortal } = useSwitchToPortal({ invite, billerAddress, closeModal });
  useLeaveWhenConfirmed(billerAccountPublicId);

  const shareInvite = async () => {
    void logEvent(P2pWaitingForPropertyToConfirmShareClickedAnalyticsEvent({ flow }));
    // Only 'failed' is logged as an error; any other result passes silently, and the page stays as
    // it is either way.
    if ((await invite.share()) === 'failed') logger.error('Error sharing');
  };
  const noteCopy = () =>
    void logEvent(P2pWaitingForPropertyToConfirmCopyLinkClickedAnalyticsEvent({ flow }));
  // Reached only in a relink, since the button that calls it is rendered in no other flow.
  const goHome = () => {
    void logEvent(P2pSetupGotoHomeClickedAnalyticsEvent({ flow }));
    router.replace(Screens.HOME);
  };

  // Picks the variant of the body text. i18next appends a context to the key, by default after an
  // underscore, so onboarding uses plain body, other flows use body_relinkOrReapply, and an invite
  // that cannot be shared uses body_TCPA whatever the flow.
  const otherwise = isOnboarding ? undefined : 'relinkOrReapply';
  return (
    <Page backgroundColor="brand">
      <Page.Content gap={stacks.spacing_150}>
        <Columns alignX="center">
          <ClockImage testID="waiting-for-property-to-confirm-image" />
        </Columns>
        <Typography type="hero.lg" align="center">
          {t('title')}
        </Typography>
        {landlordEmail ? (
          <SessionReplayMaskAll>
            <Typography type="body.bold" align="center">
              {t('bodyEmail', { email: landlordEmail })}
            </Typography>
          </SessionReplayMaskAll>
        ) : null}
        <Typography align="center">
          {t('body', { context: invite.canShare ? otherwise : 'TCPA' })}
        </Typography>
        {invite.canShare ? (
          <Button
            label={t('shareCTA')}
            Icon={ShareIcon}
            iconSize="sm"
            onPress={() => void shareInvite()}
            testID="share-button"
          />
        ) : null}
        <CopyLinkButton
          testID="copy-button"
          link={invite.inviteLink}
          onMissingLink={invite.retry}
          onCopy={noteCopy}
        />
        {invite.canShare ? null : (
          <Typography type="body.sm" align="center">
            {t('inviteDisclaimer')}
          </Typography>
        )}
        <PortalBanner onPress={openModal} />
        {isRelink ? (
          <LinkButton
            label={t('homeCTA')}
            onPress={goHome}
            testID="waiting-for-property-to-confirm-home-cta"
          />
        ) : null}
      </Page.Content>
      <BottomSheet
        ref={modalRef}
        variant="info"
        title={t('cancelInvite.modal.title')}
        body={t('cancelInvite.modal.description')}
        primaryButtonText={t('cancelInvite.modal.ctaLabel')}
        primaryButtonLoading={isBusy}
        onPrimaryPress={switchToPortal}
        secondaryButtonText={t('cancelInvite.modal.cancel')}
        onSecondaryPress={closeModal}
        testID="cancel-invite-modal"
      />
    </Page>
  );
}

/**
 * The translated sentence carries the tags b and styledLink, which Trans replaces with these
 * elements. Renaming a key here without changing the tag in the translations would lose the link,
 * and with it the page's only way to the cancel sheet.
 */
const PortalBanner = ({ onPress }: { onPress: () => void }) => (
  <NudgeBanner
    icon={NudgeBannerIcon.LIGHTBULB}
    testID="waiting-for-property-to-confirm-info-nudge-banner"
  >
    <Typography type="body.md">
      <Trans
        ns="inviteProperty"
        i18nKey="waitingForPropertyToConfirm.info"
        components={{
          b: <Typography type="body.md.bold" />,
          styledLink: (
            <LinkText
              inline
              type="body.md.hyperlink"
              onPress={onPress}
              testID="invite-property-open-modal-link"
            />
          ),
        }}
      />
    </Typography>
  </NudgeBanner>
);
