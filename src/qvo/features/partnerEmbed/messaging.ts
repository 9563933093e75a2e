/*
 * Carries the messages between the embedded app and the partner's SDK. Outgoing events all pass
 * through `postMessageToSdk`, which wraps them in a common envelope. Incoming data is parsed,
 * matched against the known types and checked for its sender before the handler sees it. The
 * module keeps no state, so a caller of `listenForSdkMessages` must hold on to the returned
 * function to end the subscription.
 */
import { hostWindow } from '@qvo/services/hostWindow/hostWindow';
import { isInIframe } from '@qvo/utils/embedding';
import { getLogger } from '@qvo/utils/logger';

import { isOriginWhitelisted } from './isOriginWhitelisted';

const logger = getLogger('PartnerEmbedMessaging');

/**
 * `isSdkMessage` reads these values at run time, so a type added here is accepted without a change
 * there.
 */
export const SdkMessageType = { INIT: 'SDK_INIT' } as const;
export type SdkMessageType = (typeof SdkMessageType)[keyof typeof SdkMessageType];

export interface SdkMessage {
  type: SdkMessageType;
  payload: { clientId: string; token: string };
}

export const PartnerEmbedMessageType = {
  READY: 'PARTNER_EMBED_READY',
  ONBOARDING_COMPLETED: 'PARTNER_EMBED_ONBOARDING_COMPLETED',
  ONBOARDING_FAILURE: 'PARTNER_EMBED_ONBOARDING_FAILURE',
  PAYMENT_COMPLETED: 'PARTNER_EMBED_PAYMENT_COMPLETED',
  PAYMENT_FAILURE: 'PARTNER_EMBED_PAYMENT_FAILURE',
  SESSION_END: 'PARTNER_EMBED_SESSION_END',
} as const;
export type PartnerEmbedMessageType =
  (typeof PartnerEmbedMessageType)[keyof typeof PartnerEmbedMessageType];

export const OnboardingFailureCode = {
  DECLINED: 'DECLINED',
  ACCEPT_OFFER: 'ACCEPT_OFFER',
} as const;
export type OnboardingFailureCode =
  (typeof OnboardingFailureCode)[keyof typeof OnboardingFailureCode];

/** Posts a message to the partner's SDK. Does nothing outside a host frame. */
export function postMessageToSdk(message: { type: PartnerEmbedMessageType; args?: object }): void {
  // Callers can therefore post without checking first; outside a frame nothing is sent or logged.
  if (!isInIframe()) return;
  // The spread comes first, so a message can't replace the timestamp or origin.
  const envelope = { ...message, timestamp: Date.now(), origin: 'PARTNER_EMBED' };
  hostWindow.postToParent(envelope, '*');
  // The parent window gets the object itself, while the native bridge gets the same envelope as
  // JSON text.
  if (hostWindow.hasNativeBridge()) hostWindow.postToBridge(JSON.stringify(envelope));
  logger.info(`Posted ${message.type} message to SDK`);
}

const Type = PartnerEmbedMessageType;

/**
 * These wrappers fix the type, and where needed the shape of `args`, so callers do not build
 * messages by hand.
 */
export const postReady = () => postMessageToSdk({ type: Type.READY });
export const postPaymentCompleted = () => postMessageToSdk({ type: Type.PAYMENT_COMPLETED });
export const postPaymentFailure = () => postMessageToSdk({ type: Type.PAYMENT_FAILURE });
export const postSessionEnd = () => postMessageToSdk({ type: Type.SESSION_END });

export const postOnboardingCompleted = (args: { autopayEnabled: boolean; outsideBP: boolean }) =>
  postMessageToSdk({ type: Type.ONBOARDING_COMPLETED, args });

export const postOnboardingFailure = (args: {
  failureCode: OnboardingFailureCode;
  outsideBP: boolean;
}) => postMessageToSdk({ type: Type.ONBOARDING_FAILURE, args });

/**
 * The null check is needed because `typeof null` is also "object", and `in` would throw on it.
 * Only `type` is compared; the payload is not inspected.
 */
export const isSdkMessage = (data: unknown): data is SdkMessage =>
  typeof data === 'object' &&
  data !== null &&
  'type' in data &&
  Object.values<unknown>(SdkMessageType).includes(data.type);

/**
 * Accepts both objects and JSON text. Data that is not a string is returned as it came.
 */
function parseEventData(data: unknown): unknown {
  if (typeof data !== 'string') return data;
  try {
    return JSON.parse(data);
  } catch (error) {
    // A parse error quotes the text, which may hold the partner's token.
    logger.error(`Error parsing event data: ${(error as Error).name}`);
    // Undefined fails `isSdkMessage`, so a broken message is dropped and the listener keeps
    // running.
    return undefined;
  }
}

/** Calls the handler for each protocol message from an allowed sender. Returns a stop function. */
export const listenForSdkMessages = (handler: (message: SdkMessage) => void) =>
  hostWindow.onMessage((event) => {
    const message = parseEventData(event.data);
    // Unrelated window messages also arrive here, so they are dropped without a log entry.
    if (!isSdkMessage(message)) return;
    if (!hostWindow.hasNativeBridge() && !isOriginWhitelisted(event.origin)) return;
    // Logs the type alone because the payload carries a token.
    logger.info(`Received message type ${message.type}`);
    handler(message);
  });
