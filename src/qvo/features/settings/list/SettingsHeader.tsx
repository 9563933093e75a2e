/*
 * Renders a section title whose top padding depends on position: 2 when isFirst is set and 8
 * otherwise, which sets later sections apart from the one before.
 */
import { Box } from '@qvo/design-system/layout/Box';
import { Typography } from '@qvo/design-system/theme/Typography';

interface Props {
  displayTitle: string;
  isFirst?: boolean;
  testID?: string;
}

/** The title of a section of the settings list. */
export function SettingsHeader({ displayTitle, isFirst = false, testID }: Props) {
  return (
    <Box paddingTop={isFirst ? 2 : 8} paddingBottom={1}>
      <Typography type="section.title" testID={testID}>
        {displayTitle}
      </Typography>
    </Box>
  );
}
