import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';

/** Whether the app makes the first payment. Otherwise accepting the offer makes it. */
export const useMoveInNewPaymentFlow = () => ({
  isMoveInNewPaymentFlowEnabled: useFeatureFlag(AmplitudeFeatureFlag.MoveInNewPaymentFlow),
});
