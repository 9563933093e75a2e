/*
 * Asks the portal question with two direct buttons and an options sheet, all three ending in the
 * same answer function from usePortalAnswer. That hook also provides the loading flag and the
 * failure modal, so the page keeps no answer state of its own. The sheet can be closed without
 * choosing, in which case nothing is submitted.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { PortalQuestionPropertyImage, QuestionMarkCircleIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { OrvaVozezarePayOptionsModalV2 } from './portalQuestion/OrvaVozezarePayOptionsModalV2';
import {
  OrvaVozezarePortalQuestionValue,
  usePortalAnswer,
  type PortalAnswer,
  type PortalQuestionProps,
} from './portalQuestion/usePortalAnswer';

const { PortalQuestionPaymentOptionsModalOpenedAnalyticsEvent } =
  AnalyticsV2.OnboardingBillConnectEvents;

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

const TEST_ID = 'orva-anywhere-portal-question-v2';

/** This version has no form: one press submits. */
export const OrvaVozezarePortalQuestionPageV2 = (props: PortalQuestionProps) => {
  const { t } = useTranslation('oaPortalQuestionV2');
  const { logEvent } = useAnalytics();
  // One loading flag covers every way of answering. While it is set, the yes button shows its
  // spinner and the no link is disabled, whichever control started the request.
  const { answer, isLoading, failedModal } = usePortalAnswer(props);
  const { modalRef, openModal, closeModal } = useModalRef();

  // Opening goes through this function rather than openModal directly, so that each press on the
  // options link is logged.
  const showOptions = () => {
    logEvent(PortalQuestionPaymentOptionsModalOpenedAnalyticsEvent());
    openModal();
  };
  // Handles a choice made inside the sheet. The sheet is told to close before the answer starts,
  // so it does not stay open for the duration of the request, and progress shows on the page's own
  // buttons.
  const takeChoice = (choice: PortalAnswer) => {
    closeModal();
    void answer(choice);
  };

  // The answer promises are discarded with void because the page does nothing with their result;
  // what the renter sees afterwards comes from isLoading and failedModal.
  return (
    <Page backgroundColor="brand">
      <Page.Content>
        <Stack space={stacks.spacing_150} align="center">
          <PortalQuestionPropertyImage width={330} height={230} />
          <Typography type="hero.lg" align="center">
            {t('title')}
          </Typography>
          <Typography align="center">{t('description')}</Typography>
          <AnimatedPressable
            accessibilityRole="button"
            onPress={showOptions}
            testID={`${TEST_ID}-what-are-my-options`}
          >
            <Columns space={stacks.spacing_50} alignY="center">
              <QuestionMarkCircleIcon width={16} height={16} color={tokens['icon.primary']} />
              <Typography type="body.hyperlink" color="tokens.text.link">
                {t('whatAreMyOptions')}
              </Typography>
            </Columns>
          </AnimatedPressable>
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button
          label={t('yesContinue')}
          color="primary"
          loading={isLoading}
          onPress={() => void answer(OrvaVozezarePortalQuestionValue.YES)}
          testID={`${TEST_ID}-yes-continue`}
        />
        <LinkButton
          label={t('noPayDirectly')}
          disabled={isLoading}
          onPress={() => void answer(OrvaVozezarePortalQuestionValue.NO)}
          testID={`${TEST_ID}-no-pay-directly`}
        />
      </Page.Footer>
      <OrvaVozezarePayOptionsModalV2
        ref={modalRef}
        onContinue={takeChoice}
        onClose={closeModal}
        testID="orva-anywhere-pay-options-modal-v2"
      />
      {failedModal}
    </Page>
  );
};
