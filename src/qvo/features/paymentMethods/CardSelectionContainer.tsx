/*
 * Draws the chosen card as a pressable row and mounts the sheet in which another one can be
 * picked. `useCardSelection` owns the selection and its handlers, and this component connects
 * them: a press opens the sheet, and a pick there returns to `handleSelect`. The texts go to the
 * sheet.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';

import { CardSelectionModal, type CardSelectionTexts } from './cardSelector/CardSelectionModal';
import { CardSelector } from './cardSelector/CardSelector';
import { useCardSelection, type CardSelectionOptions } from './cardSelector/useCardSelection';

const { CardSelectorClickedAnalyticsEvent } = AnalyticsV2.MultiCardsEvents;

/**
 * Whatever the destructuring below does not take out lands in `options` and goes to
 * `useCardSelection`. A new prop meant for this component has to be taken out there.
 */
interface Props extends CardSelectionOptions, CardSelectionTexts {
  disabled?: boolean;
  disabledCardIds?: string[];
  /** Names the calling flow in analytics. */
  flowType?: string;
}

/** The card picker of every screen that moves money: the chosen card, and a sheet to change it. */
export function CardSelectionContainer({
  disabled,
  disabledCardIds = [],
  flowType,
  title,
  buttonText,
  helperText,
  infoBanner,
  ...options
}: Props) {
  const { logEvent } = useAnalytics();
  const { selectedCard, modalRef, ...selection } = useCardSelection(options);
  // Neither the row nor the sheet exists while loading or without a selected card. The return
  // stands after the hooks, which must run in the same order on every render.
  if (selection.isLoading || !selectedCard) return null;

  const handlePress = () => {
    // A flow that gives no `flowType` opens the sheet without logging.
    if (flowType) void logEvent(CardSelectorClickedAnalyticsEvent({ flow_type: flowType }));
    selection.openModal();
  };

  return (
    <>
      <CardSelector
        {...selection.selectedCardBadge}
        brand={selectedCard.brand}
        cardType={selectedCard.cardType}
        lastFourDigits={selectedCard.cardMask}
        disabled={disabled}
        testID="card-selector"
        onPress={handlePress}
      />
      <CardSelectionModal
        ref={modalRef}
        cards={selection.cardOptions}
        selectedCardId={selection.selectedCardId}
        disabledCardIds={[...disabledCardIds, ...selection.disabledCardIds]}
        title={title}
        buttonText={buttonText}
        helperText={helperText}
        infoBanner={infoBanner}
        onSelect={selection.handleSelect}
        onAddCard={selection.handleAddCard}
      />
    </>
  );
}
