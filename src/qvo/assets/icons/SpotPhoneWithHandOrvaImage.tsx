import { Path, Svg } from 'react-native-svg';
import type { DrawingProps } from './drawing';

/** Without a view box, so a smaller canvas cuts the picture off instead of shrinking it. */
export default function SpotPhoneWithHandOrvaImage(props: DrawingProps) {
  return (
    <Svg width={180} height={120} fill="none" {...props}>
      <Path fill="#EEE2FC" d="M0 0h180v120H0z" />
    </Svg>
  );
}
