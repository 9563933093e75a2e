/*
 * Takes a card from the card field to the wallet: it creates a payment method and a token, asks
 * the server for a set-up, confirms it, saves the card and renews the lists. A bank challenge
 * splits this into two passes. The first stops at `on3DSRequired`, and the second starts from the
 * ids that the first has made. Failures of the set-up and save requests are shown where they
 * occur, and `ReportedError` then keeps the outer catch from showing them again.
 */
import { useTranslation } from 'react-i18next';

import { useMultipleFundingInstruments } from '@qvo/experimentation/eligibility/fundingInstruments';
import { buildAuthInfo } from '@qvo/features/payments/buildAuthInfo';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import {
  useAddCard,
  useAddUnrankedCard,
  useCancelSetupCard,
  useDeleteCard,
  useSetupCard,
} from '@qvo/providers/api/codegen/wallet/wallet';
import { GeneralApiErrorCodes, OrvaError } from '@qvo/providers/api/errors';
import { useInvalidateCardQueries } from '@qvo/providers/api/hooks/useInvalidateCardQueries';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import type { CardBillingDetails } from '@qvo/services/cardProcessor/contract';
import { getLogger } from '@qvo/utils/logger';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { AddCardFailureReason } from './addCardFailure';
import {
  getFailureContent,
  getSetupFailure,
  readSetupReply,
  type AddCardModalContent,
} from './addCardOutcomes';
import { AddOrUpdateCardContentVariant } from './contentVariants';
import { getCardBrandDisplayText } from './formatBrand';
import { useCardRegistrationLog } from './useCardRegistrationLog';
import { useCards } from './useCards';
import { useStripePaymentMethod } from './useStripePaymentMethod';

const logger = getLogger('useHandleAddCard');

/** A failed request of which the user has been told. */
class ReportedError extends Error {
  /**
   * Keeps the original error, which `handleAddCard` rethrows in place of this wrapper.
   */
  constructor(readonly cause: unknown) {
    super();
  }
}

/** What the first pass has made, for the pass after the bank's challenge. */
export interface ChallengedCard {
  /**
   * Its presence marks the pass after a challenge, where it is sent along with the set-up request.
   */
  authId: string;
  paymentMethodId: string;
  tokenId: string;
}

interface ConfirmedCard extends Omit<ChallengedCard, 'authId'> {
  setupIntentId: string;
}

export interface CardChallenge extends ChallengedCard {
  url: string;
  /**
   * Lets the set-up be cancelled if the challenge is abandoned.
   */
  clientSecret?: string;
}

export interface CardSubmission {
  billingDetails: CardBillingDetails;
  /** Keep the current default card as the backup. */
  markPrimaryCardAsBackup?: boolean;
}

export interface AddCardOptions {
  openModal: () => void;
  setModalContent: (content: AddCardModalContent) => void;
  /** The button of the success modal. */
  modalCTA: string;
  closeLoadingModal: () => void;
  isOnboarding: boolean;
  debitOnly: boolean;
  /**
   * Makes the new card the backup, whereas `markPrimaryCardAsBackup` does that to the current
   * default card.
   */
  isBackupCard?: boolean;
  variant?: AddOrUpdateCardContentVariant;
  on3DSRequired: (challenge: CardChallenge) => void;
  /** A card that the new one takes the place of. */
  replaceCardPaymentMethodId?: string;
}

/**
 * Saves the card in the card field and shows in a modal how that went. Callers open the loading
 * modal before they start it; it is closed whenever the sequence ends.
 */
