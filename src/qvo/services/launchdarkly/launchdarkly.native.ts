/*
 * Evaluates feature flags through LaunchDarkly's SDK, or through the local version when the build
 * has no mobile key. The wrapper holds no state: context and flags live in the one SDK instance
 * that `createClient` makes. Facts about the device are gathered by `readDeviceFacts`, as the
 * SDK's automatic environment attributes are disabled.
 */
import { Observability } from '@launchdarkly/observability-react-native';
import {
  AutoEnvAttributes,
  type LDContext,
  type LDLogger,
  ReactNativeLDClient,
} from '@launchdarkly/react-native-client-sdk';
import { applicationId, applicationName } from 'expo-application';
import { manufacturer, modelName, osName, osVersion } from 'expo-device';
import { Platform } from 'react-native';

import { buildConfig } from '@qvo/config/buildConfig';
import { device } from '@qvo/services/device/device';
import { getLogger, type Logger } from '@qvo/utils/logger';

import type { DeviceFacts, LaunchDarklyClient, LaunchDarklyContext } from './contract';
import { LDClientFactory as createStandIn } from './launchdarkly.web';

/** The app's service name in monitoring. */
const ConstantServiceName = buildConfig.DATADOG_SERVICE_NAME ?? 'orva';
/**
 * Taken from the installed build's manifest, and undefined if that names no version.
 */
const ConstantServiceVersion = device.manifest.version;

export const LDClientFactory = (hasObservability = false): LaunchDarklyClient => {
  const mobileKey = buildConfig.LAUNCH_DARKLY?.mobileKey;
  return mobileKey ? createClient(mobileKey, hasObservability) : createStandIn();
};

/** The SDK logs every request at the lower levels. */
const LDClientLoggerFactory = ({ warn, error }: Logger): LDLogger => ({
  debug: () => {},
  info: () => {},
  // The SDK may pass several parts, while the app's logger takes one message followed by other
  // arguments. Joining keeps the parts together: "a" and "b" become "a b".
  warn: (...parts) => warn(parts.join(' ')),
  error: (...parts) => error(parts.join(' ')),
});

function createClient(mobileKey: string, hasObservability: boolean): LaunchDarklyClient {
  // Without `withReasons` the evaluations would come back with no reason. Plugins are fixed when
  // the client is created, so observability cannot be switched on later for the same client.
  const sdk = new ReactNativeLDClient(mobileKey, AutoEnvAttributes.Disabled, {
    logger: LDClientLoggerFactory(getLogger('LaunchDarklyNativeSDK')),
    withReasons: true,
    plugins: hasObservability
      ? [
          new Observability({
            serviceName: ConstantServiceName,
            serviceVersion: ConstantServiceVersion,
            // It records whole URLs, and a query can hold an address.
            urlBlocklist: ['?'],
          }),
        ]
      : [],
  });

  return {
    // `identifyResult` reports errors and timeouts as a status, where the SDK's plain `identify`
    // would reject.
    identify: (context, options) => sdk.identifyResult(context as LDContext, options),
    waitForInitialization: () => sdk.waitForInitialization(),
    getContext: () => sdk.getContext() as LaunchDarklyContext | undefined,
    variationDetail: (key, defaultValue) => {
      const { value, reason } = sdk.variationDetail(key, defaultValue);
      // The SDK may give null for a missing reason, but the contract knows only undefined.
      return { value, reason: reason ?? undefined };
    },
    track: (event, data) => sdk.track(event, data),
    flush: () => sdk.flush(),
    close: () => sdk.close(),
  };
}

/**
 * Unknown facts become an empty string where the contract requires a value and undefined where it
 * does not. The build number needs `||`, because `device` reports an unknown one as an empty
 * string, which `??` would keep.
 */
export const readDeviceFacts = (): DeviceFacts => ({
  os_family: Platform.OS,
  os_version: osVersion ?? '',
  os_name: osName ?? '',
  manufacturer: manufacturer ?? undefined,
  model: modelName ?? undefined,
  app_name: applicationName ?? '',
  app_version: device.manifest.version ?? '',
  app_build_number: device.getBuildNumber() || undefined,
  app_id: applicationId ?? '',
});
