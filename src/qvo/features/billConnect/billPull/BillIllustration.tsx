/*
 * Sets a logo of size 72 beside a 96 by 96 picture in a centred row; a negative margin pulls the
 * picture under the logo, and the zIndex keeps the logo on top.
 */
import type { Drawing } from '@qvo/assets/icons/drawing';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';

import { BillLogo } from '../BillLogo';

const { stacks } = getTheme().spacing;

/** The biller's logo, overlapping a picture of the bill. */
export const BillIllustration = ({
  bill,
  Picture,
}: {
  bill: MultiBillStatus;
  /**
   * Passed as a component rather than an element so that its size is set here.
   */
  Picture: Drawing;
}) => (
  <Columns alignX="center" alignY="center">
    <Box marginRight={-stacks.spacing_75} style={{ zIndex: 1 }}>
      <BillLogo bill={bill} size={72} />
    </Box>
    <Picture width={96} height={96} />
  </Columns>
);
