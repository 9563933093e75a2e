/*
 * Provides the frame that the branded phone and code pages share: a coloured page with a heading
 * on top and the caller's content in a card at the bottom. The variant selects the background, the
 * subheading and the middle part, which is either an animation or a list of benefits. The colour
 * is handed to the navigator, so that header and content match.
 */
import { useNavigation } from 'expo-router';
import { useLayoutEffect, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { AnimationObject } from 'lottie-react-native';

import { LottieView } from '@qvo/assets/animations/LottieView';
import renterIllustrationAnimation from '@qvo/assets/animations/renterIllustrationAnimation.json';
import { SpotSmAwardV2Image, SpotSmBillsplitImage, SpotSmKeysV2Image } from '@qvo/assets/icons';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { PressableToDevMenu } from '@qvo/features/dev/PressableToDevMenu';

import { ValuePropHeading } from './ValuePropHeading';

/**
 * The names double as translation key prefixes and as keys of the backgrounds, so a new variant
 * needs both, plus a choice of middle part.
 */
export type BrandedVariant = 'treatmentB' | 'treatmentC';

/**
 * Read once when the module loads, so the backgrounds keep these values from then on.
 */
const { tokens } = getTheme().colors;
const backgrounds = {
  treatmentB: tokens['surface.brand'],
  treatmentC: tokens['surface.brand.subdued'],
};

/**
 * The order here is the order on screen. Each textKey also serves as the React key and so must be
 * unique.
 */
const benefits = [
  { Picture: SpotSmKeysV2Image, textKey: 'treatmentC.bullet1' },
  { Picture: SpotSmBillsplitImage, textKey: 'treatmentC.bullet2' },
  { Picture: SpotSmAwardV2Image, textKey: 'treatmentC.bullet3' },
];

/**
 * The benefit text may shrink, which makes a long line wrap beside its picture instead of running
 * past the edge. The card rounds only its top corners because it sits on the bottom edge.
 */
const styles = createStyleSheet(({ colors, radius }) => ({
  benefit: { flexShrink: 1 },
  card: {
    backgroundColor: colors.tokens['surface.default'],
    borderTopLeftRadius: radius.xxxl,
    borderTopRightRadius: radius.xxxl,
  },
}));

interface Props {
  variant: BrandedVariant;
  /** Rendered in the bottom card. */
  children: ReactNode;
}

export function SharedBrandedValuePropPageContent({ variant, children }: Props) {
  const { t } = useTranslation('authPhoneVerifyRedesignExperiment');
  const navigation = useNavigation();
  // A layout effect applies the colour before the screen is painted, where a plain effect could
  // show the old header first. Setting options during render would update the navigator while
  // React is still rendering.
  useLayoutEffect(() => {
    const background = { backgroundColor: backgrounds[variant] };
    // Both styles get the same object. The page footer is transparent and has no padding, so this
    // colour shows around the card's rounded corners.
    navigation.setOptions({ headerStyle: background, contentStyle: background });
  }, [navigation, variant]);

  return (
    <Page stickyFooter>
      <Page.Content gap={4} alignX="center">
        <PressableToDevMenu>
          <ValuePropHeading />
        </PressableToDevMenu>
        <Typography align="center">{t(`${variant}.subheading`)}</Typography>
        {variant === 'treatmentB' ? <RenterIllustration /> : <Benefits />}
      </Page.Content>
      <Page.Footer backgroundColor="transparent" padding={0}>
        <Stack space={4} padding={6} style={styles.card}>
          {children}
        </Stack>
      </Page.Footer>
    </Page>
  );
}

/**
 * Shows the eligibility disclaimer as well, which the benefits variant leaves out.
 */
function RenterIllustration() {
  const { t } = useTranslation('authPhoneVerifyRedesignExperiment');
  return (
    <>
      <Typography type="body.sm" align="center" color="tokens.text.subdued">
        {t('eligibilityDisclaimer')}
      </Typography>
      <LottieView
        source={renterIllustrationAnimation as AnimationObject}
        width={275}
        height={200}
        testID="renter-illustration-animation"
      />
    </>
  );
}

/**
 * Its texts all come from the treatmentC keys, so it fits only that variant.
 */
function Benefits() {
  const { t } = useTranslation('authPhoneVerifyRedesignExperiment');
  return (
    <Stack space={4}>
      {benefits.map(({ Picture, textKey }) => (
        <Columns key={textKey} alignY="center" space={4}>
          <Picture width={64} height={64} />
          <Typography type="body.bold" style={styles.benefit}>
            {t(textKey)}
          </Typography>
        </Columns>
      ))}
    </Stack>
  );
}
