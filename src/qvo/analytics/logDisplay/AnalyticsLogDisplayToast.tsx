/*
 * Draws one logged analytics event as a row: a coloured bar, the time in brackets, the name in
 * bold and the properties as JSON. The colour of the bar tells a screen view from another event.
 * The caller passes the time already formatted, so the component holds no state and reads just the
 * window width.
 */
import type { AnalyticsProperties } from '@varno/analytics/newAnalyticsEvent';
import { useWindowDimensions, View } from 'react-native';

import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { Typography } from '@qvo/design-system/theme/Typography';

export enum AnalyticsEventType {
  /**
   * This member is 0 and therefore falsy, so compare with the members instead of testing for
   * truth.
   */
  EVENT,
  SCREEN_VIEW,
}

interface Props {
  eventType: AnalyticsEventType;
  eventTimestamp: string;
  eventName: string;
  eventProperties?: AnalyticsProperties;
}

/**
 * Taken off the window width once, for both sides together: a width of 390 gives a toast of 358.
 */
const SIDE_MARGINS = 32;

const styles = createStyleSheet(({ colors: { tokens }, radius, spacing }) => ({
  toast: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_37_5,
    minHeight: spacing.spacing_300,
    padding: spacing.spacing_37_5,
    borderRadius: radius.mlg,
    backgroundColor: tokens['surface.subdued'],
  },
  indicator: {
    base: { alignSelf: 'stretch', width: spacing.spacing_37_5, borderRadius: radius.mlg },
    variants: {
      isScreenView: {
        true: { backgroundColor: tokens['surface.brand.dark'] },
        false: { backgroundColor: tokens['icon.success'] },
      },
    },
  },
  text: { flex: 1 },
}));

export function AnalyticsLogDisplayToast({
  eventType,
  eventTimestamp,
  eventName,
  eventProperties,
}: Props) {
  const { width } = useWindowDimensions();
  const isScreenView = eventType === AnalyticsEventType.SCREEN_VIEW;
  return (
    <View style={[styles.toast, { width: width - SIDE_MARGINS }]}>
      <View style={styles.resolve('indicator', { isScreenView })} />
      <Typography style={styles.text}>
        [{eventTimestamp}] <Typography weight="bold">{eventName}</Typography>
        {eventProperties && ` ${JSON.stringify(eventProperties)}`}
      </Typography>
    </View>
  );
}
