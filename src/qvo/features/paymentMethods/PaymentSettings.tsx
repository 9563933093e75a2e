/*
 * Derives the default and backup card from the wallet list and shows a selector for each. Pressing
 * a selector changes nothing here: it logs the click and pushes the card selection screen, with
 * the role and card ids as params. The cards shown come straight from `useCards`, with no local
 * copy, so a new choice appears once that data is updated. The footer button logs and leaves.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { CtaType } from '@qvo/analytics/eventValues';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useDefaultCardLabelFF } from '@qvo/experimentation/eligibility/fundingInstruments';
import { goBackOr, router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';

import { isBackupCard, isDefaultCard } from './cardRank';
import { CardSelector } from './cardSelector/CardSelector';
import type { CardRole } from './ranking/useSaveCardRole';
import { useCards } from './useCards';

const { PaymentSettingsClickedAnalyticsEvent } = AnalyticsV2.MultiCardsEvents;

const { stacks } = getTheme().spacing;

/** Shows which card is the default and which the backup. */
export function PaymentSettings() {
  const { t } = useTranslation('paymentSettings');
  const { logEvent } = useAnalytics();
  const list = useCards();
  const { cards } = list;
  const unread = getUnread(list);
  const { isDefaultCardLabel } = useDefaultCardLabelFF();

  // The ranked list comes first, and the wallet's `default` field steps in when no listed card is
  // ranked as default. The backup has no such fallback: undefined means none is chosen, which the
  // selector shows as its placeholder.
  const defaultCard = cards?.cards?.find(isDefaultCard) ?? cards?.default;
  const backupCard = cards?.cards?.find(isBackupCard);

  // `void` marks the promise as deliberately not awaited, so the click handlers go on to navigate
  // at once.
  const logClick = (objectName: string) =>
    void logEvent(PaymentSettingsClickedAnalyticsEvent({ object_name: objectName }));

  // For the backup row, `choose('backup', backupCard, defaultCard)` logs "backup_card" and sends
  // the default card's id as `disabledCardId`, so the selection screen can tell which card already
  // holds the other role. The default row passes no third argument, which leaves that id
  // undefined. Both ids are Stripe payment method ids, unlike the `paymentMethodId` used for
  // editing a card.
  const choose = (type: CardRole, selected?: WalletCard, disabled?: WalletCard) => {
    logClick(`${type}_card`);
    router.push({
      pathname: Screens.CARD_SELECTION,
      params: {
        type,
        selectedCardId: selected?.stripePaymentMethodId,
        disabledCardId: disabled?.stripePaymentMethodId,
      },
    });
  };

  // Nothing is saved at this point; the button just logs and leaves, with the home screen as the
  // fallback destination.
  const handleDone = () => {
    logClick(CtaType.DONE);
    goBackOr(Screens.HOME);
  };

  // The spinner, the notice and the sections have separate conditions. Cards that are already
  // available stay on screen during a reload or next to a failure notice, while the notice itself
  // waits until loading has ended.
  return (
    <Page backgroundColor="lighter" testID="payment-settings">
      <Page.Content fillHeight gap={stacks.spacing_200}>
        {list.isLoading && <FullScreenLoadingSpinner />}
        {!list.isLoading && unread.length > 0 && <NotLoaded reads={unread} />}
        {cards && (
          <>
            <RoleSection
              title={t('defaultPaymentMethod')}
              description={t(
                isDefaultCardLabel ? 'defaultDescriptionDefault' : 'defaultDescription',
              )}
            >
              <CardSelector
                brand={defaultCard?.brand}
                cardType={defaultCard?.cardType}
                lastFourDigits={defaultCard?.cardMask}
                testID="default-card-selector"
                onPress={() => choose('default', defaultCard)}
              />
            </RoleSection>
            <RoleSection title={t('backupPaymentMethod')} description={t('backupDescription')}>
              <CardSelector
                brand={backupCard?.brand}
                cardType={backupCard?.cardType}
                lastFourDigits={backupCard?.cardMask}
                placeholder={t('noBackupSelected')}
                compact={Boolean(backupCard)}
                testID="backup-card-selector"
                onPress={() => choose('backup', backupCard, defaultCard)}
              />
            </RoleSection>
          </>
        )}
      </Page.Content>
      <Page.Footer>
        <Button label={t('doneCta')} onPress={handleDone} />
      </Page.Footer>
    </Page>
  );
}

/**
 * Shared by both roles so that their titles, descriptions and selectors keep the same spacing; the
 * selector comes in as `children`.
 */
const RoleSection = ({
  title,
  description,
  children,
}: {
  title: string;
  description: string;
  children: ReactNode;
}) => (
  <Stack space={stacks.spacing_75}>
    <Stack space={stacks.spacing_25}>
      <Typography type="section.title">{title}</Typography>
      <Typography type="body.md" color="tokens.text.subdued">
        {description}
      </Typography>
    </Stack>
    {children}
  </Stack>
);
