/*
 * Draws a pressable card for one biller, with a picture above its name. An icon comes first;
 * without one, `imageUrl` is loaded as SVG through `useCachedSvg`, and with neither the card shows
 * just the name. Selection changes the border colour and the style of the name.
 */
import { memo } from 'react';
import { SvgXml } from 'react-native-svg';

import type { Drawing } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useCachedSvg } from '@qvo/features/bills/useCachedSvg';

/**
 * Used for the box and the drawing alike, so the space is taken while the image loads and the card
 * doesn't jump when it arrives.
 */
const BANNER_HEIGHT = 32;

interface Props {
  name: string;
  /** Shown instead of the image. */
  icon?: Drawing;
  imageUrl?: string;
  selected?: boolean;
  onPress: () => void;
  testID?: string;
}

/**
 * `memo` compares props shallowly, so it saves a render only if the parent keeps the same
 * `onPress` function.
 */
export const BillerConnectCard = memo(function BillerConnectCard({
  name,
  icon: Icon,
  imageUrl,
  selected = false,
  onPress,
  testID,
}: Props) {
  return (
    <AnimatedPressable
      accessibilityRole="button"
      accessibilityLabel={name}
      onPress={onPress}
      testID={testID}
    >
      <Stack
        space={2}
        align="center"
        padding={4}
        radius="lg"
        background="tokens.background.lighter"
        border={selected ? 'tokens.border.pressed' : 'tokens.border.subdued'}
        borderWidth={1.5}
      >
        {Icon && <Icon width={40} height={40} />}
        {!Icon && imageUrl ? (
          <Banner name={name} uri={imageUrl} testID={`${testID}-image`} />
        ) : null}
        <Typography
          type={selected ? 'button.sm' : 'body.md'}
          color={selected ? 'tokens.text.link' : 'tokens.text.default'}
          align="center"
        >
          {name}
        </Typography>
      </Stack>
    </AnimatedPressable>
  );
});

/**
 * As a component of its own, it calls the hook only for cards that have an image to load.
 */
function Banner({ name, uri, testID }: { name: string; uri: string; testID: string }) {
  const { svgContent, isLoading, hasError } = useCachedSvg({ uri });
  // A failed load puts the name on one line in place of the drawing. The drawing itself waits
  // until loading is over, so it doesn't appear beside the spinner.
  return (
    <Box width="100%" height={BANNER_HEIGHT} alignX="center" alignY="center">
      {isLoading && <LoadingSpinner size="xs" color="light" testID={`${testID}-loading`} />}
      {hasError && (
        <Typography color="tokens.text.subdued" numberOfLines={1} testID={`${testID}-fallback`}>
          {name}
        </Typography>
      )}
      {svgContent && !isLoading ? (
        <SvgXml xml={svgContent} width="100%" height={BANNER_HEIGHT} testID={testID} />
      ) : null}
    </Box>
  );
}
