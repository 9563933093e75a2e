/*
 * Shows the notifications of home as cards that can be pressed: one card fills the section, and
 * several form a row that scrolls sideways. The variant in a payload selects the icon, color,
 * testID and analytics events from one table, while the texts and the target come from the payload
 * itself. Each card reports its own view and click. An empty list renders nothing.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';
import { ScrollView, useWindowDimensions } from 'react-native';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { Heart, SpotReferralImage } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { openLink } from '@qvo/services/linkOpener/linkOpener';

import { MiniCTACard } from '../MiniCTACard';
import { useViewEvent } from '../state/useWhenFocused';
import type { HomeNotificationItem } from './useNotifications';

const { colors, spacing } = getTheme();
const events = AnalyticsV2.NotificationCarouselEvents;
/**
 * The widest a card in the row gets; a window narrower than this plus spacing_300 makes the cards
 * smaller.
 */
const CARD_WIDTH = 315;

/**
 * Keyed by payload variant, so a new variant needs an entry here before a notification can use it.
 * The events are stored as functions and called by the card.
 */
const cards = {
  'refer-a-friend': {
    icon: SpotReferralImage,
    color: colors.tokens['surface.highlight'],
    testID: 'referral-cta-card',
    viewed: events.NotificationReferralCardViewedAnalyticsEvent,
    clicked: events.NotificationReferralCardClickedAnalyticsEvent,
  },
  'rate-us': {
    icon: Heart,
    color: colors.tokens['surface.brand'],
    testID: 'rate-us-card',
    viewed: events.NotificationRateUsCardViewedAnalyticsEvent,
    clicked: events.NotificationRateUsCardClickedAnalyticsEvent,
  },
};

// The row scrolls out to the edges of the screen.
const styles = createStyleSheet(() => ({
  scroller: { marginHorizontal: -spacing.spacing_100 },
  row: { gap: spacing.spacing_75, paddingHorizontal: spacing.spacing_100 },
}));

interface Props {
  notifications: HomeNotificationItem[];
  testID?: string;
}

export function NotificationCarousel({ notifications, testID }: Props) {
  const { t } = useTranslation('notificationCarousel');
  // On a narrow screen the next card still peeks in.
  const cardWidth = Math.min(CARD_WIDTH, useWindowDimensions().width - spacing.spacing_300);
  const [first, ...others] = notifications;
  // Stays below the hooks, which must run on every render, even for an empty list.
  if (!first) return null;

  return (
    <Surface radius="xxxl" gap={spacing.stacks.spacing_75} testID={testID}>
      <Typography type="section.title" testID="notification-carousel-section-title">
        {t('sectionTitle')}
      </Typography>
      {others.length === 0 ? (
        <NotificationCard {...first.payload} />
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.scroller}
          contentContainerStyle={styles.row}
        >
          {notifications.map(({ id, payload }) => (
            <Box
              key={id}
              width={cardWidth}
              alignY="center"
              radius="lg"
              style={{ backgroundColor: cards[payload.variant].color }}
            >
              <NotificationCard {...payload} />
            </Box>
          ))}
        </ScrollView>
      )}
    </Surface>
  );
}

function NotificationCard({ title, ctaLabel, ctaUrl, variant }: HomeNotificationItem['payload']) {
  const { logEvent } = useAnalytics();
  // What remains in look (icon, color and testID) is spread onto MiniCTACard, so a field added to
  // the table reaches that card as a prop.
  const { viewed, clicked, ...look } = cards[variant];
  useViewEvent(viewed());

  const open = () => {
    // Not awaited, so logging never holds up the navigation.
    void logEvent(clicked());
    // A leading slash marks a path inside the app, so "/refer" goes to the router and "https:..."
    // to the link opener.
    if (ctaUrl.startsWith('/')) router.navigate(ctaUrl);
    else void openLink(ctaUrl);
  };
  // The inner card ignores touches, so a tap anywhere on it, its call to action included, lands on
  // the outer pressable and logs one click.
  return (
    <AnimatedPressable
      accessibilityRole="button"
      onPress={open}
      testID={`${look.testID}-card-pressable`}
    >
      <Box pointerEvents="none">
        <MiniCTACard
          {...look}
          borderless
          iconProps={{ width: 36, height: 36 }}
          subtitle={title}
          ctaLabel={ctaLabel}
        />
      </Box>
    </AnimatedPressable>
  );
}
