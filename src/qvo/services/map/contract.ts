import type { ReactElement } from 'react';
import type { ColorValue } from 'react-native';

export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface PlaceMapProps {
  place: Coordinates;
  /** Degrees of latitude and of longitude that the map shows. */
  span: number;
  markerColor: ColorValue;
  testID: string;
}

/** A map around one marked place, which it fills its parent with. It can be moved, but not turned. */
export type PlaceMap = (props: PlaceMapProps) => ReactElement;
