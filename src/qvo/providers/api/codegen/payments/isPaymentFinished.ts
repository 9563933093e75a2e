import type { ThreeDSecureChallenge } from '../models';

/** Whether a payment's answer means that it is made, and not that the card's bank wants more. */
export function isPaymentFinished(reply: ThreeDSecureChallenge | null | undefined): boolean {
  return reply?.stripe3dsRequired !== true;
}
