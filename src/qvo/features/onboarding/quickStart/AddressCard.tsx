/*
 * Shows the home's address as read-only text with a link that leads to the search. A valid or
 * partial address shows the property name, if there is one, and an update link, but AddressLines
 * appears only for a valid one. With neither, the search link is all that remains below the
 * header.
 */
import { useTranslation } from 'react-i18next';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { MapPinIcon } from '@qvo/assets/icons';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Card } from '@qvo/design-system/cards/Card';
import { Pill } from '@qvo/design-system/cards/Pill';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';

import { hasPartialAddressData, hasValidAddressData } from './address';
import {
  pillStyles,
  type CardValues,
  type useOnboardingCombinedPrefillsCardTemplate,
} from './useOnboardingCombinedPrefillsCardTemplate';

interface Props {
  data: CardValues | undefined;
  template: ReturnType<typeof useOnboardingCombinedPrefillsCardTemplate>;
  onSearch: () => void;
}

/**
 * Drops null, undefined and whitespace-only parts, so "1 Elm St" and " " give "1 Elm St" without a
 * trailing comma. The parts that stay are not trimmed.
 */
const join = (parts: readonly unknown[], separator: string) =>
  parts.filter((part) => String(part ?? '').trim()).join(separator);

/** The address is edited on the property search screen. */
export function AddressCard({ data, template, onSearch }: Props) {
  const { t } = useTranslation('onboardingCombinedPrefills');
  // Both links call the same handler; only their text and test ID differ. The address and name sit
  // inside the replay mask because they are personal data.
  const renderAddressDetails = () =>
    hasValidAddressData(data) || hasPartialAddressData(data) ? (
      <SessionReplayMaskAll>
        {data?.propertyName ? <Typography>{String(data.propertyName)}</Typography> : null}
        {hasValidAddressData(data) && <AddressLines data={data!} />}
        <LinkText onPress={onSearch} testID="update-address-link">
          {template.updateAddressLink}
        </LinkText>
      </SessionReplayMaskAll>
    ) : (
      <LinkText onPress={onSearch} testID="search-for-property-link">
        {t('searchForPropertyLink')}
      </LinkText>
    );

  return (
    <Card testID="address-card">
      <Stack space={2}>
        <Inline space={2} alignY="center">
          <MapPinIcon width={16} height={16} />
          <Typography type="label">{template.title}</Typography>
          {template.pillText && (
            <Pill
              label={t('needsInfoLabel')}
              {...pillStyles.info}
              testID="address-card-needs-info-pill"
            />
          )}
        </Inline>
        {renderAddressDetails()}
      </Stack>
    </Card>
  );
}

/**
 * Needs data that passed hasValidAddressData, because the city line is built without checking its
 * parts. With a unit label the street parts share one line: "1 Elm St", " ", "Apt 1", Rye, NY and
 * 1 give three lines, "1 Elm St", "Apt 1" and "Rye, NY 1".
 */
function AddressLines({ data }: { data: CardValues }) {
  const { addressLine1, addressLine2, unitLabel, city, state, zipCode, propertyName } = data;
  const lines = [
    ...(unitLabel
      ? [join([addressLine1, addressLine2], ', '), unitLabel]
      : [addressLine1, addressLine2]),
    `${city}, ${state} ${zipCode}`,
  ].filter(Boolean);
  // The lines are subdued only when a property name stands above them as the main text.
  return (
    <Typography {...(propertyName ? { type: 'body.md', color: 'tokens.text.subdued' } : undefined)}>
      {lines.join('\n')}
    </Typography>
  );
}
