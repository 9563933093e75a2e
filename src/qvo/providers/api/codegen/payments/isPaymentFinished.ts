import type { ThreeDSecureChallenge } from '../models';

/** Whether a payment response means paid, as opposed to a challenge from the card's bank. */
export function isPaymentFinished(reply: ThreeDSecureChallenge | null | undefined): boolean {
  return reply?.stripe3dsRequired !== true;
}