export function useHandleAddCard(options: AddCardOptions) {
  const { isOnboarding, debitOnly, isBackupCard = false, variant } = options;
  const { t } = useTranslation('addCard');
  const { categoryType } = useProduct();
  const { isMultipleFundingInstrumentsEnabled } = useMultipleFundingInstruments();
  // The query is disabled, so this hook loads no cards by itself and fetches them only through
  // `refetchCards`.
  const { refetchCards } = useCards({ query: { enabled: false } });
  const invalidateCardQueries = useInvalidateCardQueries();
  const log = useCardRegistrationLog({ isOnboarding, variant });

  const { mutateAsync: setupCard } = useSetupCard();
  const { mutateAsync: addRankedCard } = useAddCard();
  const { mutateAsync: addUnrankedCard } = useAddUnrankedCard();
  const { mutateAsync: deleteCard } = useDeleteCard();
  const { mutate: cancelSetup } = useCancelSetupCard();

  const cancelSetupCard = (clientSecret?: string) => {
    // The id is the part before the separator: 'a_secret_b' gives 'a'. With no secret, or one
    // without the separator, `rest` is missing or empty and no request is sent.
    const [stripeSetupIntentId, ...rest] = clientSecret?.split('_secret_') ?? [];
    if (stripeSetupIntentId && rest.length) cancelSetup({ params: { stripeSetupIntentId } });
  };

  const showResult = (content: AddCardModalContent) => {
    // The content is set before the result modal opens, and the loading modal is closed first to
    // make way for it.
    options.setModalContent(content);
    options.closeLoadingModal();
    log.modalViewed(content.type === 'success');
    options.openModal();
  };

  // An undefined reason becomes `GENERIC`. That covers the bare call in `handleAddCard` and a
  // set-up error for which `getSetupFailure` gives no reason.
  const handleError = (
    reason: AddCardFailureReason = AddCardFailureReason.GENERIC,
    clientSecret?: string,
    markPrimaryAsBackup?: boolean,
  ) => {
    log.failure(reason, markPrimaryAsBackup);
    cancelSetupCard(clientSecret);
    showResult(getFailureContent(reason, t));
  };

  const handleSuccess = (card: WalletCard, markPrimaryAsBackup?: boolean) => {
    log.success(card, markPrimaryAsBackup);
    showResult({
      title: t('successModalTitle'),
      body: t('successModalBody', {
        brand: getCardBrandDisplayText(card.brandDisplayText, card.brand),
        type: card.cardType,
        lastFour: card.cardMask,
      }),
      cta: options.modalCTA,
      type: 'success',
    });
  };

  const processor = useStripePaymentMethod(handleError, { debitOnly });

  /** Gives the set-up that is ready to be confirmed; nothing once something else has to happen. */
  const prepareSetup = async (
    { markPrimaryCardAsBackup = false }: CardSubmission,
    card: Omit<ChallengedCard, 'authId'>,
    authId?: string,
  ) => {
    // Both cases count as a backup request: the new card becomes the backup, or the current
    // default does.
    const isBackupRequest = isBackupCard || markPrimaryCardAsBackup;
    const request = async () =>
      setupCard({
        data: {
          stripePaymentMethodId: card.paymentMethodId,
          stripeCardElementToken: card.tokenId,
          isOnboarding,
          isBackupCard: isBackupRequest,
          stripe3dsAuthId: authId,
          authInfo: await buildAuthInfo(),
        },
      });
    const reply = await request().catch((error: unknown) => {
      // Only the pass after a challenge has an auth id, so only then is there a challenge to
      // report. A failed request counts as not passed.
      if (authId) log.challengeCompleted(false);
      const reason = getSetupFailure(error, {
        isBackupCard: isBackupRequest,
        hasMultipleFundingInstruments: isMultipleFundingInstrumentsEnabled,
      });
      handleError(reason, undefined, reason && markPrimaryCardAsBackup);
      throw new ReportedError(error);
    });
    if (authId) log.challengeCompleted(reply.is3dsPass === true);

    const next = readSetupReply(reply, authId !== undefined);
    if (next.step === 'confirm') return next;
    if (next.step === 'fail') {
      handleError(next.reason, next.clientSecret, markPrimaryCardAsBackup);
    } else {
      // The loading modal gives way to the challenge. The ids in `card` go along because the next
      // pass reuses them.
      options.closeLoadingModal();
      options.on3DSRequired({ ...card, ...next });
    }
    return undefined;
  };

  // Chooses the endpoint in `saveCard`. The unranked one gets no backup flags, and only with it
  // does `replaceOldCard` remove anything.
  const isUnranked =
    variant === AddOrUpdateCardContentVariant.ADD_CARD && isMultipleFundingInstrumentsEnabled;

  /** Puts the confirmed card into the wallet. */
  const saveCard = async (
    { markPrimaryCardAsBackup = false }: CardSubmission,
    { setupIntentId, tokenId, paymentMethodId }: ConfirmedCard,
  ): Promise<WalletCard> => {
    const setup = { stripeSetupIntentId: setupIntentId, stripeCardElementToken: tokenId };
    let failure: unknown;
    try {
      const card = await (isUnranked
        ? addUnrankedCard({ data: { ...setup, stripePaymentMethodId: paymentMethodId } })
        : addRankedCard({
            data: {
              ...setup,
              categoryType,
              paymentMethodId,
              isBackupCard,
              markPrimaryCardAsBackup,
            },
          }));
      // A reply without an id counts as no answer: `failure` stays undefined and the wallet is
      // looked up below. An `OrvaError`, by contrast, is taken as a refusal, and no lookup is
      // made.
      if (card?.paymentMethodId) return card;
    } catch (error) {
      failure = error;
    }

    // Without an answer the card may have been saved all the same.
    const wallet = failure instanceof OrvaError ? undefined : await refetchCards();
    // Matches on Stripe's id of the payment method, which is a different field from the wallet's
    // own `paymentMethodId`.
    const saved = wallet?.cards?.find((card) => card.stripePaymentMethodId === paymentMethodId);
    if (saved) return saved;

    const isRateLimit =
      failure instanceof OrvaError && failure.code === GeneralApiErrorCodes.RATE_LIMIT;
    handleError(
      isRateLimit ? AddCardFailureReason.RATE_LIMIT : AddCardFailureReason.GENERIC,
      undefined,
      isUnranked ? undefined : markPrimaryCardAsBackup,
    );
    throw new ReportedError(failure);
  };

  /** The card is saved by now, so nothing that fails here may look like a failure to add it. */
  const refresh = async () => {
    try {
      await refetchCards();
      await invalidateCardQueries();
    } catch (error) {
      logger.error('what depends on the cards was not renewed', undefined, error);
    }
  };

  const replaceOldCard = async () => {
    if (!isUnranked || !options.replaceCardPaymentMethodId) return;
    // The route parameter is text while the request takes a number, so '12' becomes 12.
    const paymentMethodId = Number(options.replaceCardPaymentMethodId);
    // A failed delete is passed over, because the new card is already saved and that success is
    // still to be shown.
    await deleteCard({ pathParams: { paymentMethodId } }).catch(() => {});
  };

  const addCard = async (submission: CardSubmission, challenged?: ChallengedCard) => {
    const { billingDetails, markPrimaryCardAsBackup } = submission;
    // After a challenge both ids come from `challenged`, so the auth id is sent with the very
    // payment method that was challenged.
    const paymentMethodId =
      challenged?.paymentMethodId ??
      (await processor.handleCreateStripePaymentMethod(billingDetails));
    const tokenId =
      challenged?.tokenId ?? (await processor.handleCreateStripeToken(billingDetails));
    // A missing id ends the sequence without an error. Telling the user is left to the processor,
    // which was given `handleError` for that.
    if (!paymentMethodId || !tokenId) return;

    const setup = await prepareSetup(submission, { paymentMethodId, tokenId }, challenged?.authId);
    // Nothing here means that `prepareSetup` has already shown a failure or handed over to the
    // challenge.
    if (!setup) return;
    const confirmedId = await processor.handleConfirmStripeSetupIntent(
      paymentMethodId,
      setup.clientSecret,
    );
    if (!confirmedId) return;

    // From here on the payment method id is the one that the confirmation returned.
    const card = await saveCard(submission, {
      setupIntentId: setup.setupIntentId,
      tokenId,
      paymentMethodId: confirmedId,
    });
    if (debitOnly && card.cardType !== 'debit') {
      await refetchCards();
      handleError(AddCardFailureReason.NON_DEBIT, setup.clientSecret, markPrimaryCardAsBackup);
      return;
    }
    // The old card goes only after the new one is saved, so an earlier failure leaves it in place.
    // It goes before the refresh, so that the renewed list reflects the removal.
    await replaceOldCard();
    await refresh();
    handleSuccess(card, markPrimaryCardAsBackup);
  };

  /** Rejects only after the user has been told. */
  const handleAddCard = useSingleFlight(
    async (submission: CardSubmission, challenged?: ChallengedCard) => {
      try {
        await addCard(submission, challenged);
      } catch (error) {
        // The user has already seen this failure, so only the original error is passed on.
        // Anything else gets the generic failure modal first.
        if (error instanceof ReportedError) throw error.cause;
        handleError();
        throw error;
      } finally {
        // Also covers the early returns of `addCard`, which don't pass through `showResult` here.
        options.closeLoadingModal();
      }
    },
  );

  // `cancelSetupCard` is handed out for a challenge that is abandoned, since that happens outside
  // `handleAddCard`.
  return { handleAddCard, cancelSetupCard };
}
