/*
 * Changes which card is the default or the backup by setting the rank of a single card. The
 * returned function picks the card and the rank, `changeRank` looks up the payment method id and
 * sends the request through `confirmChange`, and the outcome is logged and returned. A failed
 * request does not reach the caller as an exception, so a screen has to look at the boolean.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { useSetPaymentRank } from '@qvo/providers/api/codegen/wallet/wallet';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { confirmChange } from '@qvo/providers/api/confirmChange';
import { useInvalidateCardQueries } from '@qvo/providers/api/hooks/useInvalidateCardQueries';

import { CardRank } from '../cardRank';
import { getCardId } from '../cardSelector/mapCardsToOptions';

const { CardRankUpdateSubmittedAnalyticsEvent } = AnalyticsV2.MultiCardsEvents;

export type CardRole = 'default' | 'backup';

interface Options {
  role: CardRole;
  /**
   * Has to include the card that holds the role now as well as the candidates, because ids are
   * looked up here.
   */
  cards: WalletCard[];
  /** The card that has the role now, or empty. */
  previousCardId: string;
}

/** Gives a card the role in one request; the server reranks the others. */
export function useSaveCardRole({ role, cards, previousCardId }: Options) {
  const { logEvent } = useAnalytics();
  const { mutateAsync: setPaymentRank } = useSetPaymentRank();
  const invalidateCardQueries = useInvalidateCardQueries();

  const changeRank = async (cardId: string, rank: number) => {
    const paymentMethodId = cards.find((card) => getCardId(card) === cardId)?.paymentMethodId;
    // Inside an async function this throw becomes a rejection, so it ends as a failed save and no
    // request is sent.
    if (!paymentMethodId) throw new Error('The card has no payment method id.');
    await confirmChange(() => setPaymentRank({ pathParams: { paymentMethodId }, data: { rank } }), {
      // Reads the cards anew and looks for this card with the wanted rank; an absent list gives
      // undefined, not true.
      hasChange: async () =>
        (await callEndpoint('getCards', {})).cards?.some(
          (card) => card.paymentMethodId === paymentMethodId && card.paymentRank === rank,
        ),
      refresh: invalidateCardQueries,
    });
  };

  /** An empty id takes the role away from the card that has it. Resolves to whether it was saved. */
  return async (cardId: string): Promise<boolean> => {
    const saving = cardId
      ? changeRank(cardId, role === 'backup' ? CardRank.BACKUP : CardRank.DEFAULT)
      : changeRank(previousCardId, CardRank.UNRANKED);
    // Both outcomes become a boolean here, so failures are logged below as well.
    const success = await saving.then(
      () => true,
      () => false,
    );
    void logEvent(
      CardRankUpdateSubmittedAnalyticsEvent({
        type: role,
        previous_card_id: previousCardId,
        new_card_id: cardId,
        success,
      }),
    );
    return success;
  };
}
