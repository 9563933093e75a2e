import { StyleSheet } from 'react-native';
import MapView, { Marker } from 'react-native-maps';

import type { PlaceMap as PlaceMapType } from './contract';

export const PlaceMap: PlaceMapType = ({ place, span, markerColor, testID }) => (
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
