/*
 * Shows the cards of a wallet in a bottom sheet, with optional texts around the list, a link for
 * adding a card and a button to finish. Presses pass through a handler here that logs the click
 * before it calls the caller. The list keeps its own highlight, so this component holds no
 * selection; the caller opens the sheet through `ref`.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { CardSelectionAction, CtaType } from '@qvo/analytics/eventValues';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { useCanAddCard } from '../useCanAddCard';
import { AddCardLink } from './AddCardLink';
import { CardOptionList, type CardOptionListProps } from './CardOptionList';

const { CardSelectionModalClickedAnalyticsEvent, CardSelectionModalViewedAnalyticsEvent } =
  AnalyticsV2.MultiCardsEvents;

const { stacks } = getTheme().spacing;

/**
 * A missing title or button text falls back to a translation, whereas a missing or empty helper
 * text or banner is simply not rendered.
 */
export interface CardSelectionTexts {
  title?: string;
  buttonText?: string;
  /** Under the list. */
  helperText?: string;
  /** Above the list. */
  infoBanner?: string;
}

/**
 * The list's props are taken over unchanged and passed on, except `onSelect`, which is wrapped for
 * logging.
 */
interface Props extends CardOptionListProps, CardSelectionTexts {
  ref?: Ref<ModalHandle>;
  onAddCard?: () => void;
  onDone?: () => void;
}

/** A pick takes effect at once; the button only closes the sheet. */
export function CardSelectionModal({
  ref,
  title,
  buttonText,
  helperText,
  infoBanner,
  onSelect,
  onAddCard,
  onDone,
  ...list
}: Props) {
  const { t } = useTranslation('cardSelection');
  const { logEvent } = useAnalytics();
  // The link for adding a card needs both room in the wallet and an `onAddCard` handler.
  const { canAddCard } = useCanAddCard();
  // The sheet can be opened by the caller and closed from in here, so the caller's ref and the
  // local handle have to work on the same sheet.
  const { modalRef, closeModal } = useOwnModal(ref);

  // Logging is not awaited, so a slow log call does not hold up the press.
  const logClick = (objectName: string, properties?: Record<string, unknown>) =>
    void logEvent(
      CardSelectionModalClickedAnalyticsEvent({ object_name: objectName, ...properties }),
    );

  const handleSelect = (id: string) => {
    // Looked up for the log alone. If the id is not in the list, the properties are undefined and
    // `onSelect` still runs.
    const option = list.cards.find((card) => card.id === id);
    logClick(CardSelectionAction.CARD_SELECTED, {
      card_type: option?.cardType,
      is_default: option?.isDefault,
    });
    onSelect(id);
  };

  // The sheet is left open here; a caller that navigates away has to close it in `onAddCard`, as
  // `handleAddCard` of `useCardSelection` does.
  const handleAddCard = () => {
    logClick(CardSelectionAction.ADD_CARD);
    onAddCard?.();
  };

  // `onDone` runs before the sheet starts to close, and it gets no card, because each pick was
  // already reported.
  const handleDone = () => {
    logClick(CtaType.DONE);
    onDone?.();
    closeModal();
  };

  return (
    <BottomSheet
      ref={modalRef}
      variant="custom"
      testID="card-selection-modal"
      onOpen={() => void logEvent(CardSelectionModalViewedAnalyticsEvent())}
    >
      <Stack space={stacks.spacing_100} padding={stacks.spacing_100}>
        <Typography type="page.title" align="center">
          {title ?? t('title')}
        </Typography>
        {infoBanner ? (
          <NudgeBanner intent={NudgeBannerIntent.INFO} size="md">
            {infoBanner}
          </NudgeBanner>
        ) : null}
        <Stack>
          <CardOptionList {...list} onSelect={handleSelect} />
          {helperText ? (
            <Typography type="body.md" color="tokens.text.subdued">
              {helperText}
            </Typography>
          ) : null}
          {onAddCard && canAddCard && (
            <AddCardLink label={t('addCardOrBank')} onPress={handleAddCard} />
          )}
        </Stack>
        <Button label={buttonText ?? t('done')} testID="card-selection-done" onPress={handleDone} />
      </Stack>
    </BottomSheet>
  );
}
