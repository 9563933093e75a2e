/*
 * Shows the property whose rent is paid and offers a button to change it. The product connection
 * supplies the address and the status, and useChangeProperty takes the same connection and returns
 * the press handler together with the props of the refusal sheet. A canceled product is sent back
 * to settings, while a deactivated one may get a banner that leads to paying owed fees. The whole
 * page is wrapped so that it belongs to the SPLIT_RENT product, with settings as the alternative.
 */
import { useTranslation } from 'react-i18next';

import { InHomeOf } from '@qvo/navigation/InHomeOf';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { Redirect } from '@qvo/navigation/Redirect';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { BillerConnection } from '@qvo/providers/api/codegen/models';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';

import { ActionUnavailableModal } from './ActionUnavailableModal';
import { useChangeProperty } from './useChangeProperty';

/**
 * Drops null, undefined and empty parts before joining, so no stray separators appear: 'Main St 1'
 * and null joined with ', ' give 'Main St 1'. With no parts left the result is empty, which the
 * callers use to leave a line out.
 */
const join = (parts: (string | null | undefined)[], separator: string) =>
  parts.filter(Boolean).join(separator);

/**
 * Each of the three lines is rendered only if it has text, so an incomplete address leaves no
 * blank rows. The block is wrapped in SessionReplayMaskAll because it shows a name and a home
 * address.
 */
function PropertyAddress({ biller }: { biller: BillerConnection }) {
  // A missing address becomes an empty object, which leaves every part undefined and both address
  // lines empty.
  const { addressLine1, addressLine2, city, state, zipCode } = biller.billerAddress ?? {};
  // Uses || rather than ??, so an empty contact name also falls back to the property name.
  const name = biller.billerContactName || biller.propertyName;
  const street = join([addressLine1, addressLine2], ', ');
  // City and state are joined first, then the zip code with a space: 'Austin', 'TX' and '78701'
  // give 'Austin, TX 78701', and without a city the line is 'TX 78701'.
  const place = join([join([city, state], ', '), zipCode], ' ');
  return (
    <SessionReplayMaskAll>
      <Stack space={1} padding={4} testID="property-address">
        {name ? <Typography type="header.sm">{name}</Typography> : null}
        {street ? <Typography>{street}</Typography> : null}
        {place ? <Typography>{place}</Typography> : null}
      </Stack>
    </SessionReplayMaskAll>
  );
}

/**
 * Opens the payment screen for a deactivated customer and names the home screen as the place to go
 * after success. The flags are the strings 'true' because route params travel as text.
 */
const payOwedFees = () =>
  router.push({
    pathname: Screens.MAKE_PAYMENT,
    params: {
      redirectOnSuccessRoute: Screens.HOME,
      forceTemplateExperience: 'true',
      isReactivationFlow: 'true',
    },
  });

function PropertyPage() {
  const { t } = useTranslation('settingsProperty');
  const { productStatus } = useAccount();
  const { productConnection, isLoading: isConnectionLoading } = useProductConnection();
  // False while the connection is still loading, since its status is undefined then.
  const isDeactivated = productConnection?.status === ProductConnectionStatus.DEACTIVATED;
  const { shouldHandleReactivation } = useMmfEnforcement(isDeactivated);
  const { isLoading, changeProperty, refusalSheet } = useChangeProperty(productConnection);

  // Has to stay below the hooks above: React needs the same hooks to run on each render, and the
  // status can change to canceled while the page is mounted.
  if (productStatus === ProductConnectionStatus.CANCELED) {
    return <Redirect href={Screens.SETTINGS} />;
  }

  // Undefined until the connection has loaded, or if it has no biller. The page then shows its
  // headline without the address, the button or a banner.
  const biller = productConnection?.billerConnection;
  // Shared by both banners, of which exactly one is shown with the address. The fee banner needs a
  // deactivated connection and shouldHandleReactivation together; in any other case the plain hint
  // appears. The const assertion keeps 'top' a literal type instead of widening it to string.
  const banner = {
    intent: NudgeBannerIntent.WARNING,
    iconPosition: 'top',
    contentAlignY: 'top',
  } as const;
  return (
    <>
      <BehindSpinner isLoading={isConnectionLoading || isLoading}>
        <Page>
          <Page.Content gap={6}>
            <Typography type="page.title" align="center" testID="property-headline">
              {t('headline')}
            </Typography>
            {biller && (
              <Stack space={4}>
                <Typography type="section.title" testID="property-label">
                  {t('label')}
                </Typography>
                <Surface variant="outlined" radius="xl">
                  <PropertyAddress biller={biller} />
                  <Divider />
                  <Box padding={4}>
                    <LinkButton
                      color="primary"
                      size="md"
                      hitSlop={12}
                      label={t('updateButton')}
                      subject={t('label')}
                      testID="property-update-button"
                      onPress={changeProperty}
                    />
                  </Box>
                </Surface>
                {isDeactivated && shouldHandleReactivation ? (
                  <NudgeBanner
                    {...banner}
                    testID="deactivated-hint"
                    ctaLabel={t('deactivatedHintCta')}
                    onPress={payOwedFees}
                  >
                    {t('deactivatedHint')}
                  </NudgeBanner>
                ) : (
                  <NudgeBanner {...banner} testID="property-hint">
                    {t('hint')}
                  </NudgeBanner>
                )}
              </Stack>
            )}
          </Page.Content>
        </Page>
      </BehindSpinner>
      <ActionUnavailableModal {...refusalSheet} />
    </>
  );
}

/** The property whose rent is paid, and the way to change it. */
export const PropertySettingsPage = () => (
  <InHomeOf products={[ProductConnectionCategoryType.SPLIT_RENT]} otherwise={Screens.SETTINGS}>
    <PropertyPage />
  </InHomeOf>
);
