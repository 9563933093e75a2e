/*
 * Starts the document capture through Socure's native module, or through the browser's version
 * when the backend is a sandbox. That choice is made once, when the module loads. The outcome
 * arrives through the SDK's callbacks, and whatever prevents the launch is logged and ends in
 * `onError`.
 */
import { NativeModules } from 'react-native';

import { buildConfig } from '@qvo/config/buildConfig';
import { localBackend } from '@qvo/config/localBackend';
import { getLogger } from '@qvo/utils/logger';

import type { CaptureIdentityDocument } from './contract';
import { captureIdentityDocument as standIn } from './identityDocuments.web';

/** The native module of Socure's SDK 5, which is only linked where that package is installed. */
interface SocureModule {
  launchSocureDocV(
    transactionToken: string,
    sdkKey: string,
    useGovernmentService: boolean,
    onSuccess: () => void,
    onError: () => void,
  ): void;
}

const logger = getLogger('identityDocuments');

const captureWithSdk: CaptureIdentityDocument = (token, { onSuccess, onError }) => {
  const { SOCURE_SDK_KEY } = buildConfig;
  // Looked up at each call; it is undefined in a build that does not link the module.
  const socure: SocureModule | undefined = NativeModules.SocureDocVReactNative;
  try {
    // Both checks throw inside the try, so a missing key or module takes the same path as a launch
    // that throws, and the caller still hears of the end.
    if (!SOCURE_SDK_KEY) throw new Error('this build has no key for the document service');
    if (!socure) throw new Error('this build does not include the document SDK');
    socure.launchSocureDocV(
      token,
      SOCURE_SDK_KEY,
      false,
      () => onSuccess(),
      () => onError(),
    );
  } catch (error) {
    logger.error('the capture did not start', undefined, error);
    onError();
  }
};

// The sandbox's tokens mean nothing to the real service.
export const captureIdentityDocument = localBackend.sandbox ? standIn : captureWithSdk;
