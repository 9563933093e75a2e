import { getTheme } from '@qvo/design-system/theme/theme';

const { spacing } = getTheme();

const style = {
  paddingTop: spacing.spacing_200,
  stacks: { paddingTop: spacing.stacks.spacing_200 },
};

/** The room above the content of a full-screen modal, in pixels and in layout units. */
export const useFullscreenModalStyle = () => style;
