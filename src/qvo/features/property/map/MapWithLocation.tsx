/*
 * Shows a marker on a map when coordinates are known and a placeholder image that fills the same
 * space when they are not.
 */
import { View } from 'react-native';

import { MapPlaceholderImage } from '@qvo/assets/icons';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { Coordinates } from '@qvo/services/map/contract';
import { PlaceMap } from '@qvo/services/map/map';

/**
 * Sets how much of the surroundings is visible. For scale, 0.002 degrees of latitude is roughly
 * 220 metres.
 */
const SPAN_IN_DEGREES = 0.002;

const styles = createStyleSheet(() => ({ fill: { flex: 1 } }));

export const MapWithLocation = ({ markerLocation }: { markerLocation?: Coordinates }) =>
  markerLocation ? (
    <PlaceMap
      place={markerLocation}
      span={SPAN_IN_DEGREES}
      markerColor={getTheme().colors.tokens['icon.brand']}
      testID="map-with-location"
    />
  ) : (
    <View style={styles.fill} testID="map-with-location-fallback">
      <MapPlaceholderImage width="100%" height="100%" preserveAspectRatio="xMidYMid slice" />
    </View>
  );
