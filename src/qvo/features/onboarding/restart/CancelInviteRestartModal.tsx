/*
 * Shows a bottom sheet in which the user either confirms cancelling the landlord invite, backs
 * out, or copies the invite link to send it again. A tap on the link travels from the nudge, which
 * receives showToast from the toast wrapper around it, up to copyLink, which does the clipboard
 * work and triggers the toast. The sheet neither cancels the invite nor closes itself: both
 * buttons log an event and hand over to the parent's callbacks.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Button } from '@qvo/design-system/buttons/Button';
import {
  ContextualToast,
  type ToastTriggerProps,
} from '@qvo/design-system/buttons/ContextualToast';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Stack } from '@qvo/design-system/layout/Stack';
import { NudgeBanner, NudgeBannerGraphic } from '@qvo/design-system/pickers/NudgeBanner';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useGenerateLandlordLink } from '@qvo/providers/api/hooks/useGenerateLandlordLink';
import { Trans } from '@qvo/locales/Trans';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { copyText } from '@qvo/services/clipboard/clipboard';

const {
  P2pCancelInviteRestartCtaClickedAnalyticsEvent,
  P2pCancelInviteRestartModalCancelClickedAnalyticsEvent,
  P2pCancelInviteRestartModalCopyLinkClickedAnalyticsEvent,
} = AnalyticsV2.OnboardingP2PEvents;

interface Props {
  /**
   * Passed straight to the BottomSheet, so the parent holds the sheet's handle.
   */
  ref?: Ref<ModalHandle>;
  /**
   * Also the prefix for the two buttons: a value of "x" gives "x-cta" and "x-cancel-link". The ids
   * of the toast, the nudge and the copy link are fixed.
   */
  testID: string;
  onCtaPress: () => void;
  onCancel: () => void;
}

/** Confirms canceling the landlord invite, and offers its link to resend instead. */
export function CancelInviteRestartModal({ ref, testID, onCtaPress, onCancel }: Props) {
  const { t } = useTranslation('helpMenuModal');
  const { logEvent } = useAnalytics();
  const { billerAccountPublicId } = useAccount();
  const { inviteLink } = useGenerateLandlordLink(billerAccountPublicId);
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();

  // The tap is logged before the link is checked, so the event counts attempts and not successful
  // copies.
  const copyLink = async (showToast?: () => void) => {
    void logEvent(P2pCancelInviteRestartModalCopyLinkClickedAnalyticsEvent({ flow }));
    // The toast needs both a link and a copyText that resolved to true. While inviteLink is empty,
    // the clipboard is left alone and no toast claims otherwise.
    if (inviteLink && (await copyText(inviteLink))) showToast?.();
  };
  // Logging is not awaited here or in cancel, so the parent's callback runs without waiting for
  // the event to be sent.
  const confirm = () => {
    void logEvent(P2pCancelInviteRestartCtaClickedAnalyticsEvent({ flow }));
    onCtaPress();
  };
  const cancel = () => {
    void logEvent(P2pCancelInviteRestartModalCancelClickedAnalyticsEvent({ flow }));
    onCancel();
  };

  return (
    <BottomSheet ref={ref} variant="custom" testID={testID}>
      <Stack space={6} paddingX={6} paddingTop={4} paddingBottom={4}>
        <Typography type="page.title">{t('p2pCancelModal.title')}</Typography>
        <Typography>{t('p2pCancelModal.description')}</Typography>
        <ContextualToast
          testID="copy-toast"
          translationNamespace="helpMenuModal"
          translationKey="p2pCancelModal.copyToast"
          variant="dark"
        >
          <CopyLinkNudge onCopy={(showToast) => void copyLink(showToast)} />
        </ContextualToast>
        <Stack space={2}>
          <Button label={t('p2pCancelModal.ctaLabel')} onPress={confirm} testID={`${testID}-cta`} />
          <LinkButton
            label={t('p2pCancelModal.cancel')}
            onPress={cancel}
            testID={`${testID}-cancel-link`}
          />
        </Stack>
      </Stack>
    </BottomSheet>
  );
}

/**
 * The modal passes just onCopy; showToast is filled in by the ContextualToast that wraps this
 * element.
 */
interface CopyLinkNudgeProps extends ToastTriggerProps {
  onCopy: (showToast?: () => void) => void;
}

/**
 * The sentence and its tappable part come from one translation, whose bold and linkText tags are
 * replaced by the components below. A translation that lacks the linkText tag would leave nothing
 * to tap.
 */
const CopyLinkNudge = ({ onCopy, showToast }: CopyLinkNudgeProps) => (
  <NudgeBanner
    testID="p2p-cancel-modal-nudge"
    backgroundColor="tokens.surface.brand.subdued"
    graphic={NudgeBannerGraphic.NONE}
  >
    <Typography>
      <Trans
        ns="helpMenuModal"
        i18nKey="p2pCancelModal.nudge"
        components={{
          bold: <Typography weight="bold" />,
          linkText: (
            <LinkText
              inline
              type="body.hyperlink"
              weight="bold"
              color="tokens.text.link.inline"
              onPress={() => onCopy(showToast)}
              testID="copy-invite-link"
            />
          ),
        }}
      />
    </Typography>
  </NudgeBanner>
);
