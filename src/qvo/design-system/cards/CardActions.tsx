/*
 * Places a left and a right action in two columns of a wrapping row, whether or not both are
 * given. Each action becomes a filled button, a link button or nothing. An absent side keeps an
 * empty fluid column, so a lone right action stays at the far end.
 */
import { Button } from '@qvo/design-system/buttons/Button';
import type { ButtonProps } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Box } from '@qvo/design-system/layout/Box';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';

export interface CardAction extends Omit<ButtonProps, 'onPress'> {
  onPress?: () => void;
  /** A filled button unless it says "linkButton". */
  component?: 'linkButton' | 'button';
}

interface CardActionsProps {
  left?: CardAction;
  right?: CardAction;
  testID?: string;
}

const styles = createStyleSheet(({ spacing }) => ({
  row: { columnGap: spacing.spacing_50, rowGap: spacing.spacing_25 },
  column: { maxWidth: '100%' },
}));

/**
 * `onPress` is wrapped so that the handler gets no press event. A link button takes only the label
 * and test ID, while a filled one gets the remaining props after `size`, so an action can replace
 * 'sm'.
 */
const Action = ({ component, onPress, ...props }: CardAction) => {
  // Spreading an undefined action leaves just the test ID, so this check also covers the absent
  // side.
  if (!props.label || !onPress) return null;
  const { label, testID } = props;
  return component === 'linkButton' ? (
    <LinkButton label={label} testID={testID} size="smWithoutPadding" onPress={() => onPress()} />
  ) : (
    <Button size="sm" {...props} onPress={() => onPress()} />
  );
};

/** Up to two small buttons at the bottom of a card. Each needs a label and a handler to show. */
export const CardActions = ({ left, right, testID }: CardActionsProps) => (
  <Box direction="row" wrap alignY="center" style={styles.row}>
    {Object.entries({ left, right }).map(([side, action]) => (
      <Box
        key={side}
        sizing={action ? 'content' : 'fluid'}
        style={styles.column}
        testID={`${testID}-${side}-cta-column`}
      >
        <Action {...action} testID={`${testID}-${side}-cta`} />
      </Box>
    ))}
  </Box>
);
