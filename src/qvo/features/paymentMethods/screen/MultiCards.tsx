/*
 * Lists the default card and the backup cards with links to update them, and lets the user remove
 * a backup card. Updating and adding go through openCardForm with a use case that names the card's
 * role. Removing works in two steps: the press stores the chosen card and opens the confirmation
 * sheets, which receive that card as a prop. CardDetails draws each box and only reports presses,
 * so the decisions stay in MultiCards.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { MultiCardAction } from '@qvo/analytics/eventValues';
import { PlusIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Stack } from '@qvo/design-system/layout/Stack';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { useDefaultCardLabelFF } from '@qvo/experimentation/eligibility/fundingInstruments';
import type { WalletCard } from '@qvo/providers/api/codegen/models';

import { isBackupCard } from '../cardRank';
import { RemoveBackupCardSheets } from '../removal/RemoveBackupCardSheets';
import { useCards } from '../useCards';
import { CardBox } from './CardBox';
import { BackupCardHeading, DefaultCardHeading } from './CardHeadings';
import { useCardActions } from './useCardActions';

const {
  MultiCardRemoveConfirmClickedAnalyticsEvent,
  MultiCardRemoveConfirmModalViewedAnalyticsEvent,
} = AnalyticsV2.MultiCardsEvents;

const { stacks } = getTheme().spacing;

/** The card area with a box for the default card and one for each backup card. */
export function MultiCards() {
  const { t } = useTranslation('multiCards');
  const { logEvent } = useAnalytics();
  const { cards, defaultCard, isLoading } = useCards();
  const { isDefaultCardLabel } = useDefaultCardLabelFF();
  const { logClick, openCardForm } = useCardActions();
  const { modalRef, openModal } = useModalRef();
  // The card the sheets ask about. One set of sheets serves all the rows, so this has to say which
  // row was pressed.
  const [cardToRemove, setCardToRemove] = useState<WalletCard>();

  // The early returns come after all the hooks, which React needs to run in the same order on each
  // render.
  if (isLoading) return <FullScreenLoadingSpinner />;
  // Without a default card the whole area stays empty, backup cards included.
  if (!defaultCard) return null;

  // The card is stored before the sheets open, so they are given the pressed card and not the one
  // from an earlier press. Logging is not awaited and does not hold up the sheets.
  const handleRemoveCardCtaPress = (card: WalletCard) => {
    logClick(MultiCardAction.REMOVE_BACKUP);
    setCardToRemove(card);
    void logEvent(MultiCardRemoveConfirmModalViewedAnalyticsEvent());
    openModal();
  };

  // A missing list counts as no backup cards. The add button appears only when this is empty, so
  // one backup card is enough to replace it with a row.
  const backupCards = cards?.cards?.filter(isBackupCard) ?? [];
  return (
    <Stack space={stacks.spacing_150}>
      <Stack space={stacks.spacing_75}>
        <DefaultCardHeading />
        <CardDetails
          card={defaultCard}
          isPrimary
          handleUpdateCtaPress={() => openCardForm('updatePrimary')}
        />
      </Stack>
      <Stack space={stacks.spacing_75}>
        <BackupCardHeading />
        {backupCards.length === 0 && (
          <Button
            color="secondary"
            Icon={PlusIcon}
            label={t('addBackupCta')}
            onPress={() => openCardForm('addBackup')}
          />
        )}
        {backupCards.map((card) => (
          <CardDetails
            key={card.stripePaymentMethodId}
            card={card}
            handleUpdateCtaPress={() => openCardForm('updateBackup')}
            handleRemoveCtaPress={() => handleRemoveCardCtaPress(card)}
          />
        ))}
      </Stack>
      <RemoveBackupCardSheets
        ref={modalRef}
        card={cardToRemove}
        isDefaultCardLabel={isDefaultCardLabel}
        onAnswer={(action) =>
          void logEvent(MultiCardRemoveConfirmClickedAnalyticsEvent({ object_name: action }))
        }
      />
    </Stack>
  );
}

interface CardDetailsProps {
  card: WalletCard;
  /**
   * Picks the update label and leaves out the remove link, so the default card can't be removed
   * from here.
   */
  isPrimary?: boolean;
  handleUpdateCtaPress: () => void;
  /**
   * Optional because the default card has no remove link to call it.
   */
  handleRemoveCtaPress?: () => void;
}

function CardDetails({
  card,
  isPrimary,
  handleUpdateCtaPress,
  handleRemoveCtaPress,
}: CardDetailsProps) {
  const { t } = useTranslation('multiCards');
  const { isDefaultCardLabel } = useDefaultCardLabelFF();
  // Only used when isPrimary is set. A backup card has one label whatever the flag says.
  const updatePrimaryKey = isDefaultCardLabel ? 'updateDefaultCta' : 'updatePrimaryCta';
  return (
    <CardBox card={card} addressTitle={t('billingAddress')} showChangeButton={false}>
      <LinkButton
        size="sm"
        label={t(isPrimary ? updatePrimaryKey : 'updateBackupCta')}
        onPress={handleUpdateCtaPress}
      />
      {!isPrimary && (
        <LinkButton
          size="sm"
          color="destructive"
          label={t('removeCard.removeCard')}
          onPress={handleRemoveCtaPress}
        />
      )}
    </CardBox>
  );
}
