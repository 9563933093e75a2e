/*
 * Supplies what the application open event needs: the names of the launch properties, their
 * values, the device's accessibility settings and a flag for having fired. The device hook reports
 * ready only after the screen reader question is answered, and the effect that sends the event
 * waits for that.
 */
import { Analytics } from '@varno/analytics/Analytics';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, PixelRatio } from 'react-native';

const { UserProperties } = Analytics;

/** The user properties known at launch, in the order they are sent. */
export const LAUNCH_USER_PROPERTIES = [
  UserProperties.UTM_CAMPAIGN,
  UserProperties.UTM_SOURCE,
  UserProperties.UTM_MEDIUM,
  UserProperties.UTM_VENDOR,
  UserProperties.UTM_CAMPAIGN_ID,
  UserProperties.UTM_CONTENT,
  UserProperties.UTM_CONTENT_ID,
  UserProperties.UTM_AD_NAME,
  UserProperties.UTM_AD_ID,
  UserProperties.REFERRING_USER_ID,
  UserProperties.REFERRING_USER_NAME,
  UserProperties.HUB_USER_ID,
  UserProperties.PROPERTY_ID,
  UserProperties.PMC_ID,
  UserProperties.REFERRER_CAMPAIGN,
  UserProperties.REFERRER_MEDIUM,
  UserProperties.PARTNER_EMBED_USER_ID,
  UserProperties.DEVICETYPE,
] as const;

export type LaunchProperties = Partial<Record<(typeof LAUNCH_USER_PROPERTIES)[number], string>>;

/**
 * One shared object, so that an effect depending on it does not run again with each render.
 */
const NO_LAUNCH_PROPERTIES: LaunchProperties = {};

/** A phone app opens without a URL, which would carry these. */
export const useResolvedEventProperties = () => NO_LAUNCH_PROPERTIES;

export function useDeviceProperties() {
  // Undefined means not yet known, which differs from false and keeps ready false.
  const [screenReaderEnabled, setScreenReaderEnabled] = useState<boolean>();

  useEffect(() => {
    // Subscribes before asking, so that a change made while the question is open is not missed.
    const subscription = AccessibilityInfo.addEventListener(
      'screenReaderChanged',
      setScreenReaderEnabled,
    );
    // A failed question counts as no screen reader. Without this, ready could stay false and the
    // event would never be sent.
    AccessibilityInfo.isScreenReaderEnabled().then(setScreenReaderEnabled, () =>
      setScreenReaderEnabled(false),
    );
    return () => subscription.remove();
  }, []);

  return {
    screenReaderEnabled,
    fontScale: PixelRatio.getFontScale(),
    ready: screenReaderEnabled !== undefined,
  };
}

/**
 * Held outside React, so it survives a remount and lasts until the JavaScript is loaded anew.
 */
let hasFired = false;

export const HasFiredApplicationOpenEvtState = {
  getHasFired: () => hasFired,
  setHasFired: () => {
    hasFired = true;
  },
};
