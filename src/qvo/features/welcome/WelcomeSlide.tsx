/*
 * Draws one page of the carousel, a square picture above a title and a text, centred in the height
 * it is given.
 */
import { useWindowDimensions } from 'react-native';

import type { Drawing } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';

import { useWelcomeSizes } from './sizes';

interface WelcomeSlideProps {
  svgImage: Drawing;
  title: string;
  content: string;
}

/**
 * The prop is renamed because JSX takes a lower-case tag for a built-in element.
 */
export function WelcomeSlide({ svgImage: Picture, title, content }: WelcomeSlideProps) {
  const { pictureSide } = useWelcomeSizes();
  // Larger letters need more lines for the same words.
  const { fontScale } = useWindowDimensions();
  // Three lines at normal size; a font scale of 1.3 gives 3.9 and so 4.
  return (
    <Stack align="center" alignY="center" space={4} paddingX={6} style={{ flexGrow: 1 }}>
      <Picture width={pictureSide} height={pictureSide} />
      <Stack space={2}>
        <Typography type="page.title" align="center">
          {title}
        </Typography>
        <Typography type="header.sm" align="center" numberOfLines={Math.ceil(3 * fontScale)}>
          {content}
        </Typography>
      </Stack>
    </Stack>
  );
}
