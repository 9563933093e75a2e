/*
 * Asks the user to confirm an address that was changed, using the pending change from
 * useUnconfirmedChanges. While that read isn't ready, PageNotLoaded takes the screen and gets the
 * reads behind it. After that LandlordChangePage receives the change's id, the button text and the
 * analytics event, and wraps a card with the address as its child.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { Card } from '@qvo/design-system/cards/Card';
import { Pill } from '@qvo/design-system/cards/Pill';
import { Inline } from '@qvo/design-system/layout/Inline';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useUnconfirmedChanges } from '@qvo/providers/api/hooks/useUnconfirmedChanges';

import { LandlordChangePage } from './LandlordChangePage';

const { stacks } = getTheme().spacing;

export function P2PConfirmAddressPage() {
  const { t } = useTranslation('confirmAddress');
  const changes = useUnconfirmedChanges();
  if (!changes.isReady) return <PageNotLoaded reads={changes.reads} />;

  // Ready doesn't mean present: without an unconfirmed address changeId is undefined and the card
  // is left out, while the page around them still renders. Keep the optional access if fields are
  // added outside the card.
  const { unconfirmedAddress: address } = changes;

  return (
    <LandlordChangePage
      t={t}
      changeId={address?.id}
      ctaLabel={t('confirmAddressCTA')}
      confirmedEvent={AnalyticsV2.P2PEvents.P2pConfirmAddressCtaClickedAnalyticsEvent()}
      headingTestID="confirm-address-heading"
    >
      {address && (
        <Card padding={stacks.spacing_100} testID="property-details">
          <SessionReplayMaskAll>
            <Inline space={stacks.spacing_50} alignY="center">
              <Typography type="body.bold">{address.addressLine1}</Typography>
              <Pill label={t('addressPill')} />
            </Inline>
            {address.addressLine2 ? <Typography>{address.addressLine2}</Typography> : null}
            <Typography>{`${address.city}, ${address.state} ${address.zipCode}`}</Typography>
          </SessionReplayMaskAll>
        </Card>
      )}
    </LandlordChangePage>
  );
}
