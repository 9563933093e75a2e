import { launchSocureDocV } from '@socure-inc/docv-react-native';

import { buildConfig } from '@qvo/config/buildConfig';
import { getLogger } from '@qvo/utils/logger';

import type { CaptureIdentityDocument } from './contract';

const logger = getLogger('identityDocuments');

/** Version 3 of the SDK takes four: it cannot be told which verification the pictures belong to. */
const ARGUMENTS_WITH_TOKEN = 5;

export const captureIdentityDocument: CaptureIdentityDocument = (token, { onSuccess, onError }) => {
  const { SOCURE_SDK_KEY } = buildConfig;
  try {
    if (!SOCURE_SDK_KEY) throw new Error('this build has no key for the document service');
    if (launchSocureDocV.length < ARGUMENTS_WITH_TOKEN) {
      throw new Error('this version of the document SDK takes no transaction token');
    }
    launchSocureDocV(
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
