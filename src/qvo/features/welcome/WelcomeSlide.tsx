import type { Drawing } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';

import { useWelcomeSizes } from './sizes';

interface WelcomeSlideProps {
  svgImage: Drawing;
  title: string;
  content: string;
}

export function WelcomeSlide({ svgImage: Picture, title, content }: WelcomeSlideProps) {
  const { pictureSide } = useWelcomeSizes();
  return (
    <Stack align="center" alignY="center" sizing="fluid" space={2} paddingX={6}>
      <Picture width={pictureSide} height={pictureSide} />
      <Typography type="page.title" align="center">
        {title}
      </Typography>
      <Typography type="header.sm" align="center" numberOfLines={3}>
        {content}
      </Typography>
    </Stack>
  );
}
