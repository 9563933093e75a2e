/*
 * Shows the address as entered above a suggested one in a bottom sheet and lets the renter take
 * either. It holds no state and makes no decision: texts, addresses and handlers come from the
 * parent, which also gets the sheet's handle through the ref. Pressing a choice only calls its
 * handler, so closing the sheet and moving on are up to the parent.
 */
import type { Ref } from 'react';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface, type SurfaceProps } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { Address } from '@qvo/providers/api/codegen/models';

import { formatPlace } from '../formatAddress';

const { stacks } = getTheme().spacing;

/**
 * Shared prefix of the test IDs: the sheet uses it alone, the buttons add a suffix such as
 * `-use-original-address-button`. Tests build the same strings.
 */
const TEST_ID = 'confirm-suggested-address-modal';

interface Props {
  title: string;
  subtitle: string;
  originalAddressHeaderText: string;
  suggestedAddressHeaderText: string;
  useSuggestedAddressButtonCTA: string;
  useOriginalAddressButtonCTA: string;
  ref?: Ref<ModalHandle>;
  originalAddress: Address;
  suggestedAddress: Address;
  onUseSuggestedAddressClicked: () => void;
  onUseOriginalAddressClicked: () => void;
  onOpen: () => void;
  /**
   * Bound to the sheet's onDismiss. It does not mean that the renter turned both addresses down,
   * since a close that follows a choice is reported too.
   */
  onClose: () => void;
}

export const ConfirmSuggestedAddressModal = ({
  title,
  subtitle,
  originalAddressHeaderText,
  suggestedAddressHeaderText,
  useSuggestedAddressButtonCTA,
  useOriginalAddressButtonCTA,
  ref,
  originalAddress,
  suggestedAddress,
  onUseSuggestedAddressClicked,
  onUseOriginalAddressClicked,
  onOpen,
  onClose,
}: Props) => {
  return (
    <BottomSheet ref={ref} variant="custom" testID={TEST_ID} onOpen={onOpen} onDismiss={onClose}>
      <Stack space={stacks.spacing_100} padding={stacks.spacing_150}>
        <Typography type="page.title" align="center">
          {title}
        </Typography>
        <Typography align="center">{subtitle}</Typography>
        <AddressBox
          header={originalAddressHeaderText}
          address={originalAddress}
          variant="subdued"
        />
        <AddressBox
          header={suggestedAddressHeaderText}
          address={suggestedAddress}
          variant="brand"
        />
        <Button
          label={useSuggestedAddressButtonCTA}
          onPress={onUseSuggestedAddressClicked}
          testID={`${TEST_ID}-use-suggested-address-button`}
        />
        <LinkButton
          label={useOriginalAddressButtonCTA}
          onPress={onUseOriginalAddressClicked}
          testID={`${TEST_ID}-use-original-address-button`}
        />
      </Stack>
    </BottomSheet>
  );
};

interface AddressBoxProps {
  header: string;
  address: Address;
  /**
   * Borrowed from Surface, so the box takes whatever variants Surface offers. The sheet uses
   * `subdued` for the original address and `brand` for the suggestion, which sets the two apart.
   */
  variant: SurfaceProps['variant'];
}

/**
 * The header stays outside the mask and the address lines inside it, which keeps the address out
 * of session replays. A line added later belongs inside as well. An empty or missing second line
 * gives no row instead of a blank one.
 */
const AddressBox = ({ header, address, variant }: AddressBoxProps) => {
  const cityStateZip = formatPlace(address);
  return (
    <Surface variant={variant} radius="lg" padding={stacks.spacing_100}>
      <Typography type="label">{header}</Typography>
      <SessionReplayMaskAll>
        <Typography>{address.addressLine1}</Typography>
        {address.addressLine2 ? <Typography>{address.addressLine2}</Typography> : null}
        <Typography>{cityStateZip}</Typography>
      </SessionReplayMaskAll>
    </Surface>
  );
};
