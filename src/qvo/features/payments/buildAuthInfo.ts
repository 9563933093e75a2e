import { Dimensions } from 'react-native';

import type { AuthInfo } from '@qvo/providers/api/codegen/models';
import { device } from '@qvo/services/device/device';

const COLOR_DEPTH = 32;

/** What the card's bank is told about the device, to judge whether to ask for a challenge. */
export async function buildAuthInfo(): Promise<AuthInfo> {
  const userAgent = await device.getUserAgent().catch(() => '');
  const { width, height } = Dimensions.get('window');
  return {
    userAgent,
    colorDepth: COLOR_DEPTH,
    screenWidth: width,
    screenHeight: height,
    timezoneOffset: new Date().getTimezoneOffset(),
  };
}
