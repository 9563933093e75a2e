/*
 * Shows the name, contact and address of the customer's move-in property, with a label that tells
 * a current connection from a former one. The data comes from the move-in connection and not from
 * the account's own biller fields, so it does not depend on which product the account puts first.
 */
import { useTranslation } from 'react-i18next';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { BillConnectSelectedAddress } from '@qvo/design-system/cards/BillConnectSelectedAddress';
import { BillConnectSelectedAddressContainer } from '@qvo/design-system/cards/BillConnectSelectedAddressContainer';
import { Box } from '@qvo/design-system/layout/Box';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

const { stacks } = getTheme().spacing;

export function MoveInPropertySettingsPage() {
  const { t } = useTranslation('settingsProperty');
  const { isLoading, productConnections } = useAccount();
  // Without a move-in connection both fallbacks give empty objects, so every field is undefined
  // and the page ends at the address check below.
  const { status, billerConnection } = productConnections.MOVE_IN ?? {};
  const { billerName, billerContactName, billerAddress } = billerConnection ?? {};

  if (isLoading) return <FullScreenLoadingSpinner />;
  // Comes after the loading check, so an empty page means that loading has ended without an
  // address.
  if (!billerAddress) return <Page />;

  // Filtering drops an absent second line before joining: 'A' and 'B' give 'A, B', while 'A' alone
  // gives 'A' with no trailing comma.
  const { addressLine1, addressLine2, city, state, zipCode } = billerAddress;
  // Any status other than ACTIVE, a missing one included, gets the inactive label.
  const isCurrent = status === ProductConnectionStatus.ACTIVE;
  return (
    <Page>
      <Page.Content gap={stacks.spacing_50}>
        <Typography weight="semibold">
          {t(isCurrent ? 'moveInLabel_active' : 'moveInLabel_inactive')}
        </Typography>
        <BillConnectSelectedAddressContainer variant="subdued">
          <Box padding={stacks.spacing_50}>
            <BillConnectSelectedAddress
              variant="subdued"
              title={billerName}
              propertyContact={billerContactName}
              addressLine1={[addressLine1, addressLine2].filter(Boolean).join(', ')}
              addressLine2={`${city}, ${state} ${zipCode}`}
            />
          </Box>
        </BillConnectSelectedAddressContainer>
      </Page.Content>
    </Page>
  );
}
