/*
 * Shows the saved cards as rows that open a card's own screen. A flag picks the layout: either one
 * list of all cards with badges and an edit link, or separate default and backup areas with
 * headings. Both layouts build on the same card row and the same row for adding a card, so presses
 * and their logging work alike in each. The single list can also be followed by a nudge about
 * backup cards, and the top component logs when that nudge is shown.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { MultiCardAction, ObjectType } from '@qvo/analytics/eventValues';
import { ChevronRightIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useMultipleFundingInstruments } from '@qvo/experimentation/eligibility/fundingInstruments';
import { Trans } from '@qvo/locales/Trans';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { isBackupCard, isDefaultCard } from '../cardRank';
import { getCardBadge, type CardBadge } from '../getCardBadge';
import { PaymentMethodIcon } from '../PaymentMethodIcon';
import { useCanAddCard } from '../useCanAddCard';
import { useCards } from '../useCards';
import { WalletCardRow } from '../WalletCardRow';
import { BackupCardHeading, DefaultCardHeading } from './CardHeadings';
import { useBackupCardNudge } from './useBackupCardNudge';
import { useCardActions } from './useCardActions';

const { BackupCardNudgeClickedAnalyticsEvent, BackupCardNudgeViewedAnalyticsEvent } =
  AnalyticsV2.MultiCardsEvents;

const { colors, spacing } = getTheme();
const { stacks } = spacing;

/** The card area of the redesigned wallet. */
export function SavedPaymentMethodsList() {
  const { logEvent } = useAnalytics();
  const { cards: response, defaultCard } = useCards();
  const { isMultipleFundingInstrumentsEnabled } = useMultipleFundingInstruments();
  const { shouldShowBackupNudge } = useBackupCardNudge();

  // The effect below depends on this value and not on the raw flag, so the viewed event follows
  // changes of this value only.
  const hasShownNudge = useIsReadyOnce(shouldShowBackupNudge);
  // Kept as an effect event so that the effect need not list logEvent, whose change would
  // otherwise log another view.
  const logNudgeViewed = useEffectEvent(() => void logEvent(BackupCardNudgeViewedAnalyticsEvent()));
  useEffect(() => {
    if (hasShownNudge) logNudgeViewed();
  }, [hasShownNudge]);

  // Placed after the hooks, which have to run on each render. Without a default card neither
  // layout is drawn.
  if (!defaultCard) return null;
  // A missing or empty list falls back to the default card alone, so the rows below have at least
  // one card.
  const cards = response?.cards?.length ? response.cards : [defaultCard];
  // This layout has no nudge. Its backup area holds a row for adding a card instead.
  if (!isMultipleFundingInstrumentsEnabled) {
    return (
      <DefaultAndBackupCards defaultCard={defaultCard} backupCards={cards.filter(isBackupCard)} />
    );
  }
  return (
    <Stack space={stacks.spacing_150}>
      <AllCards cards={cards} />
      {shouldShowBackupNudge && <BackupCardNudge />}
    </Stack>
  );
}

function AllCards({ cards }: { cards: WalletCard[] }) {
  const { t } = useTranslation('multiCards');
  const { t: badgeText } = useTranslation('cardSelection');
  // Decides both whether the add section appears and whether the last card draws a bottom divider.
  const { canAddCard } = useCanAddCard();
  const { logClick } = useCardActions();

  // Opens the settings screen for all cards, whereas a press on a row opens that one card.
  const edit = () => {
    logClick('edit');
    router.push(Screens.PAYMENT_SETTINGS);
  };

  // Only the last card can get a bottom divider, and only if the add section follows. With cards
  // A, B and C that is C when canAddCard is true and none otherwise. The last card is found by
  // identity, which works because both sides come from the same array.
  return (
    <>
      <Stack space={stacks.spacing_75}>
        <Columns alignX="between" alignY="center">
          <Typography type="section.title">{t('savedPaymentMethods')}</Typography>
          <LinkButton
            size="smWithoutPadding"
            label={t('editCta')}
            subject={t('savedPaymentMethods')}
            onPress={edit}
          />
        </Columns>
        <Box>
          {cards.map((card) => (
            <SavedCardRow
              key={card.stripePaymentMethodId}
              card={card}
              badge={getCardBadge(card.paymentRank, badgeText)}
              showBottomDivider={canAddCard && card === cards.at(-1)}
            />
          ))}
        </Box>
      </Stack>
      {canAddCard && (
        <Stack space={stacks.spacing_75}>
          <Typography type="section.title">{t('addPaymentMethod')}</Typography>
          <AddCardRow useCase="addCard" />
        </Stack>
      )}
    </>
  );
}

