/*
 * Draws the move-in landing page in one of three experiment variants and leaves every action to
 * its caller. The experiment hook's flags are turned into one variant name, which picks the hero
 * image and the texts, while a few layout choices test the flags directly. The banner, when there
 * is one, sits above the page in its own top safe area, and the page then gives up its top
 * padding. Both buttons just call the handlers passed in, so navigation and analytics stay
 * outside.
 */
import { useTranslation } from 'react-i18next';
import { SafeAreaView } from 'react-native-safe-area-context';

import {
  HeroMoveInBoxesImage,
  HeroMoveInImage,
  HeroMoveInSampleBreakdownImage,
  OrvaLogo,
  SlashIcon,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { SimpleBanner } from '@qvo/design-system/cards/SimpleBanner';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { FloatBox } from '@qvo/design-system/layout/FloatBox';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import useMoveInLandingScreenNov25Experiment from '../useMoveInLandingScreenNov25Experiment';

const { stacks } = getTheme().spacing;

/**
 * The keys double as the last part of the translation keys: 'treatment1' also selects
 * body.treatment1, heading.treatment1 and heroImageCaption.treatment1. A new variant needs an
 * entry here and all three texts.
 */
const HEROES = {
  control: HeroMoveInImage,
  treatment1: HeroMoveInBoxesImage,
  treatment2: HeroMoveInSampleBreakdownImage,
};

interface Props {
  propertyName?: string;
  /**
   * Undefined and an empty string both mean no banner, and the page then keeps its top padding.
   */
  bannerText?: string;
  onPrimaryButtonPressed: () => void;
  onSecondaryButtonPressed: () => void;
}

export function MoveInLandingPage({
  propertyName,
  bannerText,
  onPrimaryButtonPressed,
  onSecondaryButtonPressed,
}: Props) {
  const { t } = useTranslation('moveInLanding');
  const { isControl, isTreatment1, isTreatment2 } = useMoveInLandingScreenNov25Experiment();
  // The first true flag wins, and with neither treatment on the result is 'control', so HEROES is
  // always indexed with a key it has.
  const variant = (isTreatment1 && 'treatment1') || (isTreatment2 && 'treatment2') || 'control';
  const background = isTreatment1 ? 'lighter' : 'brand';
  const Hero = HEROES[variant];
  // An empty text drops its element, so a variant without a body or caption renders nothing there.
  // Such a variant needs an empty string in the translations, because i18next by default returns
  // the key itself when an entry is missing.
  const body = t(`body.${variant}`);
  const caption = t(`heroImageCaption.${variant}`);
  // Shared by the secondary button of treatment 1 and the text link of the other variants, so the
  // handler and the testID stay the same whichever is drawn.
  const learnMore = { onPress: onSecondaryButtonPressed, testID: 'move-in-learn-more' };

  return (
    <>
      {bannerText ? (
        <SafeAreaView edges={['top']}>
          <SimpleBanner text={bannerText} />
        </SafeAreaView>
      ) : null}
      <Page backgroundColor={background}>
        <Page.Content
          fillHeight
          withoutTopPadding={Boolean(bannerText)}
          alignX="center"
          alignY="center"
          gap={stacks.spacing_150}
        >
          {propertyName ? <Partnership propertyName={propertyName} /> : null}
          <Typography type={isControl ? 'hero.lg' : 'hero.md'} align="center">
            {t(`heading.${variant}`)}
          </Typography>
          {body ? <Typography align="center">{body}</Typography> : null}
          <Box>
            <Hero />
            {caption ? (
              <FloatBox bottom={0} fullWidth>
                <Typography type="body.xs" color="tokens.text.subdued" align="center">
                  {caption}
                </Typography>
              </FloatBox>
            ) : null}
          </Box>
          {!isControl && <PoweredBy text={t('poweredBy')} />}
        </Page.Content>
        <Page.Footer backgroundColor={background} gap={stacks.spacing_100}>
          <Button
            label={t('primaryButtonCTA')}
            onPress={onPrimaryButtonPressed}
            testID="move-in-get-started"
          />
          {isTreatment1 ? (
            <Button color="secondary" label={t('secondaryButtonCTA')} {...learnMore} />
          ) : (
            <LinkText align="center" {...learnMore}>
              {t('secondaryButtonCTA')}
            </LinkText>
          )}
        </Page.Footer>
      </Page>
    </>
  );
}

/**
 * The name's box may shrink because React Native does not shrink a flex child by default: a long
 * property name would otherwise push past the row's 85% width instead of wrapping.
 */
const Partnership = ({ propertyName }: { propertyName: string }) => (
  <Columns width="85%" space={stacks.spacing_50} alignX="center" alignY="center">
    <OrvaLogo width={60} height={28} />
    <SlashIcon />
    <Box style={{ flexShrink: 1 }}>
      <Typography type="section.title">{propertyName}</Typography>
    </Box>
  </Columns>
);

const PoweredBy = ({ text }: { text: string }) => (
  <Surface variant="brand" radius="full" paddingX={stacks.spacing_75} paddingY={stacks.spacing_25}>
    <Columns space={stacks.spacing_25} alignY="center">
      <Typography type="body.sm">{text}</Typography>
      <OrvaLogo width={27} height={12} />
    </Columns>
  </Surface>
);
