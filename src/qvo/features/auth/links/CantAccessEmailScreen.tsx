/*
 * Lists three numbered steps for reaching support, with a button that copies a prepared message
 * and footer buttons that open the chatbot or go back. Copying and opening the chat are
 * independent, so the user can do either without the other. The toast belongs to
 * `ContextualToast`, which hands its child a `showToast` function to call after a successful copy.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import DocumentScanningAnimation from '@qvo/assets/animations/DocumentScanningAnimation';
import { ArrowTopRightOnSquareIcon, ContentCopyIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import {
  ContextualToast,
  type ToastTriggerProps,
} from '@qvo/design-system/buttons/ContextualToast';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { copyText } from '@qvo/services/clipboard/clipboard';
import { playSuccessHaptic } from '@qvo/services/haptics/haptics';

/**
 * Each entry serves as translation key and React key, and its position gives the number: 'step1'
 * at index 0 becomes "1." with the test ID `cant-access-email-step-1`. Reordering the list
 * therefore renumbers the steps.
 */
const STEPS = ['step1', 'step2', 'step3'] as const;

const { Email2faCantAccessEmailClickedAnalyticsEvent } = AnalyticsV2.Email2faEvents;

/** Points users who lost access to their email to support chat. */
export function CantAccessEmailScreen() {
  const { t } = useTranslation('authEmail2fa', { keyPrefix: 'cantAccessScreen' });
  const { logEvent } = useAnalytics();
  const { openChatbot } = useHelpLinks();

  // The click is logged before the chat is opened, so it counts even if opening fails.
  const openChat = () => {
    logEvent(Email2faCantAccessEmailClickedAnalyticsEvent({ object_name: 'open_chat_cta' }));
    void openChatbot();
  };
  return (
    <Page backgroundColor="lighter" stickyFooter>
      <Page.Content>
        <Stack space={6} align="center">
          <DocumentScanningAnimation />
          <Typography type="page.title" align="center" testID="cant-access-email-title">
            {t('title')}
          </Typography>
          {STEPS.map((step, index) => (
            <NumberedStep
              key={step}
              number={`${index + 1}.`}
              text={t(step)}
              testID={`cant-access-email-step-${index + 1}`}
            />
          ))}
          <ContextualToast
            translationNamespace="authEmail2fa"
            translationKey="cantAccessScreen.copied"
            position="top"
            testID="copy-chat-message"
          >
            <CopyPromptButton />
          </ContextualToast>
        </Stack>
      </Page.Content>
      <Page.Footer>
        <Stack space={4}>
          <Button
            label={t('openChat')}
            Icon={ArrowTopRightOnSquareIcon}
            iconPosition="right"
            onPress={openChat}
            testID="open-chat-button"
          />
          <Button
            label={t('goBack')}
            color="secondary"
            onPress={() => goBackOr(Screens.AUTH)}
            testID="go-back-button"
          />
        </Stack>
      </Page.Footer>
    </Page>
  );
}

interface NumberedStepProps {
  /**
   * Already formatted with its full stop, such as "1.", and not a numeric value.
   */
  number: string;
  text: string;
  testID: string;
}

/**
 * Number and text are joined into one string, so they form a single piece of text, "1. " followed
 * by the step.
 */
const NumberedStep = ({ number, text, testID }: NumberedStepProps) => (
  <Typography align="center" testID={testID}>
    {`${number} ${text}`}
  </Typography>
);

/**
 * `showToast` comes from the surrounding `ContextualToast` and not from the JSX above, where the
 * button is written without props. Moved out of that wrapper, the button would still copy but show
 * no toast.
 */
function CopyPromptButton({ showToast }: ToastTriggerProps) {
  const { t } = useTranslation('authEmail2fa', { keyPrefix: 'cantAccessScreen' });
  const copy = async () => {
    // A copy that did not succeed ends here without haptic or toast, so the user is never told
    // that something was copied when it was not.
    if (!(await copyText(t('step2CopyText')))) return;
    // Not awaited, so the toast does not have to wait for the vibration to finish.
    void playSuccessHaptic();
    showToast?.();
  };
  return (
    <LinkButton
      label={t('copyPrompt')}
      leftIcon={<ContentCopyIcon />}
      onPress={() => void copy()}
      testID="copy-chat-message-button"
    />
  );
}
