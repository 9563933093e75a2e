/*
 * Sets up the stack around the referral page and picks the header that fits what the page shows.
 * It reads the same two agreements from useReferrals as the page does, so header and content
 * change together when they are accepted. The container around the stack receives the result of
 * useHomeScreen for users who should not be here.
 */
import { Stack } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { getTheme } from '@qvo/design-system/theme/theme';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { HeaderTitle } from '@qvo/navigation/headers/HeaderTitle';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';
import { purpleBrandScreenOptions, useDefaultScreenOptions } from '@qvo/navigation/screenOptions';
import { useHomeScreen } from '@qvo/navigation/useHomeScreen';

import { useReferrals } from '../useReferrals';

const contentStyle = { backgroundColor: getTheme().colors.tokens['surface.subdued'] };

export function ReferralsLayout() {
  const { t } = useTranslation('referrals');
  const { hasAcceptedReferralsAgreement, hasAcceptedRaffleAgreement } = useReferrals();
  // The two parts go to different places: headerRight into the header of the share page, helpMenu
  // beside the stack below.
  const { headerRight, helpMenu } = useHelpMenu([HelpCenterOption]);
  const screenOptions = useDefaultScreenOptions({
    presentation: 'card',
    headerTitle: '',
    headerBackVisible: false,
    // Stands in for the back button, which is hidden above.
    headerLeft: () => renderCloseHeader(),
    contentStyle,
  });
  const sharePageOptions = {
    headerTitle: () => <HeaderTitle>{t('referralsMainTitle')}</HeaderTitle>,
    headerRight,
  };
  // Must stay the same condition as in ReferAFriend, or the welcome page would get the header of
  // the share page or the other way round.
  const hasAccepted = hasAcceptedReferralsAgreement && hasAcceptedRaffleAgreement;

  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={useHomeScreen()}>
      <Stack screenOptions={screenOptions}>
        <Stack.Screen
          name="index"
          options={hasAccepted ? sharePageOptions : purpleBrandScreenOptions}
        />
      </Stack>
      {helpMenu}
    </ForceRedirectContainer>
  );
}
