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

/** A map that fills its parent, centered on one marker. It can be panned, but not rotated. */
export type PlaceMap = (props: PlaceMapProps) => ReactElement;
