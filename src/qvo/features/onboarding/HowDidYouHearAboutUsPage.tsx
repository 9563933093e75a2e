/*
 * Asks where the user heard about the product, sends the answer and moves on. Choosing an option
 * stores it in useSurvey; submitting starts the request and the navigation side by side, so a slow
 * or failed request does not hold the user up. Skipping logs an event and navigates in the same
 * way without sending an answer.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useMemo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useSurveyResponse } from '@qvo/providers/api/codegen/account/account';
import { getLogger } from '@qvo/utils/logger';

import { BillConnectUnitSelectionListItem } from './BillConnectUnitSelectionListItem';
import { shuffleArray } from './survey/shuffleArray';
import { namedSources, OTHER, sourceTextKeys, type Source } from './survey/sources';

const {
  HdyhauOptionClickedAnalyticsEvent,
  HdyhauResponseFailedAnalyticsEvent,
  HdyhauResponseSuccessfulAnalyticsEvent,
  HdyhauSkippedAnalyticsEvent,
} = AnalyticsV2.UserAttributionEvents;

const logger = getLogger('HowDidYouHearAboutUsPage');

interface Props {
  /** Called after both submit and skip. */
  onNext: () => Promise<void>;
  /**
   * True by default, which leaves the title in place while the inner list scrolls.
   */
  removeScrollView?: boolean;
  useScrollContentStyle?: boolean;
}

export function HowDidYouHearAboutUsPage({
  onNext,
  removeScrollView = true,
  useScrollContentStyle = false,
}: Props) {
  const { t } = useTranslation('howDidYouHearAboutUs');
  const options = useOptions();
  const { source, isBusy, choose, submit, skip } = useSurvey(onNext);
  // Without the page's own scroll view the list scrolls below its title.
  const sizing = removeScrollView ? 'fluid' : undefined;

  return (
    <Page removeScrollView={removeScrollView} useScrollContentStyle={useScrollContentStyle}>
      <Page.Content sizing={sizing}>
        <Stack space={4} sizing={sizing}>
          <Typography type="page.title" align="center" testID="hdyhau-header">
            {t('header')}
          </Typography>
          <ScrollView keyboardShouldPersistTaps="handled">
            <Stack divider={<Divider />}>
              {options.map(({ id, label }) => (
                <BillConnectUnitSelectionListItem
                  key={id}
                  title={label}
                  textType="header.sm"
                  selected={id === source}
                  onPress={() => choose(id)}
                  testID={`hdyhau-option-${id}-button`}
                />
              ))}
            </Stack>
          </ScrollView>
        </Stack>
      </Page.Content>
      <Page.Footer shadow>
        <Button
          type="default"
          label={t('continueButtonLabel')}
          accessibilityLabel={t('continueButtonLabel')}
          accessibilityHint={t('continueButtonHint')}
          disabled={!source}
          loading={isBusy}
          onPress={submit}
          testID="hdyhau-continue-button"
        />
        <LinkButton
          label={t('skipButtonLabel')}
          accessibilityLabel={t('skipButtonLabel')}
          accessibilityHint={t('skipButtonHint')}
          onPress={skip}
          testID="hdyhau-skip-button"
        />
      </Page.Footer>
    </Page>
  );
}

/** Shuffled to avoid position bias; "Other" stays last. */
function useOptions() {
  // The memo keeps the order stable while the user picks, since a new shuffle on each render would
  // move the rows under their finger. A new t function reshuffles. An empty translation falls back
  // to the source's ID.
  const { t } = useTranslation('howDidYouHearAboutUs');
  return useMemo(
    () =>
      [...shuffleArray(namedSources), OTHER].map((id) => ({
        id,
        label: t(sourceTextKeys[id]) || id,
      })),
    [t],
  );
}

/**
 * Holds the chosen source and the one-time send, and shares one busy state between submit and
 * skip.
 */
function useSurvey(onNext: () => Promise<void>) {
  const { logEvent } = useAnalytics();
  const { mutateAsync: respond } = useSurveyResponse();
  const [source, setSource] = useState<Source>();
  const { isBusy, run } = useBusyUntilAway();
  // A ref rather than state because it changes at once: a second press before the next render
  // already sees true. It is never reset, so a failed answer is not sent again from this mount.
  const isSent = useRef(false);

  const choose = (id: Source) => {
    // After sending, the selection is frozen so that the screen keeps showing the answer that was
    // sent.
    if (isSent.current) return;
    // Logs the first choice only. Picking one option and then another changes the source but adds
    // no second event.
    if (!source) void logEvent(HdyhauOptionClickedAnalyticsEvent({ response_selected: id }));
    setSource(id);
  };

  const send = async () => {
    // Also covers a call without a choice, although the button is disabled until there is one.
    if (!source || isSent.current) return;
    isSent.current = true;
    try {
      await respond({ data: { sourceName: source } });
      void logEvent(HdyhauResponseSuccessfulAnalyticsEvent({ response_selected: source }));
    } catch (error) {
      // The failure ends here, in an event and a log entry. submit does not await this function,
      // so a rethrow would become an unhandled rejection.
      void logEvent(HdyhauResponseFailedAnalyticsEvent({ response_selected: source }));
      logger.error('Error while submitting survey response', undefined, error);
    }
  };

  // Tells run that the navigation went through; if onNext rejects, true is never returned.
  const goOn = async () => {
    await onNext();
    return true;
  };
  // send runs synchronously up to its request, so the answer is marked as sent before the
  // navigation starts.
  const submit = () => {
    void send();
    void run(goOn);
  };
  const skip = () => {
    void logEvent(HdyhauSkippedAnalyticsEvent());
    void run(goOn);
  };
  return { source, isBusy, choose, submit, skip };
}
