import { AccountErrorCode, OrvaError } from '@qvo/providers/api/errors';
import { untilNextTry } from '@qvo/providers/api/failedReads';
import { isResponseLost } from '@qvo/providers/api/hooks/usePaymentLock';

/**
 * Sends a link's one-time token again if no response came. If it is invalid by then, the first
 * request has used it up, and the user needs a new link as for an expired one.
 */
export async function redeemDespiteLoss<Reply>(redeem: () => Promise<Reply>): Promise<Reply> {
  try {
    return await redeem();
  } catch (error) {
    if (!isResponseLost(error)) throw error;
  }
  await untilNextTry(1);
  try {
    return await redeem();
  } catch (error) {
    const isUsedUp = error instanceof OrvaError && error.code === AccountErrorCode.MagicLinkInvalid;
    if (!isUsedUp) throw error;
    throw new OrvaError({ code: AccountErrorCode.MagicLinkTokenExpired, message: error.message });
  }
}
