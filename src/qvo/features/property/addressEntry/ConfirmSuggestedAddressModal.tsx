import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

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

const TEST_ID = 'confirm-suggested-address-modal';

interface Props {
  ref?: Ref<ModalHandle>;
  originalAddress: Address;
  suggestedAddress: Address;
  onUseSuggestedAddressClicked: () => void;
  onUseOriginalAddressClicked: () => void;
  onOpen: () => void;
  onClose: () => void;
}

/** Lets the renter choose between the typed address and the one that the service knows. */
export const ConfirmSuggestedAddressModal = ({
  ref,
  originalAddress,
  suggestedAddress,
  onUseSuggestedAddressClicked,
  onUseOriginalAddressClicked,
  onOpen,
  onClose,
}: Props) => {
  const { t } = useTranslation('onboardingOrvaVozezareConfirmSuggestedAddress');
  return (
    <BottomSheet ref={ref} variant="custom" testID={TEST_ID} onOpen={onOpen} onDismiss={onClose}>
      <Stack space={stacks.spacing_100} padding={stacks.spacing_150}>
        <Typography type="page.title" align="center">
          {t('title')}
        </Typography>
        <Typography align="center">{t('subtitle')}</Typography>
        <AddressBox header={t('originalLabel')} address={originalAddress} variant="subdued" />
        <AddressBox header={t('suggestedLabel')} address={suggestedAddress} variant="brand" />
        <Button
          label={t('useSuggestedCTA')}
          onPress={onUseSuggestedAddressClicked}
          testID={`${TEST_ID}-use-suggested-address-button`}
        />
        <LinkButton
          label={t('useOriginalCTA')}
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
  variant: SurfaceProps['variant'];
}

const AddressBox = ({ header, address, variant }: AddressBoxProps) => (
  <Surface variant={variant} radius="lg" padding={stacks.spacing_100}>
    <Typography type="label">{header}</Typography>
    <SessionReplayMaskAll>
      <Typography>{address.addressLine1}</Typography>
      {address.addressLine2 ? <Typography>{address.addressLine2}</Typography> : null}
      <Typography>{formatPlace(address)}</Typography>
    </SessionReplayMaskAll>
  </Surface>
);
