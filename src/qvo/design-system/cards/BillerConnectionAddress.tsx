/*
 * Turns a biller connection into the heading and two text lines that BillConnectSelectedAddress
 * shows, in its default elevated look.
 */
import { BillConnectSelectedAddress } from '@qvo/design-system/cards/BillConnectSelectedAddress';

interface BillerAddress {
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  zipCode?: string;
}

interface BillerConnectionAddressProps {
  billerConnection: {
    billerContactName?: string;
    propertyName?: string;
    billerAddress?: BillerAddress;
  };
}

/**
 * Drops undefined and empty parts before joining, so no stray separators remain: city 'Austin', no
 * state and zip '78701' give 'Austin, 78701'. With nothing left it returns '', and that line is
 * then not shown.
 */
const join = (parts: readonly (string | undefined)[], separator: string) =>
  parts.filter(Boolean).join(separator);

/** The address of the property that the user's biller serves. */
export const BillerConnectionAddress = ({
  billerConnection: { billerContactName, propertyName, billerAddress = {} },
}: BillerConnectionAddressProps) => {
  const { addressLine1, addressLine2, city, state, zipCode } = billerAddress;
  return (
    <BillConnectSelectedAddress
      testID="property-address"
      title={propertyName}
      propertyContact={billerContactName}
      addressLine1={join([addressLine1, addressLine2], ', ')}
      addressLine2={join([city, join([state, zipCode], ' ')], ', ')}
    />
  );
};

export default BillerConnectionAddress;
