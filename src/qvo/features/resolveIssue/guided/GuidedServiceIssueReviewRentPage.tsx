/*
 * Shows the bill's current rent with its breakdown and asks the user to accept or dispute it.
 * Accepting leads to the confirm page. The other button depends on canOverwrite: it opens the page
 * for entering a rent, or else the page about contacting the property. The page itself changes
 * nothing on the bill; each button logs its event and then pushes the next screen.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillBreakdown, BillBreakdownVariant } from '@qvo/features/billDetails/BillBreakdown';
import { useBillDetails } from '@qvo/features/billDetails/useBillDetails';
import { router } from '@qvo/navigation/router';
import { Screens, type ScreenPath } from '@qvo/navigation/types';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { formatDollarAmount } from '@qvo/utils/money';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { BottomContainer } from '../shared/BottomContainer';
import { useGuidedEvents } from './useGuidedEvents';

const { stacks } = getTheme().spacing;
const {
  ReviewRentConfirmClickedAnalyticsEvent,
  ReviewRentContactPropertyClickedAnalyticsEvent,
  ReviewRentUpdateRentClickedAnalyticsEvent,
} = AnalyticsV2.GuidedServiceIssueEvents;

export function GuidedServiceIssueReviewRentPage() {
  const { t } = useTranslation('guidedServiceIssue');
  const bill = useBillStatus();
  // Of the bill details this page uses only postedAt, for the line under the title; BillBreakdown
  // gets no data from here.
  const { postedAt, isLoading: isDetailsLoading } = useBillDetails();
  const { canOverwrite, isLoading, log } = useGuidedEvents();
  // All three reads are awaited because each one shapes the first view. Without the guided state
  // the second button could start as the contact option and switch to the update option under the
  // user's finger; without the details the posted time could appear late and move the amount down.
  const isReady = useIsReadyOnce(!bill.isLoading && !isDetailsLoading && !isLoading);
  if (!isReady) return <FullScreenLoadingSpinner testID="loading-indicator" />;

  // Returns a handler and does nothing itself, so it can be called while rendering without logging
  // or navigating. The event type is taken from log, which limits callers to events of the guided
  // flow. The screen is pushed, so this page stays below it and the user can come back to choose
  // differently.
  const logAndPush = (event: Parameters<typeof log>[0], screen: ScreenPath) => () => {
    log(event);
    router.push(screen);
  };

  // Without a postedAt the whole line is left out, as its text would have a gap. The balance is
  // shown without cents here, while the confirm page formats the same amount with the default
  // options, so the two can look different. Both variants of the second button keep their own
  // label, event, target and test ID together, so a change to one must cover all four.
  return (
    <Page backgroundColor="lighter" stickyFooter>
      <Page.Content>
        <Stack space={stacks.spacing_150}>
          <Typography type="hero.md">{t('reviewRentAmountHeader')}</Typography>
          <Surface
            variant="outlined"
            radius="xl"
            padding={stacks.spacing_100}
            gap={stacks.spacing_50}
          >
            <Typography type="section.title">
              {t('monthRentTitle', { month: bill.month })}
            </Typography>
            {postedAt ? (
              <Typography type="body.sm" color="tokens.text.subdued">
                {t('updatedTimeDescription', { postedAt })}
              </Typography>
            ) : null}
            <Typography type="hero.lg.number">
              {formatDollarAmount(bill.balanceAmount, { showCents: false })}
            </Typography>
            <BillBreakdown
              title={t('reviewRentAmountWhatsIncluded')}
              variant={BillBreakdownVariant.GuidedResolution}
              testID="review-rent-bill-breakdown"
            />
          </Surface>
        </Stack>
      </Page.Content>
      <Page.Footer>
        <BottomContainer
          primaryButton={{
            label: t('reviewRentCta'),
            onPress: logAndPush(
              ReviewRentConfirmClickedAnalyticsEvent,
              Screens.GUIDED_SERVICE_ISSUES_CONFIRM_RENT,
            ),
            testID: 'review-rent-confirm-button',
          }}
          secondaryButton={
            canOverwrite
              ? {
                  label: t('updateRentButton'),
                  onPress: logAndPush(
                    ReviewRentUpdateRentClickedAnalyticsEvent,
                    Screens.GUIDED_SERVICE_ISSUES_UPDATE_RENT,
                  ),
                  testID: 'confirm-rent-update-button',
                }
              : {
                  label: t('somethingLooksWrongButton'),
                  onPress: logAndPush(
                    ReviewRentContactPropertyClickedAnalyticsEvent,
                    Screens.GUIDED_SERVICE_ISSUES_CONTACT_PROPERTY,
                  ),
                  testID: 'something-looks-wrong-button',
                }
          }
          isLinkButton
        />
      </Page.Footer>
    </Page>
  );
}
