/*
 * Draws the exported icons and pictures with their names beneath. The modules are imported whole,
 * so a new drawing appears without an edit; its name alone decides whether it is shown as a glyph
 * at three sizes or as a picture at its own size, and whether it gets a dark ground.
 */
import type { ComponentType } from 'react';
import { Image, StyleSheet } from 'react-native';

import { ConfettiView } from '@qvo/assets/animations/ConfettiView';
import DocumentScanningAnimation from '@qvo/assets/animations/DocumentScanningAnimation';
import * as icons from '@qvo/assets/icons';
import type { DrawingProps } from '@qvo/assets/icons';
import * as partnerIcons from '@qvo/assets/partnerIcons';
import { Box } from '@qvo/design-system/layout/Box';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';

import { Stories, Story } from '../Story';

/**
 * These two cannot go through the common loop: one is an image source for `Image`, the other needs
 * a `billerIcon`. Whatever remains is rendered as a component.
 */
const { MultiBillModalHeroPNG, BillHeroIllustration, ...drawings } = icons;
/**
 * With a name in both modules, the later spread wins and only the partner drawing is shown.
 */
const members = Object.entries<ComponentType<DrawingProps>>({ ...drawings, ...partnerIcons });
/**
 * Takes a whole entry, so it can be given to `filter` directly. `OrvaLogoWhite` contains "Logo"
 * and counts as a picture.
 */
const isGlyph = ([name]: (typeof members)[number]) => !/Image|Logo|Spot|Hero/.test(name);

/**
 * Anchored at the start only, so any name beginning with "Toggle" matches.
 */
const whiteOnes = /^(ArrowUpOnSquareWhite|QuestionMarkCircleWhite|OrvaLogoWhite|Toggle)/;
const groundOf = (name: string) =>
  whiteOnes.test(name) ? 'tokens.surface.brand.darkest' : undefined;

/**
 * The first two stories filter by opposite tests, so each member lands in exactly one.
 */
export default function IconStories() {
  return (
    <Stories>
      <Story name="Glyphs, at 48, 24 and 16">
        <Inline space={3}>
          {members.filter(isGlyph).map(([name, Drawing]) => (
            <Stack key={name} space={1} alignX="center">
              <Box background={groundOf(name)} padding={1}>
                <Inline space={2} alignY="center">
                  {[48, 24, 16].map((size) => (
                    <Drawing key={size} width={size} height={size} />
                  ))}
                </Inline>
              </Box>
              <Typography type="body.xs">{name}</Typography>
            </Stack>
          ))}
        </Inline>
      </Story>
      <Story name="Pictures, at their own size">
        <Inline space={3}>
          {members
            .filter((member) => !isGlyph(member))
            .map(([name, Drawing]) => (
              <Stack key={name} space={1} alignX="center">
                <Box background={groundOf(name)}>
                  <Drawing />
                </Box>
                <Typography type="body.xs">{name}</Typography>
              </Stack>
            ))}
        </Inline>
        <Image source={MultiBillModalHeroPNG} style={styles.modalHero} />
      </Story>
      <Story name="Bill hero">
        <BillHeroIllustration billerIcon={<icons.BillsElectricIcon />} />
      </Story>
      <Story name="Document scanning, confetti">
        <DocumentScanningAnimation />
        <ConfettiView containerStyle={styles.confetti} />
      </Story>
    </Stories>
  );
}

/**
 * Read only while rendering, after the module has loaded, so it may stand below its use.
 */
const styles = StyleSheet.create({
  modalHero: { width: 360, height: 240 },
  confetti: { width: 360, height: 300 },
});
