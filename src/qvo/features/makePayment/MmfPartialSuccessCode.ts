/** Result codes for a membership-fee charge that succeeded only in part. */
export const MmfPartialSuccessCode = Object.freeze({
  MMF_ONLY: 'PARTIAL_SUCCESS_MMF_ONLY',
  MMF_WITH_BILL: 'PARTIAL_SUCCESS_MMF_WITH_BILL',
});
export type MmfPartialSuccessCode =
  (typeof MmfPartialSuccessCode)[keyof typeof MmfPartialSuccessCode];
