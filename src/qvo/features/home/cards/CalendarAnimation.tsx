import { LottieView } from '@qvo/assets/animations/LottieView';
import stepUpCalendarAnimation from '@qvo/assets/animations/stepUpCalendarAnimation.json';
import { Box } from '@qvo/design-system/layout/Box';

const BOX = 200;
/** The animation has a wide empty margin, which reaches out of the box. */
const SIZE = 300;
const OFFSET = (BOX - SIZE) / 2;

export function CalendarAnimation() {
  return (
    <Box width={BOX} height={BOX} pointerEvents="none">
      <Box style={{ position: 'absolute', top: OFFSET, left: OFFSET }}>
        <LottieView source={stepUpCalendarAnimation} width={SIZE} height={SIZE} />
      </Box>
    </Box>
  );
}
