/*
 * Explains the income suspension and leads into the verification. The route component reads the id
 * from the params and hands it to the page, which asks for the first route only when the user
 * presses continue. Each press that goes through the press helper is logged before its action
 * runs. Two of the texts name a month taken from the bill status, and they are left out as long as
 * that month is unknown.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { IvSuspensionAboutObject } from '@qvo/analytics/eventValues';
import { ArrowTopRightOnSquareIcon, CloseIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { ListItem } from '@qvo/design-system/cards/BulletListItem';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import {
  NudgeBanner,
  NudgeBannerIcon,
  NudgeBannerIntent,
} from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { Trans } from '@qvo/locales/Trans';
import { router } from '@qvo/navigation/router';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { Screens } from '@qvo/navigation/types';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { getEasternDay, getMonthNameFromDate, getNextMonthDate } from '@qvo/utils/dates';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

import { useReadFirstRoute } from '../useSuspensionVerificationStatus';
import { useVerificationIdParam } from './useVerificationIdParam';

const { spacing } = getTheme();
const { stacks } = spacing;
const { IvSuspensionAboutClickedAnalyticsEvent } = AnalyticsV2.IvSuspensionEvents;

/**
 * Keeps the reading of route params out of the page, which gets the id as a plain prop and must
 * cope with undefined.
 */
export const IVSuspensionAboutRoute = () => (
  <IVSuspensionAboutPage verificationId={useVerificationIdParam()} />
);

/** Explains the suspension before the customer submits anything. */
function IVSuspensionAboutPage({ verificationId }: { verificationId?: string }) {
  // With the key prefix, t('title') reads about.title of the ivSuspension namespace.
  const { t } = useTranslation('ivSuspension', { keyPrefix: 'about' });
  const { logEvent } = useAnalytics();
  const { openHelpLink } = useHelpLinks();
  const readFirstRoute = useReadFirstRoute(verificationId);
  const { isBusy, run } = useBusyUntilAway();
  const nextBpMonth = useNextBpMonth();

  // Returns a handler rather than running one, so it can be called while rendering. The snake case
  // name is the field name the analytics event expects. Logging is not awaited and does not hold
  // up the action.
  const press = (object_name: string, act: () => void) => () => {
    void logEvent(IvSuspensionAboutClickedAnalyticsEvent({ object_name }));
    act();
  };
  // The route is read at the press and not when the page opens, so it follows the status at that
  // moment. Without a route the user stays here, and the false result tells run that no navigation
  // took place.
  const begin = async () => {
    const route = await readFirstRoute();
    if (route) router.push(route);
    return Boolean(route);
  };
  // The page does not wait for the bill status: without a month, the second bullet and the whole
  // section on not qualifying are missing, and the rest still works. Closing replaces this page
  // with home instead of pushing, so going back from there does not return to it. Only the
  // continue button shows the busy state, since only its action runs through run.
  return (
    <Page backgroundColor="dark">
      <Page.Content gap={stacks.spacing_150}>
        <Header
          title={t('title')}
          onClose={press(IvSuspensionAboutObject.CLOSE, () => router.replace(Screens.HOME))}
        />
        <Section heading={t('submitInfoHeading')}>
          <ListItem text={t('submitInfoBullet1')} align="top" />
          {nextBpMonth && <ListItem text={t('submitInfoBullet2', { nextBpMonth })} align="top" />}
        </Section>
        {nextBpMonth && (
          <Section heading={t('noQualifyHeading')}>
            <ListItem text={t('noQualifyBullet1', { nextBpMonth })} align="top" />
          </Section>
        )}
        <LinkButton
          label={t('helpCenterLink')}
          rightIcon={<ArrowTopRightOnSquareIcon width={16} height={16} />}
          onPress={press(
            IvSuspensionAboutObject.HELP_CENTER,
            () => void openHelpLink(OrvaLink.HELP_HOME),
          )}
          testID="iv-suspension-about-help-center-link"
        />
        <NudgeBanner
          intent={NudgeBannerIntent.TIP}
          icon={NudgeBannerIcon.LIGHTBULB}
          testID="iv-suspension-about-tip-banner"
        >
          <Typography type="body.md">
            <Trans
              t={t}
              i18nKey="bannerText"
              components={{ bold: <Typography type="body.md.bold" /> }}
            />
          </Typography>
        </NudgeBanner>
      </Page.Content>
      <Page.Footer backgroundColor="dark">
        <Stack space={stacks.spacing_100}>
          <Typography type="body.sm" color="tokens.text.subdued">
            {t('disclaimer')}
          </Typography>
          <Button
            label={t('ctaLabel')}
            loading={isBusy}
            onPress={press(IvSuspensionAboutObject.CONTINUE, () => void run(begin))}
            testID="iv-suspension-about-continue-button"
          />
        </Stack>
      </Page.Footer>
    </Page>
  );
}

/** The first month the suspension affects. */
function useNextBpMonth(): string | undefined {
  // Undefined while the bill status loads, or when it has no end date.
  const bpEndDate = useBillStatus().data?.bpEndDate;
  // The end date is first turned into an Eastern day, and the month after it is named: an end in
  // March gives April. The final fallback turns an empty string into undefined, because the page
  // renders the value with && and React Native does not accept a bare string outside a Text.
  return (
    (bpEndDate && getMonthNameFromDate(getNextMonthDate(getEasternDay(bpEndDate)))) || undefined
  );
}

/**
 * The empty box at the end is as wide as the close button at the start. Without it the title would
 * be centred in the remaining space and sit off the middle of the screen, so both widths have to
 * change together.
 */
const Header = ({ title, onClose }: { title: string; onClose: () => void }) => {
  // The close label lives in the default namespace, out of reach of the page's prefixed t, so the
  // header gets a t of its own.
  const { t } = useTranslation();
  return (
    <Box direction="row" alignY="center">
      <CircleIconButton
        icon={CloseIcon}
        size={spacing.spacing_275}
        accessibilityLabel={t('closeButtonLabel')}
        onPress={onClose}
        testID="iv-suspension-about-close-button"
      />
      <Box sizing="fluid">
        <Typography type="section.title" align="center">
          {title}
        </Typography>
      </Box>
      <Box width={spacing.spacing_275} />
    </Box>
  );
};

/**
 * Sets its heading and items closer together than the sections of the page are, so that they read
 * as one group.
 */
const Section = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <Stack space={stacks.spacing_50}>
    <Typography type="label">{heading}</Typography>
    {children}
  </Stack>
);
