/*
 * Turns what the server says while a card is being set up into a next step, a failure reason and
 * finally the texts of a result modal. `readSetupReply` handles answers and `getSetupFailure`
 * handles thrown errors, and both speak in the same set of reasons. `getFailureContent` translates
 * such a reason. The functions keep no state, so the caller must carry the client secret and
 * remember whether a challenge has taken place.
 */
import type { TFunction } from 'i18next';

import type { ResponseOf } from '@qvo/providers/api/codegen/endpoints';
import { OrvaError } from '@qvo/providers/api/errors';

import { AddCardFailureReason } from './addCardFailure';

export interface AddCardModalContent {
  title: string;
  body: string;
  cta: string;
  type: 'success' | 'warning' | 'error';
}

/**
 * A code that is not listed looks up as undefined despite the declared type. `W30018` is left out
 * because its reason depends on the setup, not on the code alone.
 */
const reasonsByCode: Readonly<Record<string, AddCardFailureReason>> = {
  G20002: AddCardFailureReason.RATE_LIMIT,
  W30001: AddCardFailureReason.SUSPISCIOUS,
  W30002: AddCardFailureReason.CARD_NOT_ACCEPTED,
  W30003: AddCardFailureReason.DISCOVER_NOT_SUPPORTED,
  W30019: AddCardFailureReason.STANDALONE_THREE_DS_FAILURE,
};

interface Setup {
  isBackupCard: boolean;
  hasMultipleFundingInstruments: boolean;
}

/** Why the server refused to set a card up; nothing when it did not say. */
export function getSetupFailure(error: unknown, setup: Setup): AddCardFailureReason | undefined {
  if (!(error instanceof OrvaError)) return undefined;
  if (error.code !== 'W30018') return reasonsByCode[error.code];
  // Tested before the card's role, so with several funding instruments the message does not name a
  // primary or backup card.
  if (setup.hasMultipleFundingInstruments) return AddCardFailureReason.CARD_ALREADY_IN_WALLET;
  // The reason names the opposite role: a card entered as backup that already exists must be the
  // primary one, and the other way round.
  return setup.isBackupCard
    ? AddCardFailureReason.CARD_ALREADY_ADDED_AS_PRIMARY
    : AddCardFailureReason.CARD_ALREADY_ADDED_AS_BACKUP;
}

/**
 * `step` tells the variants apart. The client secret travels along with a challenge or a failure
 * too, so the caller still knows which set-up was begun.
 */
type NextStep =
  | { step: 'confirm'; clientSecret: string; setupIntentId: string }
  | { step: 'challenge'; url: string; authId: string; clientSecret?: string }
  | { step: 'fail'; reason: AddCardFailureReason; clientSecret?: string };

/** What has to follow the server's answer to setting a card up. */
export function readSetupReply(
  {
    stripeClientSecret: clientSecret,
    stripeSetupIntentId: setupIntentId,
    is3dsPass,
    authCheck: { stripe3dsRequired, stripeChallengeUrl: url, stripe3dsAuthId } = {},
  }: ResponseOf<'setupCard'>,
  isAfterChallenge: boolean,
): NextStep {
  const { GENERIC, STANDALONE_THREE_DS_FAILURE } = AddCardFailureReason;
  // Comes before the check of a finished challenge, because the bank may demand a second one. A
  // reply with both `stripe3dsRequired` and `is3dsPass` therefore leads to another challenge.
  if (stripe3dsRequired) {
    return url && stripe3dsAuthId
      ? { step: 'challenge', url, authId: String(stripe3dsAuthId), clientSecret }
      : { step: 'fail', reason: STANDALONE_THREE_DS_FAILURE, clientSecret };
  }
  // A missing pass counts as failure only after a challenge. On the first reply it just means that
  // none was needed.
  if (clientSecret && isAfterChallenge && !is3dsPass) {
    return { step: 'fail', reason: STANDALONE_THREE_DS_FAILURE, clientSecret };
  }
  return clientSecret && setupIntentId
    ? { step: 'confirm', clientSecret, setupIntentId }
    : { step: 'fail', reason: GENERIC, clientSecret };
}

interface FailureTexts {
  title: string;
  body: string;
  type?: 'warning';
  /** Which card the text names. */
  card?: string;
}

/**
 * The record type makes the compiler ask for texts whenever a reason is added. An entry without
 * `type` is shown as an error.
 */
const failureTexts: Readonly<Record<AddCardFailureReason, FailureTexts>> = {
  GENERIC: { title: 'genericErrorModalTitle', body: 'genericErrorModalBody', type: 'warning' },
  CARD_NOT_ACCEPTED: {
    title: 'cardNotAcceptedErrorModalTitle',
    body: 'cardNotAcceptedErrorModalBody',
  },
  NON_US: { title: 'nonUSErrorModalTitle', body: 'nonUSLimitErrorModalBody' },
  PREPAID: { title: 'prepaidErrorModalTitle', body: 'prepaidLimitErrorModalBody' },
  RATE_LIMIT: {
    title: 'rateLimitErrorModalTitle',
    body: 'rateLimitErrorModalBody',
    type: 'warning',
  },
  STRIPE_CARD_ISSUE: { title: 'stripeCardIssueTitle', body: 'stripeCardIssueBody' },
  STRIPE_DENIAL: { title: 'stripeDenialTitle', body: 'stripeDenialBody' },
  STRIPE_PROCESSING_ERROR: {
    title: 'stripeProcessingErrorTitle',
    body: 'stripeProcessingErrorBody',
  },
  SUSPISCIOUS: { title: 'suspisciousErrorModalTitle', body: 'suspisiousLimitErrorModalBody' },
  NON_DEBIT: { title: 'debitCardOnlyTitle', body: 'debitCardOnlyBody' },
  CARD_ALREADY_ADDED_AS_PRIMARY: {
    title: 'cardAlreadyAddedErrorModalTitle',
    body: 'cardAlreadyAddedErrorModalBody',
    card: 'primary',
  },
  CARD_ALREADY_ADDED_AS_BACKUP: {
    title: 'cardAlreadyAddedErrorModalTitle',
    body: 'cardAlreadyAddedErrorModalBody',
    card: 'backup',
  },
  CARD_ALREADY_IN_WALLET: {
    title: 'cardAlreadyAddedErrorModalTitle',
    body: 'cardAlreadyInWalletErrorModalBody',
  },
  STANDALONE_THREE_DS_FAILURE: { title: 'genericErrorModalTitle', body: 'genericErrorModalBody' },
  DISCOVER_NOT_SUPPORTED: {
    title: 'discoverNotSupportedErrorModalTitle',
    body: 'discoverNotSupportedErrorModalBody',
  },
};

export function getFailureContent(
  reason: AddCardFailureReason,
  t: TFunction<'addCard'>,
): AddCardModalContent {
  // Two different things are called `type` here: the modal's look and the placeholder in the text.
  // `CARD_ALREADY_ADDED_AS_PRIMARY` gives the look `error` and fills the placeholder with
  // `primary`.
  const { title, body, type = 'error', card } = failureTexts[reason];
  return { title: t(title), body: t(body, { type: card }), cta: t('errorModalCTA'), type };
}
