/*
 * Tracks the location permission and reads the position once it is granted. The permission is
 * loaded on mount, and `requestPermissions` writes its answer into the same state, so either way
 * leads to the effect that reads the position.
 */
import { useEffect, useState } from 'react';

import { location } from '@qvo/services/location/location';
import type { LocationPermission } from '@qvo/services/location/contract';

interface KnownLocation {
  timestamp: number;
  latitude: number;
  longitude: number;
}

/** Reads the device's position once, as soon as the permission is granted. */
export function useCurrentLocation() {
  const [permissionStatus, setPermissionStatus] = useState<LocationPermission>();
  const [lastKnownLocation, setLastKnownLocation] = useState<KnownLocation>();
  const isGranted = permissionStatus?.granted ?? false;

  // The flag keeps an answer that arrives after unmounting from setting state.
  useEffect(() => {
    let isMounted = true;
    void location.getPermission().then((permission) => {
      if (isMounted) setPermissionStatus(permission);
    });
    return () => {
      isMounted = false;
    };
  }, []);

  // Depends on the boolean and not on the permission object, so a new object with the same answer
  // doesn't read the position again.
  useEffect(() => {
    if (!isGranted) return undefined;
    let isMounted = true;
    void location.getPosition().then((position) => {
      // Without a position `lastKnownLocation` stays undefined, even though the permission is
      // granted.
      if (!isMounted || !position) return;
      const { timestamp, coords } = position;
      const { latitude, longitude } = coords;
      setLastKnownLocation({ timestamp, latitude, longitude });
    });
    return () => {
      isMounted = false;
    };
  }, [isGranted]);

  /** Resolves to whether the user granted it. Throws if the device can't prompt. */
  const requestPermissions = async (): Promise<boolean> => {
    if (!permissionStatus) {
      throw new Error(
        'Cannot call requestPermissions before the useCurrentLocation() hook has finished loading',
      );
    }
    if (permissionStatus.granted) throw new Error('Location Permission has already been granted!');
    if (!permissionStatus.canAskAgain) {
      throw new Error('Location Permission has already been denied and cannot be prompted again');
    }
    const permission = await location.requestPermission();
    // Stored before returning, so a grant also starts the effect that reads the position.
    setPermissionStatus(permission);
    return permission.granted;
  };

  return {
    isLoading: !permissionStatus,
    permissionStatus,
    requestPermissions,
    lastKnownLocation,
  };
}
