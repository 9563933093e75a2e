/*
 * Shows the renter the address and rent their landlord confirmed and lets them accept.
 * useConfirmedRental supplies the values, the flags for what was updated and the reads that are
 * still lacking, and the same rental object goes to useAcceptChanges, whose accept runs when the
 * button is pressed. While any read is lacking, PageNotLoaded takes the place of the page. The
 * cards only lay out the values they are given.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { PropertyCheckImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Pill } from '@qvo/design-system/cards/Pill';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { Address } from '@qvo/providers/api/codegen/models';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { formatDollarAmount } from '@qvo/utils/money';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

import { useAcceptChanges } from './useAcceptChanges';
import { useConfirmedRental } from './useConfirmedRental';

const { P2pPropertyFinishedSignupViewedAnalyticsEvent } = AnalyticsV2.OnboardingP2PEvents;
const { stacks } = getTheme().spacing;

export function PropertyAcceptPage() {
  const { t } = useTranslation('inviteProperty', { keyPrefix: 'propertyAccept' });
  const rental = useConfirmedRental();
  const { isBusy, accept } = useAcceptChanges(rental);
  // The returned state is ignored. The call matters for its key, which P2PPropertyConfirmation
  // reads as isWaiting when it picks a page.
  usePersistentState({
    key: PersistKey.P2P_WAITING_FOR_PROPERTY_TO_CONFIRM,
    initialValue: 'false',
  });
  useScreenView();

  // The hooks of this component are called above this return, since React needs the same hooks in
  // the same order on every render. The address and the rent are used only below it, so unread
  // values are not shown as if confirmed.
  if (rental.unread.length > 0) return <PageNotLoaded reads={rental.unread} />;

  const { subtitleKey } = rental.change;
  return (
    <Page backgroundColor="brand">
      <Page.Content gap={stacks.spacing_150}>
        <Columns alignX="center">
          <PropertyCheckImage testID="property-accept-image" />
        </Columns>
        <Typography type="hero.md" align="center">
          {t('title')}
        </Typography>
        <Typography align="center">
          {subtitleKey ? t(subtitleKey) : ''}
          {t('subtitle')}
        </Typography>
        <AddressCard address={rental.address} isUpdated={rental.isAddressUpdated} />
        <RentCard rentCents={rental.rentCents} isUpdated={rental.isRentUpdated} />
        <Typography type="body.sm" align="center">
          {t('caption')}
        </Typography>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button label={t('cta')} loading={isBusy} onPress={accept} testID="property-accept-cta" />
      </Page.Footer>
    </Page>
  );
}

/**
 * Logs the view whenever the page gains focus, so coming back to it counts again. It is called
 * before the early return, so a visit that ends at PageNotLoaded is counted too.
 */
function useScreenView() {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();
  // useCallback keeps the effect's identity between renders. With a new function each time,
  // useFocusEffect would run it again on every render while focused, and one visit would be logged
  // many times.
  useFocusEffect(
    useCallback(() => {
      void logEvent(P2pPropertyFinishedSignupViewedAnalyticsEvent({ flow }));
    }, [logEvent, flow]),
  );
}

const UpdatedPill = ({ testID }: { testID: string }) => {
  const { t } = useTranslation('inviteProperty');
  return (
    <Column sizing="content">
      <Pill label={t('propertyAccept.pillLabel')} testID={testID} />
    </Column>
  );
};

/**
 * The mask encloses every line of the address, so a line added later belongs inside it too.
 */
const AddressCard = ({ address, isUpdated }: { address: Address; isUpdated: boolean }) => (
  <Surface radius="lg" padding={stacks.spacing_100}>
    <SessionReplayMaskAll>
      <Columns space={stacks.spacing_50} alignY="center">
        <Column>
          <Typography type="body.bold">{address.addressLine1}</Typography>
        </Column>
        {isUpdated ? <UpdatedPill testID="address-updated-pill" /> : null}
      </Columns>
      {address.addressLine2 ? <Typography>{address.addressLine2}</Typography> : null}
      <Typography>
        {address.city}, {address.state} {address.zipCode}
      </Typography>
    </SessionReplayMaskAll>
  </Surface>
);

/**
 * An undefined rentCents leaves the amount blank instead of formatting it. The tests expect
 * 210_050 to read $2,100.50, so showCents false does not drop cents that are not zero.
 */
const RentCard = ({ rentCents, isUpdated }: { rentCents?: number; isUpdated: boolean }) => {
  const { t } = useTranslation('inviteProperty');
  return (
    <Surface radius="lg" padding={stacks.spacing_100}>
      <Columns space={stacks.spacing_50} alignY="center">
        <Column sizing="content">
          <Typography>{t('propertyAccept.rentLabel')}</Typography>
        </Column>
        {isUpdated ? <UpdatedPill testID="rent-updated-pill" /> : null}
        <Column alignX="right">
          <Typography type="body.bold">
            {rentCents === undefined ? '' : formatDollarAmount(rentCents, { showCents: false })}
          </Typography>
        </Column>
      </Columns>
    </Surface>
  );
};
