/*
 * Logs presses on the card areas and, where a press leads to the card form, opens that form. One
 * key picks both the logged action and the route parameter, so the two can't drift apart.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { MultiCardAction } from '@qvo/analytics/eventValues';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

const { MultiCardClickedAnalyticsEvent } = AnalyticsV2.MultiCardsEvents;

/**
 * The keys double as the `useCase` route parameter, so renaming one changes what the form
 * receives.
 */
const actionsByUseCase = {
  updatePrimary: MultiCardAction.UPDATE_PRIMARY,
  updateBackup: MultiCardAction.UPDATE_BACKUP,
  addBackup: MultiCardAction.ADD_BACKUP,
  addCard: MultiCardAction.ADD_CARD,
};

/** The presses that the card areas of the payment methods screen have in common. */
export function useCardActions() {
  const { logEvent } = useAnalytics();

  // The promise is dropped, so navigation doesn't wait for logging.
  const logClick = (objectName: string) =>
    void logEvent(MultiCardClickedAnalyticsEvent({ object_name: objectName }));

  const openCardForm = (useCase: keyof typeof actionsByUseCase) => {
    logClick(actionsByUseCase[useCase]);
    router.push({ pathname: Screens.CHANGE_CARD, params: { useCase } });
  };

  return { logClick, openCardForm };
}
