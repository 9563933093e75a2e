/*
 * Confirms a move-in payment and offers the way home. The amount and the loan flag come from the
 * route's parameters, the card from the server, and the account decides which promotional texts
 * appear. The close button in the header and the hardware back button share one exit, which reads
 * the account again and replaces the screen only if that succeeds. While the exit is busy, a
 * full-screen spinner takes the place of the page.
 */
import { useNavigation } from 'expo-router';
import { useEffectEvent, useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { WeightliftImage } from '@qvo/assets/icons';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { AppStoreLinks, AppStoreLinksVariant } from '@qvo/design-system/cards/AppStoreLinks';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { BACK_DISABLED, BRAND } from '@qvo/features/onboarding/screenOptions';
import { getCardBrandDisplayText } from '@qvo/features/paymentMethods/formatBrand';
import { renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useGetCards } from '@qvo/providers/api/codegen/wallet/wallet';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { formatDollarAmount } from '@qvo/utils/money';

import useIsSplitRentUser from '../useIsSplitRentUser';

const { stacks } = getTheme().spacing;

/** Home lets the customer in only once the account has been read after the payment. */
function useLeaveForHome() {
  const { refetch } = useAccount();
  const { openErrorModal } = useCommonModal();
  const { isBusy, run } = useBusyUntilAway();

  const leave = async () => {
    const { isError } = await refetch();
    if (isError) openErrorModal();
    else router.replace(Screens.HOME);
    // Tells `run` whether the screen is being left. After a failed read it is false: the error
    // modal is open and the customer stays here, able to try again.
    return !isError;
  };
  return { isLeaving: isBusy, leave: () => void run(leave) };
}

/** The last move-in screen. */
export function MoveInSuccess() {
  const { t } = useTranslation('moveInSuccess');
  const { paymentAmount, isLoan } = useTextParams();
  const cards = useGetCards();
  // The default card wins, otherwise the first in the list is named. Both can be missing, which is
  // why each use below reads the card with `?.`.
  const card = cards.data?.default ?? cards.data?.cards?.[0];
  const { isSplitRentUser, isLoading } = useIsSplitRentUser();
  const { headerRight, helpMenu } = useHelpMenu();
  const { isLeaving, leave } = useLeaveForHome();
  useHardwareBack(leave);

  const navigation = useNavigation();
  // Lets the header button call the latest `leave` without listing it as a dependency. `leave` is
  // a new function on each render, so as a dependency it would set the header options every time.
  const onClose = useEffectEvent(leave);
  // A layout effect sets the options before the screen is painted, so the header doesn't first
  // appear with other contents.
  useLayoutEffect(() => {
    const headerLeft = () => renderCloseHeader({ canGoBack: true, onClose: () => onClose() });
    // Later keys win in this object, so the title and both header sides override whatever the two
    // spread presets say about them.
    navigation.setOptions({ ...BACK_DISABLED, ...BRAND, title: '', headerLeft, headerRight });
  }, [navigation, headerRight]);

  // This return has to stay below all the hooks, because React needs them to run in the same order
  // on every render.
  if (isLoading || isLeaving) return <FullScreenLoadingSpinner />;
  // Route parameters are text, so only the exact string 'true' marks a loan; a missing parameter
  // means no loan.
  const isForLoan = isLoan === 'true';
  return (
    <Page backgroundColor="brand">
      <Page.Content fillHeight alignY="center">
        <Stack space={stacks.spacing_150} align="center">
          <WeightliftImage />
          <Typography type="hero.lg" align="center">
            {t('header')}
          </Typography>
          {cards.data ? (
            <Typography align="center" testID="move-in-success-body">
              {t('body', {
                paymentAmount: formatDollarAmount(paymentAmount),
                cardIssuer: getCardBrandDisplayText(card?.brandDisplayText, card?.brand),
                cardType: card?.cardType,
                cardLastFour: card?.cardMask,
              })}
            </Typography>
          ) : (
            <NotLoaded reads={[cards]} />
          )}
          {!isSplitRentUser && !isForLoan && (
            <Typography type="section.title" align="center">
              {t('subtitle')}
            </Typography>
          )}
          {!isSplitRentUser && (
            <AppStoreLinks
              pageName="move-in-success"
              message={t(isForLoan ? 'appStoreButtons.moveInLoan' : 'appStoreButtons.default')}
              variant={isForLoan ? AppStoreLinksVariant.MOVE_IN : AppStoreLinksVariant.DEFAULT}
            />
          )}
        </Stack>
      </Page.Content>
      {helpMenu}
    </Page>
  );
}
