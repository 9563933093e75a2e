/*
 * Lets a customer who has accepted the agreements share an invite link or copy it. Both actions
 * come from useReferralShare. Sharing hands over to the share sheet, while copying runs through
 * useCopyLink, which keeps the short-lived note that confirms it. Most presses go through logThen,
 * so the event is sent off before the action starts.
 */
import { Analytics } from '@varno/analytics';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useLoggedScreenView } from '@qvo/analytics/screenViews/useLoggedScreenView';
import { ArrowUpOnSquareWhiteIcon, LinkIconDark, type DrawingProps } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Pill } from '@qvo/design-system/cards/Pill';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Page } from '@qvo/design-system/page/Page';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { RichText } from '@qvo/design-system/theme/RichText';
import { copyText } from '@qvo/services/clipboard/clipboard';
import { openUrl } from '@qvo/utils/links/openUrl';
import { OrvaLink } from '@qvo/utils/links/orvaLink';
import { getLogger } from '@qvo/utils/logger';

import { useReferrals } from '../useReferrals';
import { useReferralShare } from '../useReferralShare';
import { HowItWorksModal } from './HowItWorksModal';
import { Disclaimer, OfferText } from './ReferralTexts';

const { Events, Screens } = Analytics;
const { stacks } = getTheme().spacing;

/**
 * How long the note about the copied link stays on the page.
 */
const COPIED_NOTE_MS = 3_000;

const logger = getLogger('ReferAFriendPage');

/**
 * testID comes after the spread, so it wins over one that the button might pass in the props.
 */
const ShareIcon = (props: DrawingProps) => (
  <ArrowUpOnSquareWhiteIcon {...props} testID="share-your-invite-icon" />
);

/**
 * Takes the link as a function because it is fetched only when the customer presses copy. The
 * caller shows its note for as long as isCopied is true.
 */
function useCopyLink(getLink: () => Promise<string>) {
  const { logEvent } = useAnalytics();
  const [isCopied, setIsCopied] = useState(false);

  useEffect(() => {
    // The effect runs on each change of isCopied, and only the change to true starts a timer.
    // Copying again while the note shows changes no state, so the first timer keeps running:
    // copies at 0 and 2 seconds still end the note at 3.
    if (!isCopied) return undefined;
    const timer = setTimeout(() => setIsCopied(false), COPIED_NOTE_MS);
    // Stops the timer when the page goes away, so it does not set state after that.
    return () => clearTimeout(timer);
  }, [isCopied]);

  const copyLink = async () => {
    try {
      const link = await getLink();
      // Logged once the link is there and before it is copied, so the event does not prove that
      // the clipboard took it.
      void logEvent(Events.REFERRALS_SHARE_LINK_COPIED);
      // The note depends on the result of copyText: a falsy one leaves it hidden without an error
      // in the log.
      if (await copyText(link)) setIsCopied(true);
    } catch (error) {
      // A rejection from getLink or copyText ends here, so the caller can drop the promise with
      // void. The note is not shown.
      logger.error('Error copying the referral link', undefined, error);
    }
  };
  return { isCopied, copyLink };
}

export function ReferAFriendPage() {
  const { t } = useTranslation('referrals');
  const { logEvent } = useAnalytics();
  const { referralsAgreement } = useReferrals();
  const { showShareSheet, getLink } = useReferralShare();
  const { isCopied, copyLink } = useCopyLink(getLink);
  const { modalRef, openModal, closeModal } = useModalRef();
  useLoggedScreenView(Screens.REFERRALS_SHARE_ORVA);

  // Builds a press handler rather than running one, which is why its calls stand directly in the
  // props. The action may be undefined, as with the onPress of an agreement that is not there yet,
  // and the press is then only logged.
  const logThen = (event: string, action?: () => void) => () => {
    void logEvent(event);
    action?.();
  };

  return (
    <Page backgroundColor="dark">
      <Page.Content gap={stacks.spacing_100}>
        <OfferText i18nKey="referAFriendBody" />
        <Columns alignX="center">
          <LinkButton
            label={t('howItWorksLink')}
            onPress={logThen(Events.REFERRALS_SHARE_HOW_IT_WORKS_CLICKED, openModal)}
            testID="how-it-works-modal-link"
          />
        </Columns>
        <NudgeBanner intent={NudgeBannerIntent.BRAND} testID="refer-a-friend-nudge-banner">
          <RichText ns="referrals" i18nKey="nudgeBannerDescription" type="body.md" />
        </NudgeBanner>
        <Button
          label={t('shareYourInviteLink')}
          Icon={ShareIcon}
          onPress={logThen(Events.REFERRALS_SHARE_LINK_SHARED, showShareSheet)}
          testID="share-your-invite-link-button"
        />
        <Button
          color="secondary"
          label={t('copyYourInviteLink')}
          Icon={LinkIconDark}
          onPress={() => void copyLink()}
          testID="copy-your-invite-link-button"
        />
        {isCopied && (
          <Columns alignX="center" accessibilityLiveRegion="polite">
            <Pill label={t('linkCopiedToast')} />
          </Columns>
        )}
      </Page.Content>
      <Page.Footer backgroundColor="dark">
        <Disclaimer
          i18nKey="shareDisclaimer"
          terms={{
            onPress: logThen(Events.REFERRALS_SHARE_TS_AND_CS_CLICKED, referralsAgreement?.onPress),
            testID: 'referrals-main-agreement-link',
          }}
          sweepstakes={{
            // Opens a fixed address and logs nothing here, whereas the welcome page logs the press
            // and opens the raffle agreement from useReferrals.
            onPress: () => openUrl(OrvaLink.REFERRALS_SWEEPSTAKES_TERMS),
            testID: 'referrals-monthly-raffle-link',
          }}
        />
      </Page.Footer>
      <HowItWorksModal ref={modalRef} closeModal={closeModal} />
    </Page>
  );
}
