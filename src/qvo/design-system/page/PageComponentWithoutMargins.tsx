import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { getTheme } from '@qvo/design-system/theme/theme';

interface Props {
  children: ReactNode;
  testID?: string;
}

/** Holds its children from edge to edge of the screen inside the padded content. */
export const PageComponentWithoutMargins = ({ children, testID }: Props) => {
  const { width } = useWindowDimensions();
  return (
    <View testID={testID} style={{ width, marginHorizontal: -getTheme().spacing.spacing_100 }}>
      {children}
    </View>
  );
};
