import { StyleSheet } from 'react-native';
import MapView, { Marker } from 'react-native-maps';

import { device } from '@qvo/services/device/device';

import type { PlaceMap as PlaceMapType } from './contract';
import { DrawnMap } from './DrawnMap';

const RealMap: PlaceMapType = ({ place, span, markerColor, testID }) => (
  <MapView
    testID={testID}
    style={StyleSheet.absoluteFill}
    region={{ ...place, latitudeDelta: span, longitudeDelta: span }}
    rotateEnabled={false}
    pitchEnabled={false}
  >
    <Marker testID={`${testID}-marker`} coordinate={place} pinColor={String(markerColor)} />
  </MapView>
);

/** The map SDK crashes the app in a build that has no key for it. */
export const PlaceMap: PlaceMapType = (props) =>
  device.manifest.extra.hasMapKey ? <RealMap {...props} /> : <DrawnMap {...props} />;
