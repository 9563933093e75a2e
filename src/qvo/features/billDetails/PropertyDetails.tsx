/*
 * Shows a contact or property name above an address of two lines, all of it masked in session
 * replay. Missing parts are dropped before the lines are put together, so a partial address has no
 * stray separators. The content is built once and then placed in a plain box or in a card.
 */
import { useTranslation } from 'react-i18next';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { Card } from '@qvo/design-system/cards/Card';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { Address } from '@qvo/providers/api/codegen/models';

const { stacks } = getTheme().spacing;

/**
 * Empty and undefined parts go first. For Austin, TX and 78701 the inner call gives "TX 78701" and
 * the outer one "Austin, TX 78701"; without a city there is no leading comma.
 */
const join = (separator: string, ...parts: (string | undefined)[]) =>
  parts.filter(Boolean).join(separator);

interface Props {
  /** Shown instead of the property's name. */
  propertyContact?: string;
  /**
   * Used only when there is no contact. With neither, the name line is left out.
   */
  propertyName?: string;
  /**
   * A streetAddress replaces addressLine1 and addressLine2; they are not shown together.
   */
  billerAddress: Address & { streetAddress?: string };
  testID?: string;
  showHeader?: boolean;
  renderWithoutCard?: boolean;
}

/** Who the rent is paid to. */
export function PropertyDetails({
  propertyContact,
  propertyName,
  billerAddress: { streetAddress, addressLine1, addressLine2, city, state, zipCode },
  testID,
  showHeader = true,
  renderWithoutCard = false,
}: Props) {
  const { t } = useTranslation('propertyDetails');

  const content = (
    <Stack space={stacks.spacing_100}>
      {showHeader ? (
        <Typography type="section.title" weight="extrabold" testID="property-details-header">
          {t('header')}
        </Typography>
      ) : null}
      <SessionReplayMaskAll>
        <Stack space={stacks.spacing_25}>
          {propertyContact || propertyName ? (
            <Typography
              color={propertyContact ? 'tokens.text.subdued' : 'tokens.text.default'}
              testID="property-details-name"
            >
              {propertyContact ? t('propertyContact', { name: propertyContact }) : propertyName}
            </Typography>
          ) : null}
          <Typography color="tokens.text.subdued" testID="property-details-address-line1">
            {streetAddress || join(', ', addressLine1, addressLine2)}
          </Typography>
          <Typography color="tokens.text.subdued" testID="property-details-address-line2">
            {join(', ', city, join(' ', state, zipCode))}
          </Typography>
        </Stack>
      </SessionReplayMaskAll>
    </Stack>
  );

  // The testID goes on whichever wrapper is used, so tests find the section either way.
  if (renderWithoutCard) return <Box testID={testID}>{content}</Box>;
  return (
    <Card borderRadius="xxxl" color="tokens.background.lighter" testID={testID}>
      {content}
    </Card>
  );
}
