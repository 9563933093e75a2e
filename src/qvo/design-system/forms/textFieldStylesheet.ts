/*
 * Holds the styles of a text input and of what surrounds it: icons, prefix text and footer. The
 * input's base look is computed from its state, while corner sizes and the disabled colors are
 * separate variants. Icons and prefix lie over the input in absolute positions, so the input's own
 * padding has to keep its text clear of them.
 */
import { noOutline } from '@qvo/design-system/forms/noOutline';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';

/** The look of a text input, for every input that has to match the text field. */
export const TextFieldStylesheet = createStyleSheet(
  ({ colors: { tokens }, fontFamily, fontSize, radius, spacing }) => ({
    // Where states compete, the order of the checks decides. Highlight beats error, so a focused
    // input with an error has the pressed border color and shows the critical one only after
    // losing the highlight. A left icon beats prefix text when the left padding is chosen. A small
    // input keeps a border of 1 even when highlighted, and only its color changes.
    input: (
      hasError: boolean,
      isHighlighted: boolean,
      isSmall: boolean,
      hasLeftIcon: boolean,
      hasPrefixText: boolean,
    ) => ({
      color: tokens['text.default'],
      fontFamily: fontFamily.abcDiatype.regular,
      fontSize: fontSize.input.contents,
      backgroundColor: tokens['background.lighter'],
      paddingRight: spacing.spacing_75,
      paddingLeft: hasLeftIcon
        ? spacing.spacing_250
        : hasPrefixText
          ? spacing.spacing_200
          : spacing.spacing_75,
      paddingVertical: isSmall ? spacing.spacing_75 : spacing.spacing_100,
      borderWidth: isHighlighted && !isSmall ? 2 : 1,
      borderColor: isHighlighted
        ? tokens['border.pressed']
        : hasError
          ? tokens['border.critical']
          : tokens['border.default'],
      borderRadius: radius.lg,
      ...noOutline,
    }),
    inputVariant: {
      variants: {
        borderRadius: {
          sm: { borderRadius: radius.sm },
          md: { borderRadius: radius.md },
          mlg: { borderRadius: radius.mlg },
          default: { borderRadius: radius.lg },
        },
        disabled: {
          true: {
            backgroundColor: tokens['surface.disabled'],
            borderColor: tokens['border.disabled'],
          },
        },
      },
    },
    leftIcon: {
      position: 'absolute',
      left: spacing.spacing_75,
      top: 0,
      bottom: 0,
      justifyContent: 'center',
    },
    prefixText: {
      position: 'absolute',
      left: spacing.spacing_75,
      top: 0,
      bottom: 0,
      justifyContent: 'center',
    },
    rightIcons: {
      position: 'absolute',
      right: spacing.spacing_25,
      top: 0,
      bottom: 0,
      flexDirection: 'row',
      padding: spacing.spacing_25,
    },
    rightIcon: {
      flexGrow: 1,
      justifyContent: 'center',
      paddingVertical: 1,
      paddingHorizontal: spacing.spacing_50,
    },
    footer: { paddingVertical: spacing.spacing_50 },
  }),
);
