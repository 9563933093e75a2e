/*
 * Arranges home for an account in normal use. Each optional card appears only if the home object
 * carries its props, so the decisions are made in the state hook and this code sets order and
 * precedence. A month that is not covered replaces the notification and rent sections, and a
 * move-in card replaces only the rent sections. The promotions close the page in all of these
 * cases.
 */
import { StyleSheet } from 'react-native';

import { ConfettiView } from '@qvo/assets/animations/ConfettiView';
import { Box } from '@qvo/design-system/layout/Box';
import { HomeServiceIssue } from '@qvo/features/serviceIssues/HomeServiceIssue';

import { NotCoveredCard } from '../cards/NotCoveredCard';
import { OAPortalReminderCard } from '../cards/OAPortalReminderCard';
import { RestartOnboardingNudge } from '../cards/RestartOnboardingNudge';
import { MonthNav } from '../monthNav/MonthNav';
import { AutoPayNudge } from '../moveIn/AutoPayNudge';
import { MoveInCard } from '../moveIn/MoveInCard';
import { MoveInHeader } from '../moveIn/MoveInHeader';
import { HomeNotification } from '../notifications/HomeNotification';
import { NotificationCarousel } from '../notifications/NotificationCarousel';
import { EarlierPayments } from '../payments/EarlierPaymentItems';
import { HomeSheets } from '../sheets/HomeSheets';
import type { HomeState } from '../state/useHomePage';
import { HomeFrame } from './HomeFrame';
import { RentSections } from './RentSections';

/**
 * Kept outside the component so that each render passes the same object.
 */
const NO_OFFSETS = { collectBehaviorHeightOffset: 0, continuousBehaviorHeightOffset: 0 };

/**
 * EarlierPayments is added only for a month that is not covered, as that branch does not render
 * RentSections with its own payment list.
 */
export function NormalPage({ home }: { home: HomeState }) {
  // The confetti comes after the frame so that it is drawn over it. It covers the whole screen, so
  // pointerEvents="none" is needed for touches to reach the page below. It also waits for loading
  // to end, or it would play over the spinner.
  return (
    <>
      <HomeFrame home={home} header={<Header home={home} />} sheets={<HomeSheets home={home} />}>
        {home.portalReminderProps && <OAPortalReminderCard {...home.portalReminderProps} />}
        {home.serviceIssueProps && <HomeServiceIssue {...home.serviceIssueProps} />}
        {home.isNotCoveredState ? (
          <>
            <Box alignY="center" style={{ flexGrow: 1 }}>
              <NotCoveredCard
                bpStartDate={home.currentBpDate ?? ''}
                bpEndDate={home.bpEndDate}
                handleMonthChange={home.handleMonthChange}
              />
            </Box>
            <EarlierPayments />
          </>
        ) : (
          <>
            {home.homeNotificationProps && <HomeNotification {...home.homeNotificationProps} />}
            {home.moveInCardProps ? (
              <MoveInCard {...home.moveInCardProps} />
            ) : (
              <RentSections home={home} />
            )}
          </>
        )}
        {home.promotionalNotifications.length > 0 && (
          <NotificationCarousel
            notifications={home.promotionalNotifications}
            testID="home-notification-carousel"
          />
        )}
      </HomeFrame>
      {home.showConfetti && !home.isLoading && (
        <Box pointerEvents="none" style={StyleSheet.absoluteFill}>
          <ConfettiView
            containerOutOfBoundsOffsets={NO_OFFSETS}
            containerStyle={StyleSheet.absoluteFill}
          />
        </Box>
      )}
    </>
  );
}

/**
 * HomeFrame keeps this on screen during a change of month, so the navigation stays within reach
 * while the new month loads.
 */
function Header({ home }: { home: HomeState }) {
  // The two nudges do not depend on showHeader, so they can appear without any header. The move-in
  // header takes the place of the month navigation; the two are never shown together.
  return (
    <>
      {home.autopayNudgeProps && <AutoPayNudge {...home.autopayNudgeProps} />}
      {home.shouldShowUpsellResumeOnboardingNudge && <RestartOnboardingNudge />}
      {home.showHeader &&
        (home.moveInHeaderProps ? (
          <MoveInHeader {...home.moveInHeaderProps} />
        ) : (
          <MonthNav {...home.monthNavProps} />
        ))}
    </>
  );
}
