/*
 * Lets the user give the default or the backup role to one of the saved cards, as the `type` route
 * param asks. A tap changes only the local `choice`; `save` hands it to `useSaveCardRole` and then
 * either goes back or opens the error modal. An empty string stands for no backup card, both in
 * the param and in the choice.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Button } from '@qvo/design-system/buttons/Button';
import { SelectorCard } from '@qvo/design-system/cards/SelectorCard';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useDefaultCardLabelFF } from '@qvo/experimentation/eligibility/fundingInstruments';
import { goBackOr, router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useTextParams } from '@qvo/navigation/useTextParams';

import { AddCardLink } from './cardSelector/AddCardLink';
import { CardSelector } from './cardSelector/CardSelector';
import { getCardId } from './cardSelector/mapCardsToOptions';
import { useSaveCardRole } from './ranking/useSaveCardRole';
import { useCanAddCard } from './useCanAddCard';
import { useCards } from './useCards';

const {
  ScreenSelectBackupCardViewedAnalyticsEvent,
  ScreenSelectDefaultCardViewedAnalyticsEvent,
  SelectCardScreenClickedAnalyticsEvent,
} = AnalyticsV2.MultiCardsEvents;

const { stacks } = getTheme().spacing;

const addCard = () =>
  router.push({ pathname: Screens.CHANGE_CARD, params: { useCase: 'addCard' } });

/** Picks the default card or the backup card. */
export function CardSelection() {
  const { t } = useTranslation('cardSelection');
  const { logEvent } = useAnalytics();
  // A missing `selectedCardId` becomes an empty string, which matches the row for no backup, so
  // that row starts out selected on a backup screen without a current card. The default screen has
  // no such row.
  const { type, selectedCardId = '', disabledCardId } = useTextParams();
  const { cards: response } = useCards();
  const { canAddCard } = useCanAddCard();
  const { isDefaultCardLabel } = useDefaultCardLabelFF();
  const { openErrorModal } = useCommonModal();
  const { isBusy, run } = useBusyUntilAway();
  const navigateWhenFocused = useNavigateWhenFocused();
  // The param only seeds the state on the first render; a later change of it does not move the
  // choice.
  const [choice, setChoice] = useState(selectedCardId);

  // Any other `type`, a missing one included, is treated as the default role.
  const isBackup = type === 'backup';
  const role = isBackup ? 'backup' : 'default';
  // Until the response has arrived the list is empty, and only the rows around it can show.
  const cards = response?.cards ?? [];
  const saveRole = useSaveCardRole({
    role,
    cards,
    previousCardId: selectedCardId,
  });
  // Chooses between two wordings of one text: with the flag on, 'backupSubtitle' becomes
  // 'backupSubtitleDefault'. A key passed here therefore needs both forms in the translations.
  const worded = (key: string) => t(isDefaultCardLabel ? `${key}Default` : key);

  // As an effect event it reads the current role and logger without being a dependency, so the
  // view is logged on mount and not again when either of them changes. The `void` matters too: it
  // keeps the promise from being returned by the effect, where React expects a cleanup function or
  // nothing.
  const logViewed = useEffectEvent(
    () =>
      void logEvent(
        isBackup
          ? ScreenSelectBackupCardViewedAnalyticsEvent()
          : ScreenSelectDefaultCardViewedAnalyticsEvent(),
      ),
  );
  useEffect(() => logViewed(), []);

  const logClick = (objectName: string) =>
    void logEvent(SelectCardScreenClickedAnalyticsEvent({ object_name: objectName, type: role }));

  const save = () =>
    run(async () => {
      // Logged before the comparison below, so pressing save counts as a click even when nothing
      // has changed.
      logClick('save');
      // An unchanged choice counts as saved without a call: with `selectedCardId` 'a' and choice
      // 'a', `saveRole` is not reached. Going from 'a' to an empty string does call it, which is
      // how a backup card is taken away.
      const isSaved = choice === selectedCardId || (await saveRole(choice));
      // After a failure the screen stays open with the choice intact. After a success the way back
      // goes through `navigateWhenFocused`, because the user may have moved to another screen
      // while the save was running.
      if (!isSaved) openErrorModal();
      else navigateWhenFocused(() => goBackOr(Screens.HOME));
      // Tells `run` whether the screen is about to be left: true after a save, false when the user
      // stays here.
      return isSaved;
    });

  // The choice is dropped together with the screen, and nothing has to be undone because taps are
  // not sent. The button is disabled while a save is running, so it cannot leave in the middle of
  // one.
  const cancel = () => {
    logClick('cancel');
    goBackOr(Screens.HOME);
  };

  return (
    <Page backgroundColor="lighter" testID="card-selection">
      <Page.Content gap={stacks.spacing_150}>
        <Stack space={stacks.spacing_50}>
          <Typography type="page.title">
            {t(isBackup ? 'selectBackupTitle' : 'selectDefaultTitle')}
          </Typography>
          <Typography color="tokens.text.subdued">
            {worded(isBackup ? 'backupSubtitle' : 'selectDefaultSubtitle')}
          </Typography>
        </Stack>
        <Stack space={stacks.spacing_75}>
          {isBackup && (
            <SelectorCard
              label={t('noBackupMethod')}
              indicator="check"
              alignContent="center"
              selected={choice === ''}
              testID="no-backup-option"
              onPress={() => setChoice('')}
            />
          )}
          {cards.map((card) => (
            <CardSelector
              key={getCardId(card)}
              brand={card.brand}
              cardType={card.cardType}
              lastFourDigits={card.cardMask}
              indicator="check"
              leadingSize="sm"
              compact={false}
              selected={getCardId(card) === choice}
              disabled={getCardId(card) === disabledCardId}
              testID={`card-choice-${card.cardMask}`}
              onPress={() => setChoice(getCardId(card))}
            />
          ))}
          {canAddCard && <AddCardLink label={t('addNewCard')} onPress={addCard} />}
        </Stack>
      </Page.Content>
      <Page.Footer gap={stacks.spacing_75}>
        {isBackup && (
          <Typography type="body.sm" color="tokens.text.subdued">
            {worded('backupHelperText')}
          </Typography>
        )}
        <Button label={t('save')} loading={isBusy} testID="save-card-role" onPress={save} />
        <Button color="secondary" label={t('cancel')} disabled={isBusy} onPress={cancel} />
      </Page.Footer>
    </Page>
  );
}
