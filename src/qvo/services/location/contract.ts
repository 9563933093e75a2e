export interface LocationPermission {
  granted: boolean;
  canAskAgain: boolean;
}

export interface Position {
  timestamp: number;
  coords: { latitude: number; longitude: number };
}

export interface LocationService {
  /** What the person has allowed while the app is open. A failure counts as refused for good. */
  getPermission(): Promise<LocationPermission>;
  requestPermission(): Promise<LocationPermission>;
  /** One rough position; absent when the device could not tell any. */
  getPosition(): Promise<Position | undefined>;
}
