/*
 * Lays out the address confirmation page: a map above an address tile, then a unit field and the
 * buttons in a sticky footer. It fetches nothing; data comes in through props and choices go out
 * through callbacks, while a typed unit lives in the surrounding form. A named property with units
 * gets a selector that opens UnitSheet, and other addresses get a free text field. Continue
 * therefore reports a typed unit in one case and relies on the owner's selectedUnit in the other.
 */
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { ChevronUpDownIcon, HomeWorkIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { FormLabel } from '@qvo/design-system/forms/FormLabel';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { Unit } from '@qvo/providers/api/codegen/models';
import type { Coordinates } from '@qvo/services/map/contract';

import { formatPlace } from '../formatAddress';
import { MapWithLocation } from './MapWithLocation';
import { NoUnitHelpSheet } from './NoUnitHelpSheet';
import { UnitSheet } from './UnitSheet';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

/**
 * Map and tile form one card: the map rounds the top corners and the tile the bottom ones. Hiding
 * the overflow is what makes the map follow its rounded corners. The map grows with the free
 * space, between 200 and 500 high.
 */
const styles = createStyleSheet(({ radius }) => ({
  map: {
    flexGrow: 1,
    minHeight: 200,
    maxHeight: 500,
    overflow: 'hidden',
    borderTopLeftRadius: radius.xxxl,
    borderTopRightRadius: radius.xxxl,
  },
  tile: { borderBottomLeftRadius: radius.xxxl, borderBottomRightRadius: radius.xxxl },
}));

interface AddressProps {
  addressLine1?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  /** Only set for a matched property. */
  propertyName?: string;
  onEdit: () => void;
}

interface UnitProps {
  units: readonly Unit[];
  /**
   * Owned by the parent: the page doesn't remember a choice, so onUnitSelected has to lead to a
   * new value here before Continue is enabled.
   */
  selectedUnit?: Unit;
  onUnitSelected: (unit: Unit) => void;
  onUnitSheetOpened: () => void;
}

interface Props extends AddressProps, UnitProps {
  /**
   * Without it the map area shows a placeholder image, and the rest of the page works as usual.
   */
  markerLocation?: Coordinates;
  /** Receives the typed unit when there is no unit list. */
  onContinue: (unitText?: string) => void;
  onContactSupport: () => void;
  onRestartAddressSearch: () => void;
  onNoUnitTapped: () => void;
}

/** Must be rendered inside a form with `unitFreeText`. */
export const ConfirmAddressMapPage = ({
  markerLocation,
  units,
  selectedUnit,
  onUnitSelected,
  onUnitSheetOpened,
  onContinue,
  onContactSupport,
  onRestartAddressSearch,
  onNoUnitTapped,
  ...address
}: Props) => {
  const { t } = useTranslation('confirmAddressMap');
  // getValues reads the field at the moment of the press and doesn't subscribe to it, so typing
  // doesn't re-render the whole page.
  const { getValues } = useFormContext<{ unitFreeText: string }>();
  const { modalRef, openModal } = useModalRef();
  // Both conditions are needed: a named property with 0 units falls back to the text field, and so
  // does a list of 3 units without a property name. The same flag controls the field, the disabled
  // state and the argument of onContinue, which keeps the three consistent.
  const showsUnitList = Boolean(address.propertyName) && units.length > 0;

  return (
    <Page stickyFooter>
      <Page.Content fillHeight gap={stacks.spacing_100}>
        <Typography type="hero.md" align="center">
          {t('title')}
        </Typography>
        <Box sizing="fluid">
          <Box style={styles.map}>
            <MapWithLocation markerLocation={markerLocation} />
          </Box>
          <AddressTile {...address} />
        </Box>
      </Page.Content>
      <Page.Footer>
        <Stack space={stacks.spacing_75}>
          {showsUnitList ? (
            <UnitSelector {...{ units, selectedUnit, onUnitSelected, onUnitSheetOpened }} />
          ) : (
            <TextField
              name="unitFreeText"
              label={t('unitLabelOptional')}
              placeholder={t('unitInputPlaceholder')}
              highlightOnFocus
              testID="confirm-address-map-unit-input"
            />
          )}
          <Button
            label={t('continueCTA')}
            disabled={showsUnitList && !selectedUnit}
            onPress={() => onContinue(showsUnitList ? undefined : getValues('unitFreeText'))}
            testID="confirm-address-map-continue-button"
          />
          {address.propertyName ? (
            <LinkButton
              label={t('noUnitNumberCTA')}
              onPress={() => {
                // The tap is reported before the help sheet opens. The link depends on the
                // property name alone, so it also appears beside the text field when a named
                // property has no units.
                onNoUnitTapped();
                openModal();
              }}
              testID="confirm-address-map-no-unit-button"
            />
          ) : null}
        </Stack>
      </Page.Footer>
      <NoUnitHelpSheet
        ref={modalRef}
        onContactSupport={onContactSupport}
        onRestartAddressSearch={onRestartAddressSearch}
      />
    </Page>
  );
};

/**
 * The first line is the bold one: the property name if there is one, otherwise the street. Below
 * it, Austin, TX and 78701 become "Austin, TX 78701"; postalCode has to be renamed because
 * formatPlace expects zipCode.
 */
const AddressTile = ({
  addressLine1,
  city,
  state,
  postalCode,
  propertyName,
  onEdit,
}: AddressProps) => {
  const { t } = useTranslation('confirmAddressMap');
  return (
    <Columns
      space={stacks.spacing_75}
      alignY="center"
      padding={stacks.spacing_100}
      background="tokens.surface.brand"
      style={styles.tile}
    >
      <HomeWorkIcon width={24} height={24} color={tokens['icon.brand']} />
      <Column>
        {propertyName ? <Typography type="body.bold">{propertyName}</Typography> : null}
        <Typography type={propertyName ? 'body' : 'body.bold'}>{addressLine1}</Typography>
        <Typography>{formatPlace({ city, state, zipCode: postalCode })}</Typography>
      </Column>
      <LinkText onPress={onEdit} testID="confirm-address-map-edit-link">
        {t('editCTA')}
      </LinkText>
    </Columns>
  );
};

/**
 * Looks like an input but is a button, so the chosen label is also exposed as its accessibility
 * value. Without a selection, or if the unit has no label, the placeholder text is shown.
 */
const UnitSelector = ({ units, selectedUnit, onUnitSelected, onUnitSheetOpened }: UnitProps) => {
  const { t } = useTranslation('confirmAddressMap');
  // A separate handle from the page's own, which belongs to the help sheet; closeModal is passed
  // down so that UnitSheet can dismiss itself.
  const { modalRef, openModal, closeModal } = useModalRef();
  const open = () => {
    onUnitSheetOpened();
    openModal();
  };
  return (
    <Box>
      <FormLabel label={t('unitLabel')} />
      <AnimatedPressable
        accessibilityRole="button"
        accessibilityLabel={t('unitLabel')}
        aria-valuetext={selectedUnit?.label}
        onPress={open}
        testID="confirm-address-map-unit-selector"
      >
        <Columns
          alignX="between"
          alignY="center"
          padding={stacks.spacing_100}
          background="tokens.surface.default"
          border="tokens.border.default"
          radius="lg"
        >
          <Typography color={selectedUnit ? 'tokens.text.default' : 'tokens.text.subdued'}>
            {selectedUnit?.label ?? t('unitSelectorPlaceholder')}
          </Typography>
          <ChevronUpDownIcon width={16} height={16} />
        </Columns>
      </AnimatedPressable>
      <UnitSheet
        ref={modalRef}
        units={units}
        selectedUnit={selectedUnit}
        onUnitSelected={onUnitSelected}
        closeModal={closeModal}
      />
    </Box>
  );
};
