/*
 * Tells the user to take the matter up outside the app, giving the bill's bpEndDate as the day to
 * go by. The two footer buttons are the ways on: one logs and goes home, the other logs and opens
 * the chatbot.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { formatLocalDate, getEasternDay } from '@qvo/utils/dates';

import { BottomContainer } from '../shared/BottomContainer';
import { useGuidedEvents } from './useGuidedEvents';

const { stacks } = getTheme().spacing;
const { ContactPropertyHelpClickedAnalyticsEvent, ContactPropertyOkayClickedAnalyticsEvent } =
  AnalyticsV2.GuidedServiceIssueEvents;

export function GuidedServiceIssueContactPropertyPage() {
  const { t } = useTranslation('guidedServiceIssue');
  // The page does not wait for this read, so the bill can still be undefined on the first render.
  // The text then renders without a bill date and is filled in when the data arrives.
  const { data: bill } = useBillStatus();
  const { log } = useGuidedEvents();
  const { openChatbot } = useHelpLinks();

  // Replaces this page with home instead of pushing home on top of it.
  const finish = () => {
    log(ContactPropertyOkayClickedAnalyticsEvent);
    router.replace(Screens.HOME);
  };
  // Nothing here navigates the router, and the result of openChatbot is not awaited.
  const askForHelp = () => {
    log(ContactPropertyHelpClickedAnalyticsEvent);
    void openChatbot();
  };

  // The date is converted to an Eastern day because the fixed time beside it is given in ET; a day
  // from the device's own zone could differ from it near midnight.
  return (
    <Page backgroundColor="lighter" stickyFooter>
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          <Typography type="hero.md">{t('contactPropertyHeader')}</Typography>
          <Typography>
            {t('contactPropertyDescription', {
              bpEndDate: formatLocalDate(getEasternDay(bill?.bpEndDate)),
              time: '3PM ET',
            })}
          </Typography>
        </Stack>
      </Page.Content>
      <Page.Footer>
        <BottomContainer
          primaryButton={{
            label: t('contactPropertyContinueButton'),
            onPress: finish,
            testID: 'contact-property-continue-button',
          }}
          secondaryButton={{
            label: t('visitHelpCenterButton'),
            onPress: askForHelp,
            testID: 'visit-help-center-button',
          }}
          isLinkButton
        />
      </Page.Footer>
    </Page>
  );
}
