/*
 * Renders a checkbox and, below it, one of two views of the billing address: a read-only card
 * while the box is ticked, or the editable BillingDetailsForm while it is not. The section holds
 * no state, so the parent owns `usePropertyAddress` and has to flip it in
 * `handlePropertyAddressToggle`. BillingDetailsForm reads the enclosing react-hook-form context,
 * so a form provider must stand above this section.
 */
import { useTranslation } from 'react-i18next';

import { BillConnectSelectedAddress } from '@qvo/design-system/cards/BillConnectSelectedAddress';
import { BillConnectSelectedAddressContainer } from '@qvo/design-system/cards/BillConnectSelectedAddressContainer';
import { StatelessCheckbox } from '@qvo/design-system/forms/StatelessCheckbox';
import { Stack } from '@qvo/design-system/layout/Stack';
import type { Address } from '@qvo/providers/api/codegen/models';

import { BillingDetailsForm } from './BillingDetailsForm';

interface BillingAddressSectionProps {
  usePropertyAddress: boolean;
  handlePropertyAddressToggle: () => void;
  customerAddress: Address;
  variant?: 'elevated' | 'flat';
  /** How the checkbox calls the address. */
  checkBoxLabel?: 'property' | 'suggested';
  onInputPress?: (field: string) => void;
}

/** The address that the account has, or fields for another one. */
export function BillingAddressSection({
  usePropertyAddress,
  handlePropertyAddressToggle,
  customerAddress: { addressLine1, addressLine2, city, state, zipCode },
  variant = 'elevated',
  checkBoxLabel = 'property',
  onInputPress,
}: BillingAddressSectionProps) {
  const { t } = useTranslation('addCard');
  // Empty parts are dropped before joining, so no stray space or comma is left: 'TX' and '75001'
  // give 'TX 75001', and with the city 'Dallas' the card's last line reads 'Dallas, TX 75001'.
  const region = [state, zipCode].filter(Boolean).join(' ');

  // The street is the card's title, which moves the other lines up by one: the card's
  // `addressLine1` gets the second street line, and its `addressLine2` gets city and region.
  return (
    <Stack space={4}>
      <StatelessCheckbox
        selected={usePropertyAddress}
        onPress={handlePropertyAddressToggle}
        testID="use-property-address-checkbox"
      >
        {t(
          checkBoxLabel === 'property'
            ? 'sameAsPropertyCheckBoxLabel'
            : 'useSuggestedCheckBoxLabel',
        )}
      </StatelessCheckbox>
      {usePropertyAddress ? (
        <BillConnectSelectedAddressContainer variant={variant === 'flat' ? 'flat' : 'subdued'}>
          <BillConnectSelectedAddress
            variant={variant}
            title={addressLine1}
            addressLine1={addressLine2}
            addressLine2={[city, region].filter(Boolean).join(', ')}
            testID="add-card-property-address"
          />
        </BillConnectSelectedAddressContainer>
      ) : (
        <BillingDetailsForm onInputPress={onInputPress} />
      )}
    </Stack>
  );
}
