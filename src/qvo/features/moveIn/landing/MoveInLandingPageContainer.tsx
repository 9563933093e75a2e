/*
 * Connects the landing page to the link that opened it, the navigation header, analytics and the
 * product choice. The link's property and utm_term parameters supply the partner name and the term
 * handed on to the sign-in. Opening the page suggests the move-in product to a signed-out visitor,
 * while "Get started" actually starts it and moves on to the phone screen.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { brandBackground, lighterBackground, LOGO } from '@qvo/features/onboarding/screenOptions';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useStartProduct } from '@qvo/providers/product/useStartProduct';
import { openUrl } from '@qvo/utils/links/openUrl';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

import useMoveInLandingScreenNov25Experiment from '../useMoveInLandingScreenNov25Experiment';
import usePropertyBannerText from '../usePropertyBannerText';
import { MoveInLandingPage } from './MoveInLandingPage';

const { LandingGetStartedClickedAnalyticsEvent, LandingLearnMoreClickedAnalyticsEvent } =
  AnalyticsV2.OnboardingMoveInEvents;

export function MoveInLandingPageContainer() {
  const navigation = useNavigation();
  const { logEvent } = useAnalytics();
  const { user } = useAuthentication();
  const { setCategoryType } = useProduct();
  const startProduct = useStartProduct();
  const { isTreatment1 } = useMoveInLandingScreenNov25Experiment();
  const bannerText = usePropertyBannerText();
  const { property, utm_term } = useTextParams();
  // A missing or blank parameter becomes undefined: '  ' trims to '', which gives no partner row
  // and keeps the logo in the header.
  const propertyName = property?.trim() || undefined;

  const hasBanner = Boolean(bannerText);
  // The header holds their way back.
  const isCustomer = Boolean(user);
  const background = isTreatment1 ? lighterBackground : brandBackground;
  // A layout effect applies the options before the screen is painted, so the header does not flash
  // in another state. With a banner, a signed-out visitor gets no header and a customer keeps it;
  // without a banner it is shown to both.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerShown: !hasBanner || isCustomer,
      headerTitle: propertyName ? '' : LOGO.headerTitle,
      headerStyle: background,
      contentStyle: background,
    });
  }, [navigation, hasBanner, isCustomer, propertyName, background]);

  // The link only suggests the product: after the sign-in, a customer's own one wins until they start.
  const suggestMoveIn = useEffectEvent(() => {
    if (!user) setCategoryType(ProductConnectionCategoryType.MOVE_IN);
  });
  // The empty list runs this on mount alone, so a later change of user does not repeat the
  // suggestion.
  useEffect(() => suggestMoveIn(), []);

  // The product is started before the push, so the choice is already made when the sign-in opens.
  // Logging is not awaited and cannot hold up the navigation.
  const onGetStartedPressed = () => {
    void logEvent(LandingGetStartedClickedAnalyticsEvent());
    startProduct(ProductConnectionCategoryType.MOVE_IN);
    router.push({ pathname: Screens.AUTH_PHONE, params: utm_term ? { utm_term } : {} });
  };
  const onLearnMorePressed = () => {
    void logEvent(LandingLearnMoreClickedAnalyticsEvent());
    openUrl(OrvaLink.MOVE_IN_FAQ);
  };

  return (
    <MoveInLandingPage
      propertyName={propertyName}
      bannerText={bannerText}
      onPrimaryButtonPressed={onGetStartedPressed}
      onSecondaryButtonPressed={onLearnMorePressed}
    />
  );
}
