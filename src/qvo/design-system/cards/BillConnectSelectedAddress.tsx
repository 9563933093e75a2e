/*
 * Shows a property address as an optional heading over up to two lines, in one of three looks.
 * `variant` is reduced to a single elevated-or-not choice, which then decides text type, padding,
 * gaps and icon together. Empty strings count as absent, so a caller may pass joined text without
 * checking it first.
 */
import { BuildingOfficeInCircleIcon } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { TypographyProps } from '@qvo/design-system/theme/Typography';
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';

const { stacks } = getTheme().spacing;

interface BillConnectSelectedAddressProps {
  /** Without it there is no heading. */
  title?: string;
  /** Shown in the heading instead of the title. */
  propertyContact?: string;
  /**
   * Each line is tested by itself, so the second can show without the first.
   */
  addressLine1?: string;
  addressLine2?: string;
  /** Only the elevated form has padding and the icon. */
  variant?: 'elevated' | 'subdued' | 'flat';
  testID?: string;
}

/** A chosen property address. */
export const BillConnectSelectedAddress = ({
  title,
  propertyContact,
  addressLine1,
  addressLine2,
  variant = 'elevated',
  testID,
}: BillConnectSelectedAddressProps) => {
  // 'subdued' and 'flat' come out the same here; they differ in the surface that
  // BillConnectSelectedAddressContainer draws.
  const isElevated = variant === 'elevated';
  const lineLook: TypographyProps = isElevated
    ? { type: 'body', color: 'tokens.text.default' }
    : { type: 'body.md', color: 'tokens.text.subdued' };

  // The mask wraps the heading and both lines, as they can show a contact's name and an address.
  // Text added outside it would not be covered.
  return (
    <Box
      direction="row"
      alignX="between"
      alignY="center"
      padding={isElevated ? stacks.spacing_100 : 0}
      testID={testID}
    >
      <Box sizing="fluid">
        <SessionReplayMaskAll>
          <Stack space={isElevated ? 0 : stacks.spacing_25}>
            {title ? (
              <Box paddingBottom={isElevated ? stacks.spacing_50 : 0}>
                <Typography type="header.sm">{propertyContact || title}</Typography>
              </Box>
            ) : null}
            {addressLine1 ? <Typography {...lineLook}>{addressLine1}</Typography> : null}
            {addressLine2 ? <Typography {...lineLook}>{addressLine2}</Typography> : null}
          </Stack>
        </SessionReplayMaskAll>
      </Box>
      {isElevated ? (
        <Box marginLeft={stacks.spacing_75}>
          <BuildingOfficeInCircleIcon width={44} height={44} />
        </Box>
      ) : null}
    </Box>
  );
};

export default BillConnectSelectedAddress;
