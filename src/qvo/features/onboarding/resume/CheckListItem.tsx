/*
 * Draws one row of the checklist, with a solid check circle for a finished step and a greyed
 * outline for an unfinished one. The row decides nothing itself: the caller says what is checked
 * and bold.
 */
import { CheckListCheckCircleOutline, CheckListCheckCircleSolid } from '@qvo/assets/icons';
import { ListItem } from '@qvo/design-system/cards/ListItem';
import { Surface } from '@qvo/design-system/cards/Surface';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

/**
 * Read once when the module loads, not on each render.
 */
const { colors, spacing } = getTheme();

const side = spacing.spacing_150;

interface Props {
  /**
   * An empty label leaves only the icon, with no text element.
   */
  label: string;
  checked: boolean;
  bold: boolean;
  testID: string;
}

export function CheckListItem({ label, checked, bold, testID }: Props) {
  // Shared by both icons, so a row keeps its size and test id when it becomes checked.
  const icon = { width: side, height: side, testID: `${testID}-check` };
  return (
    <Surface radius="none" padding={spacing.stacks.spacing_100} testID={testID}>
      <ListItem
        leadingSize="sm"
        leading={
          checked ? (
            <CheckListCheckCircleSolid {...icon} />
          ) : (
            <CheckListCheckCircleOutline {...icon} color={colors.tokens['icon.brand.disabled']} />
          )
        }
        content={
          label ? (
            <Typography weight={bold ? 'bold' : undefined} testID={`${testID}-label`}>
              {label}
            </Typography>
          ) : null
        }
      />
    </Surface>
  );
}
