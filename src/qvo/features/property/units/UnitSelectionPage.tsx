/*
 * Draws the unit selection screen: a heading, the chosen property if there is one, a filter field,
 * the list of units and a footer. It neither filters nor remembers a selection; the caller passes
 * the units to show and learns of presses through callbacks. Three layout callbacks feed
 * `useScrollableUnitSelectionPage`, which decides whether the list scrolls inside a page of fixed
 * height or the whole page scrolls.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, View } from 'react-native';

import { PropertyHomePurpleIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { BillConnectSelectedAddress } from '@qvo/design-system/cards/BillConnectSelectedAddress';
import { BillConnectSelectedAddressContainer } from '@qvo/design-system/cards/BillConnectSelectedAddressContainer';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { Property, Unit } from '@qvo/providers/api/codegen/models';
import { BillConnectUnitSelectionListItem } from '@qvo/features/onboarding/BillConnectUnitSelectionListItem';

import { formatPlace, formatStreet } from '../formatAddress';
import { useScrollableUnitSelectionPage } from './useScrollableUnitSelectionPage';

const { stacks } = getTheme().spacing;

/**
 * Narrowed to the two fields drawn here, so a caller can pass a name and an address without a
 * whole `Property`.
 */
export type UnitSelectionProperty = Pick<Property, 'name' | 'address'>;

interface SecondaryButtonProps {
  footerSecondaryButtonVisible: boolean;
  footerSecondaryButtonComponent: 'Button' | 'LinkButton';
  footerSecondaryButtonCTA: string;
  footerSecondaryButtonDisabled: boolean;
  onFooterSecondaryButtonClicked: () => void;
}

interface UnitSelectionPageProps extends SecondaryButtonProps {
  title: string;
  subtitle?: string;
  property?: UnitSelectionProperty;
  searchInputLabel: string;
  searchInputHelperText?: string;
  /**
   * Drawn in the given order. Typing in the filter field changes the list only when the caller
   * passes other units.
   */
  units: readonly Unit[];
  selectedUnit?: Unit;
  onListItemClicked: (unit: Unit) => void;
  footerPrimaryButtonDisabled: boolean;
  footerPrimaryButtonLoading: boolean;
  onFooterPrimaryButtonClicked: () => void;
}

/** Must be rendered inside a form with `searchInput`. */
export const UnitSelectionPage = ({
  title,
  subtitle,
  property,
  searchInputLabel,
  searchInputHelperText,
  units,
  selectedUnit,
  onListItemClicked,
  footerPrimaryButtonDisabled,
  footerPrimaryButtonLoading,
  onFooterPrimaryButtonClicked,
  ...secondaryButton
}: UnitSelectionPageProps) => {
  const { t } = useTranslation('onboardingUnitSelection');
  // Sits on the plain View around the text field, because the hook calls `measureInWindow` on it.
  // A layout event tells only the position within the parent, while the hook needs the field's top
  // edge in the window.
  const searchField = useRef<View>(null);
  // `removeScrollView` starts as true and turns false at most once. All three callbacks must stay
  // attached: the hook decides nothing until it knows the page height, the field's top and the
  // list's height.
  const { removeScrollView, onPageLayout, onSearchTextEntryLayout, onSearchResultsLayout } =
    useScrollableUnitSelectionPage(searchField);

  // `scrollEnabled` on the list follows `removeScrollView`, as do the content's sizing and height,
  // so that the page and the list don't compete for the same gesture. Row keys join the unit with
  // its index, which keeps two rows of the same unit apart, such as `4B-0` and `4B-3`. With
  // `handled`, a tap on a row counts while the keyboard is open, instead of only closing it.
  return (
    <Page includeToolbar removeScrollView={removeScrollView} onLayout={onPageLayout}>
      <Page.Content
        gap={stacks.spacing_100}
        sizing={removeScrollView ? 'fluid' : undefined}
        fillHeight={removeScrollView}
      >
        <LargeHeading
          Icon={PropertyHomePurpleIcon}
          title={title}
          subtitle={subtitle}
          testID="unit-selection-title"
        />
        {property ? (
          <BillConnectSelectedAddressContainer variant="subdued">
            <BillConnectSelectedAddress
              title={property.name}
              addressLine1={formatStreet(property.address)}
              addressLine2={formatPlace(property.address)}
              testID="biller-connect-unit-selection-selected-address"
            />
          </BillConnectSelectedAddressContainer>
        ) : null}
        <View ref={searchField} onLayout={onSearchTextEntryLayout}>
          <TextField
            name="searchInput"
            label={searchInputLabel}
            helperText={searchInputHelperText}
            placeholder={t('unitLocatorInputPlaceholder')}
            clearButtonMode="while-editing"
            highlightOnFocus
            autoCorrect={false}
            testID="property-locator-input"
          />
        </View>
        <FlatList
          data={units}
          keyExtractor={({ unit }, index) => `${unit}-${index}`}
          scrollEnabled={removeScrollView}
          ItemSeparatorComponent={Divider}
          keyboardShouldPersistTaps="handled"
          onLayout={onSearchResultsLayout}
          renderItem={({ item, index }) => (
            <BillConnectUnitSelectionListItem
              title={item.label ?? ''}
              selected={item.unit === selectedUnit?.unit && item.label === selectedUnit?.label}
              onPress={() => onListItemClicked(item)}
              testID={`unit-selection-item-${index}`}
            />
          )}
        />
      </Page.Content>
      <Page.Footer backgroundColor="lighter" shadow>
        <Stack space={stacks.spacing_75}>
          <Button
            label={t('footerContinueCTA')}
            disabled={footerPrimaryButtonDisabled}
            loading={footerPrimaryButtonLoading}
            onPress={onFooterPrimaryButtonClicked}
            testID="biller-connect-unit-selection-footer-primary-button"
          />
          <SecondaryButton {...secondaryButton} />
        </Stack>
      </Page.Footer>
    </Page>
  );
};

/**
 * Receives what `UnitSelectionPage` collects in its rest parameter. A page prop that isn't
 * destructured there is passed on to this component as well.
 */
const SecondaryButton = ({
  footerSecondaryButtonVisible,
  footerSecondaryButtonComponent,
  footerSecondaryButtonCTA: label,
  footerSecondaryButtonDisabled: disabled,
  onFooterSecondaryButtonClicked: onPress,
}: SecondaryButtonProps) => {
  // Leaves the primary button alone in the footer.
  if (!footerSecondaryButtonVisible) return null;
  const props = { label, disabled, onPress };
  // Both looks share label, disabled state and handler, but each has its own testID, so a test has
  // to know which one is shown.
  return footerSecondaryButtonComponent === 'LinkButton' ? (
    <LinkButton {...props} testID="biller-connect-unit-selection-footer-secondary-link-button" />
  ) : (
    <Button
      {...props}
      color="secondary"
      testID="biller-connect-unit-selection-footer-secondary-button"
    />
  );
};
