/*
 * Shows the saved card that the `paymentMethodId` route param names, and leads on to replacing or
 * removing it. The card and its role come from `useWalletCardDetail`, while the removal runs in
 * RemoveBackupCardSheets, which reports back through `onRemovingChange` and `onRemoved`. The page
 * leaves by itself when there is no id or no such card, and shows an error modal when loading has
 * failed.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { goBackOr, router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';

import { CardInfoRows } from './cardInfo/CardInfoRows';
import { CardLoadErrorModal } from './cardInfo/CardLoadErrorModal';
import { useGoBackWhen } from './cardInfo/useGoBackWhen';
import { useWalletCardDetail } from './cardInfo/useWalletCardDetail';
import { RemoveBackupCardSheets } from './removal/RemoveBackupCardSheets';
import { useCardDeleteSuccessStore } from './removal/useCardDeleteSuccessStore';
import { useCanAddCard } from './useCanAddCard';

const {
  CardInfoChangeCardClickedAnalyticsEvent,
  CardInfoDeleteCardClickedAnalyticsEvent,
  CardInfoRemoveConfirmClickedAnalyticsEvent,
} = AnalyticsV2.MultiCardsEvents;

const { stacks } = getTheme().spacing;

/** One saved card, which can be replaced or removed from here. */
export function CardInfoPage() {
  const { t } = useTranslation('multiCards');
  const { logEvent } = useAnalytics();
  const { paymentMethodId } = useTextParams();
  const { card, isLoading, isError, isDefault, isBackupCard } =
    useWalletCardDetail(paymentMethodId);
  const { canAddCard } = useCanAddCard();
  const setPendingSuccess = useCardDeleteSuccessStore((state) => state.setPendingSuccess);
  const { modalRef, openModal } = useModalRef();
  const [isDeleting, setIsDeleting] = useState(false);

  // During a removal the card can drop out of the loaded data before `handleRemoved` runs. Without
  // the `isDeleting` test it would then count as missing, and the page would go back a second time
  // on top of `handleRemoved`.
  const isMissing = !card && !isLoading && !isDeleting;
  // A card that is not found sends the user back, but one that failed to load keeps the page open
  // for CardLoadErrorModal. Without an id the page goes back in either case and the modal stays
  // closed.
  useGoBackWhen(!paymentMethodId || (isMissing && !isError));

  const changeCard = () => {
    void logEvent(CardInfoChangeCardClickedAnalyticsEvent());
    // The default and the backup card are replaced by role, so their id is not sent; any other
    // card is named by its id under 'addCard'. `isDefault` is tested first, so a card with both
    // flags goes as 'updatePrimary'.
    const replacement =
      isDefault || isBackupCard
        ? { useCase: isDefault ? 'updatePrimary' : 'updateBackup' }
        : { useCase: 'addCard', replaceCardPaymentMethodId: paymentMethodId };
    // The presence of `changeCardSuccessRoute` makes ChangeCard go back two screens after a wallet
    // card is saved, past this page as well.
    router.push({
      pathname: Screens.CHANGE_CARD,
      params: { ...replacement, changeCardSuccessRoute: Screens.PAYMENT_METHODS },
    });
  };

  const handleDeleteCardPress = () => {
    void logEvent(CardInfoDeleteCardClickedAnalyticsEvent());
    openModal();
  };

  const handleRemoved = () => {
    // After a link, no payment methods screen is waiting to show the confirmation.
    setPendingSuccess(router.canGoBack());
    goBackOr(Screens.HOME);
  };

  // The default card gets no delete button. A card without a role can be changed only if
  // `canAddCard` holds, because its change runs as 'addCard', which ChangeCard can refuse when no
  // card may be added. The sheets stand outside the card's branch, so they stay mounted when the
  // card goes away during its removal and the spinner takes the page's place.
  return (
    <>
      {card ? (
        <Page backgroundColor="lighter" stickyFooter testID="card-info-page">
          <Page.Content>
            <CardInfoRows card={card} />
          </Page.Content>
          <Page.Footer gap={stacks.spacing_50}>
            {(isDefault || isBackupCard || canAddCard) && (
              <Button color="secondary" label={t('cardInfo.changeCard')} onPress={changeCard} />
            )}
            {!isDefault && (
              <LinkButton
                color="destructive"
                label={t('cardInfo.deleteCard')}
                onPress={handleDeleteCardPress}
              />
            )}
          </Page.Footer>
        </Page>
      ) : (
        <FullScreenLoadingSpinner />
      )}
      <CardLoadErrorModal isOpen={Boolean(paymentMethodId) && isMissing && isError} />
      <RemoveBackupCardSheets
        ref={modalRef}
        card={card}
        onAnswer={(action) =>
          void logEvent(CardInfoRemoveConfirmClickedAnalyticsEvent({ object_name: action }))
        }
        onRemovingChange={setIsDeleting}
        onRemoved={handleRemoved}
      />
    </>
  );
}
