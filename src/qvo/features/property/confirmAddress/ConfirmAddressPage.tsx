/*
 * Asks the renter to confirm the address of a property and reports each answer through a callback.
 * It keeps no state and sends no request: the caller says whether Confirm is blocked or busy and
 * which of the two ways out are offered. The property can be absent, for example after a refused
 * lookup, and the page still renders then so that the renter can reach another search.
 */
import { useTranslation } from 'react-i18next';

import { PropertyHomePurpleIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { BillConnectSelectedAddress } from '@qvo/design-system/cards/BillConnectSelectedAddress';
import { BillConnectSelectedAddressContainer } from '@qvo/design-system/cards/BillConnectSelectedAddressContainer';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { Property } from '@qvo/providers/api/codegen/models';

import { formatPlace, formatStreet } from '../formatAddress';

const { stacks } = getTheme().spacing;

interface ConfirmAddressPageProps {
  title: string;
  addressTitle?: string;
  /** Without a property the card is hidden and Confirm is disabled. */
  property?: Property | null;
  /**
   * Appended to the street: `120 Maple Street` with `Unit 1B` becomes `120 Maple Street, Unit 1B`.
   * Empty parts are filtered out before joining, so no comma is left hanging without a unit.
   */
  unitText?: string;
  /**
   * Hides the question and its link together. Without a property that link is the way out, so
   * hiding it then can leave the renter with nothing to press.
   */
  hideAddressNotFound: boolean;
  showEmbedPropertyMismatch: boolean;
  /**
   * Only one of two reasons to block Confirm: a missing property blocks it whatever is passed
   * here.
   */
  disabled: boolean;
  /**
   * Shows on the button alone; the links on the page stay pressable meanwhile.
   */
  isLoading: boolean;
  onConfirmAddressClicked: () => void;
  /**
   * Must work without a property, because the link does not depend on one.
   */
  onIncorrectAddressCTAClicked: () => void;
  /**
   * Reachable only while `showEmbedPropertyMismatch` is true, as its button is not rendered
   * otherwise.
   */
  onPropertyMismatchClicked: () => void;
}

export const ConfirmAddressPage = ({
  title,
  addressTitle,
  property,
  unitText,
  hideAddressNotFound,
  showEmbedPropertyMismatch,
  disabled,
  isLoading,
  onConfirmAddressClicked,
  onIncorrectAddressCTAClicked,
  onPropertyMismatchClicked,
}: ConfirmAddressPageProps) => {
  const { t } = useTranslation('onboardingConfirmAddress');
  return (
    <Page>
      <Page.Content>
        <Stack space={stacks.spacing_150}>
          <LargeHeading
            Icon={PropertyHomePurpleIcon}
            title={title}
            subtitle={addressTitle}
            testID="confirm-address-heading"
          />
          {property ? (
            <BillConnectSelectedAddressContainer variant="subdued">
              <BillConnectSelectedAddress
                title={property.name}
                addressLine1={[formatStreet(property.address), unitText].filter(Boolean).join(', ')}
                addressLine2={formatPlace(property.address)}
                testID="biller-connect-confirm-address-selected-address"
              />
            </BillConnectSelectedAddressContainer>
          ) : null}
          {hideAddressNotFound ? null : (
            <Typography align="center">
              {t('incorrectAddress')}
              <LinkText
                inline
                onPress={onIncorrectAddressCTAClicked}
                testID="incorrect-address-link"
              >
                {t('incorrectAddressCTA')}
              </LinkText>
            </Typography>
          )}
        </Stack>
      </Page.Content>
      <Page.Footer>
        <Button
          label={t('confirmAddressButtonCTA')}
          onPress={onConfirmAddressClicked}
          disabled={disabled || !property}
          loading={isLoading}
          testID="biller-connect-confirm-address-button"
        />
        {showEmbedPropertyMismatch ? (
          <LinkButton
            label={t('propertyMismatchCTA')}
            onPress={onPropertyMismatchClicked}
            testID="biller-connect-property-mismatch-button"
          />
        ) : null}
      </Page.Footer>
    </Page>
  );
};
