/*
 * Picks one of four ready-made drawings from the selected and disabled flags and renders it at a
 * fixed size.
 */
import {
  RadioIconSelectedDisabledImage,
  RadioIconSelectedEnabledImage,
  RadioIconUnselectedDisabledImage,
  RadioIconUnselectedEnabledImage,
} from '@qvo/assets/partnerIcons';

const SIZE = 22;

interface Props {
  selected?: boolean;
  disabled?: boolean;
  testID?: string;
}

export function RadioIcon({ selected = false, disabled = false, testID }: Props) {
  // Selection picks a pair and `disabled` picks within it. The variables are capitalized because
  // JSX treats lowercase tags as built-in elements.
  const Enabled = selected ? RadioIconSelectedEnabledImage : RadioIconUnselectedEnabledImage;
  const Disabled = selected ? RadioIconSelectedDisabledImage : RadioIconUnselectedDisabledImage;
  const Image = disabled ? Disabled : Enabled;
  return <Image width={SIZE} height={SIZE} testID={testID} />;
}
