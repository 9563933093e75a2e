/*
 * Explains the split payment in steps and leads on to the schedule page. The bill in progress
 * decides the content: a virtual card biller gets three numbered steps, any other gets titled
 * blocks that mention the biller by name. The onboarding flow decides the analytics, since the OA
 * flow has its own click event and is the only one that logs a view here. Until the bill has
 * loaded there is just a spinner, and a bill without a biller name redirects to the error screen.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ArrowRightCircleIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { NumberedList } from '@qvo/design-system/cards/NumberedList';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { Redirect } from '@qvo/navigation/Redirect';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';

import { useBillInProgress } from '../shared/useBillInProgress';

const { CcOaOaEducationClickedAnalyticsEvent, CcOaScreenOaEducationViewedAnalyticsEvent } =
  AnalyticsV2.ControlCenterOaBillsEvents;
const { CcHowSplittingWorksClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;

/** Explains how the bill gets paid and repaid, which depends on the way the biller is paid. */
export function HowSplittingWorksPage() {
  const { t } = useTranslation('howSplittingWorks');
  const { logEvent } = useAnalytics();
  const screens = useOnboardingScreens();
  const { isInBillsOaOnboarding: isOa } = useBillsOnboarding();
  const { bill, isLoading } = useBillInProgress();

  // An effect event sees the latest `logEvent` without being a dependency, so a new `logEvent`
  // function on a later render does not log the view twice.
  const logView = useEffectEvent(() => void logEvent(CcOaScreenOaEducationViewedAnalyticsEvent()));
  useEffect(() => {
    // Waits for the bill, so the time behind the spinner does not count as a view. If the flow is
    // recognized as OA only later, the effect runs again and logs then.
    if (isOa && !isLoading) logView();
  }, [isOa, isLoading]);

  const goOn = () => {
    // Both events take the same `object_name`, so only the event differs between the flows.
    const clicked = isOa
      ? CcOaOaEducationClickedAnalyticsEvent
      : CcHowSplittingWorksClickedAnalyticsEvent;
    void logEvent(clicked({ object_name: 'continue' }));
    router.navigate(screens.ONBOARDING_BILLS_CUSTOMIZE_SCHEDULE);
  };

  if (isLoading) return <FullScreenLoadingSpinner testID="how-splitting-works-loading-spinner" />;
  // Must follow the loading check, because the bill can be undefined until then. It also
  // guarantees the name that `BankAccountSteps` requires as a string.
  if (!bill?.billerName) return <Redirect href={Screens.EMBED_SOMETHING_WENT_WRONG} />;
  // Only an explicit VIRTUAL_CARD selects the card steps. A missing pay type or any other value
  // falls through to the bank account steps.
  return (
    <Page backgroundColor="brand" testID="how-splitting-works-page">
      <Page.Content gap={6} paddingTop={8}>
        <Typography type="hero.md" align="center">
          {t('title')}
        </Typography>
        <Surface radius="lg" padding={4}>
          {bill.orvaVozezarePayType === BillStatusOrvaVozezarePayType.VIRTUAL_CARD ? (
            <VirtualCardSteps />
          ) : (
            <BankAccountSteps billerName={bill.billerName} />
          )}
        </Surface>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button
          label={t('continueButtonLabel')}
          onPress={goOn}
          testID="how-splitting-works-continue-button"
        />
      </Page.Footer>
    </Page>
  );
}

/**
 * Each number becomes part of a translation key: step 2 reads
 * `instructions.virtualCard.2.content`. A fourth step therefore needs both a new number in the
 * array and a text under that key. `Trans` lets the translation itself mark which words are bold.
 */
const VirtualCardSteps = () => (
  <NumberedList
    useDivider
    listStyles={{ marginTop: 0 }}
    stepStyles={{ marginY: 3 }}
    numberStyles={{ backgroundColor: getTheme().colors.tokens['surface.brand.darkest'] }}
  >
    {[1, 2, 3].map((step) => (
      <Typography key={step}>
        <Trans
          ns="howSplittingWorks"
          i18nKey={`instructions.virtualCard.${step}.content`}
          components={{ bold: <Typography type="body.bold" /> }}
        />
      </Typography>
    ))}
  </NumberedList>
);

/**
 * Keys are relative to the prefix, so `1.title` reads `instructions.dda.1.title`. Only the first
 * block uses the biller's name, and the third has no title.
 */
function BankAccountSteps({ billerName }: { billerName: string }) {
  const { t } = useTranslation('howSplittingWorks', { keyPrefix: 'instructions.dda' });
  return (
    <Stack space={4} divider={<Divider />}>
      <Block title={t('1.title', { billerName })} text={t('1.content', { billerName })} />
      <Block title={t('2.title')} text={t('2.content')} />
      <Block text={t('3.content')} />
    </Stack>
  );
}

/**
 * Without a title no element is rendered for it, so the stack has no empty first row and the text
 * starts at the top.
 */
const Block = ({ title, text }: { title?: string; text: string }) => (
  <Stack space={3}>
    {title ? <Typography type="section.title">{title}</Typography> : null}
    <Stack horizontal space={3}>
      <ArrowRightCircleIcon width={24} height={24} />
      <Box sizing="fluid">
        <Typography>{text}</Typography>
      </Box>
    </Stack>
  </Stack>
);
