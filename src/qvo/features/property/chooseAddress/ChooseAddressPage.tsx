/*
 * Lets the renter pick one of several addresses and reports the choice as an index into
 * `addresses`. The index lives here and is passed on with a press on a card and again on saving.
 * The caller looks it up in its own list, so the order of that list must not change while the page
 * is open.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';

import type { AddressData } from './AddressDetails';
import { AddressOptionCard } from './AddressOptionCard';

const { stacks } = getTheme().spacing;

interface AddressOption {
  /**
   * May be missing or repeated, so it does not identify an option by itself; the index does.
   */
  propertyId?: number;
  propertyName?: string;
  displayAddressAs: AddressData;
}

interface Props {
  addresses: readonly AddressOption[];
  /**
   * Runs on a press only. The first address is preselected without a call, so a caller must not
   * wait for one before it accepts a save.
   */
  onAddressSelected: (index: number) => void;
  onSaveAndContinueClicked: (index: number) => void;
  onNoneOfTheseClicked: () => void;
  testID?: string;
}

export const ChooseAddressPage = ({
  addresses,
  onAddressSelected,
  onSaveAndContinueClicked,
  onNoneOfTheseClicked,
  testID = 'choose-address-page',
}: Props) => {
  const { t } = useTranslation('onboardingChooseAddress');
  const [selectedIndex, setSelectedIndex] = useState(0);
  const isEmpty = addresses.length === 0;
  // Selects a wording of the subtitle and is not a number: three addresses give `multiple`, two
  // give `two`. For an empty list the subtitle is left out, so the value goes unused.
  const addressCount = addresses.length > 2 ? 'multiple' : 'two';

  const select = (index: number) => {
    setSelectedIndex(index);
    onAddressSelected(index);
  };

  // With no addresses the index 0 points at nothing, which is why saving is disabled then. The
  // link for none of these stays available as the way on.
  return (
    <Page stickyFooter testID={testID}>
      <Page.Content gap={stacks.spacing_150}>
        <LargeHeading
          title={t('title')}
          subtitle={isEmpty ? undefined : t('subtitle', { addressCount })}
          testID={`${testID}-heading`}
        />
        <Stack space={stacks.spacing_100}>
          {addresses.map(({ propertyId, propertyName, displayAddressAs }, index) => (
            <AddressOptionCard
              // Two units of one property share its ID.
              key={`${propertyId}-${index}`}
              {...displayAddressAs}
              propertyName={propertyName}
              selected={index === selectedIndex}
              onPress={() => select(index)}
              testID={`${testID}-address-option-${propertyId}`}
            />
          ))}
        </Stack>
      </Page.Content>
      <Page.Footer>
        <Button
          label={t('saveAndContinue')}
          disabled={isEmpty}
          onPress={() => onSaveAndContinueClicked(selectedIndex)}
          testID={`${testID}-submit-button`}
        />
        <LinkButton
          label={t('noneOfThese')}
          onPress={onNoneOfTheseClicked}
          testID={`${testID}-none-of-these-button`}
        />
      </Page.Footer>
    </Page>
  );
};
