import { useWindowDimensions } from 'react-native';

import { Divider } from '@qvo/design-system/page/Divider';
import type { DividerProps } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';

const { spacing } = getTheme();

interface Props extends DividerProps {
  /** px. Default 16. */
  marginTop?: number;
  /** px. Default 16. */
  marginBottom?: number;
}

/** A line through the content's side padding to the edges of the screen. */
export const PageDivider = ({
  marginTop = spacing.spacing_100,
  marginBottom = spacing.spacing_100,
  style,
  testID = 'page-divider',
}: Props) => {
  const { width } = useWindowDimensions();
  return (
    <Divider
      testID={testID}
      style={[{ width, marginHorizontal: -spacing.spacing_100, marginTop, marginBottom }, style]}
    />
  );
};
