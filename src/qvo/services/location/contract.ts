export interface LocationPermission {
  granted: boolean;
  canAskAgain: boolean;
}

export interface Position {
  timestamp: number;
  coords: { latitude: number; longitude: number };
}

export interface LocationService {
  /** The foreground location permission. A failure counts as permanently denied. */
  getPermission(): Promise<LocationPermission>;
  requestPermission(): Promise<LocationPermission>;
  /** One coarse position; absent when the device has none. */
  getPosition(): Promise<Position | undefined>;
}