/**
 * The headings tell the two roles apart here, so the rows get no badge.
 */
function DefaultAndBackupCards({
  defaultCard,
  backupCards,
}: {
  defaultCard: WalletCard;
  /**
   * Already filtered by the caller. When empty, the row for adding a backup card takes the place
   * of the list.
   */
  backupCards: WalletCard[];
}) {
  // Each area closes with a divider: the default card's own, that of the last backup card, or the
  // one AddCardRow draws itself.
  return (
    <Stack space={stacks.spacing_150}>
      <Stack space={stacks.spacing_75}>
        <DefaultCardHeading />
        <SavedCardRow card={defaultCard} showBottomDivider />
      </Stack>
      <Stack space={stacks.spacing_75}>
        <BackupCardHeading />
        <Box>
          {backupCards.map((card) => (
            <SavedCardRow
              key={card.stripePaymentMethodId}
              card={card}
              showBottomDivider={card === backupCards.at(-1)}
            />
          ))}
          {backupCards.length === 0 && <AddCardRow useCase="addBackup" />}
        </Box>
      </Stack>
    </Stack>
  );
}

interface SavedCardRowProps {
  card: WalletCard;
  /**
   * Spread into the row, so a card without a badge simply adds no props.
   */
  badge?: CardBadge;
  showBottomDivider: boolean;
}

function SavedCardRow({ card, badge, showBottomDivider }: SavedCardRowProps) {
  const { logClick } = useCardActions();
  const { paymentMethodId } = card;

  const handleCardPress = () => {
    // Without an id there is no card screen to open, so the press neither logs nor navigates.
    if (!paymentMethodId) return;
    // Any card that is not the default one is logged as a backup update.
    logClick(isDefaultCard(card) ? MultiCardAction.UPDATE_PRIMARY : MultiCardAction.UPDATE_BACKUP);
    // Only the id travels, as a string for the route. The card's other fields are not passed
    // along.
    router.push({
      pathname: Screens.CARD_INFO,
      params: { paymentMethodId: String(paymentMethodId) },
    });
  };

  return (
    <WalletCardRow
      {...badge}
      brand={card.brand}
      cardType={card.cardType}
      lastFourDigits={card.cardMask}
      showBottomDivider={showBottomDivider}
      analyticsEventName={Analytics.Events.PAYMENT_METHODS_CLICKED}
      onPress={handleCardPress}
    />
  );
}

/**
 * The use case is handed to openCardForm, so the form can tell a general card from a backup card.
 * The row looks the same for both.
 */
function AddCardRow({ useCase }: { useCase: 'addCard' | 'addBackup' }) {
  const { t } = useTranslation('multiCards');
  const { logEvent } = useAnalytics();
  const { openCardForm } = useCardActions();

  // The click is logged before the form opens, without waiting for the logging to finish.
  const handlePress = () => {
    void logEvent(Analytics.Events.PAYMENT_METHODS_CLICKED, { object_name: ObjectType.ADD_CARD });
    openCardForm(useCase);
  };

  return (
    <Box>
      <Divider />
      <AnimatedPressable accessibilityRole="button" testID="add-card-row" onPress={handlePress}>
        <Columns space={stacks.spacing_75} alignY="center" paddingY={stacks.spacing_100}>
          <Box width={spacing.spacing_200} alignX="center">
            <PaymentMethodIcon variant="card" />
          </Box>
          <Column>
            <Typography type="label">{t('addCardCta')}</Typography>
          </Column>
          <ChevronRightIcon width={20} height={20} color={colors.tokens['icon.brand']} />
        </Columns>
      </AnimatedPressable>
      <Divider />
    </Box>
  );
}

/**
 * The parent decides when this is shown and logs the view. Only the click is logged here.
 */
function BackupCardNudge() {
  const { logEvent } = useAnalytics();

  // Leads to the same settings screen as the edit link above the list. It is attached to the link
  // inside the translated sentence, so a press elsewhere on the banner does not call it.
  const handlePress = () => {
    void logEvent(BackupCardNudgeClickedAnalyticsEvent());
    router.push(Screens.PAYMENT_SETTINGS);
  };

  return (
    <NudgeBanner
      intent={NudgeBannerIntent.TIP}
      contentAlignY="top"
      iconPosition="top"
      testID="backup-card-nudge"
    >
      <Typography type="body.md">
        <Trans
          ns="multiCards"
          i18nKey="backupNudgeText"
          components={{ styledLink: <LinkText inline type="body.md" onPress={handlePress} /> }}
        />
      </Typography>
    </NudgeBanner>
  );
}
