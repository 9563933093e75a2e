/*
 * Shows the address of the current biller connection to users who already completed a product, and
 * offers a link to choose a different property. It renders nothing unless both the earlier
 * connection and the current one are there.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { BillConnectSelectedAddressContainer } from '@qvo/design-system/cards/BillConnectSelectedAddressContainer';
import { BillerConnectionAddress } from '@qvo/design-system/cards/BillerConnectionAddress';
import { Stack } from '@qvo/design-system/layout/Stack';
import { useStepInitialScreens } from '@qvo/navigation/onboarding/useStepInitialScreens';
import { router } from '@qvo/navigation/router';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';

/** The address carried over from a completed product, with a link to pick another. */
export function ChosenAddress() {
  const { t } = useTranslation('onboardingINNPrefillRentAmount');
  const { logEvent } = useAnalytics();
  const previousConnection = usePreviousCompleteProductConnection();
  // The address shown comes from the current product connection; the previous one serves only as a
  // condition for showing it.
  const billerConnection = useProductConnection().productConnection?.billerConnection;
  // Can be empty, in which case the address still shows but without the link.
  const { SELECT_PROPERTY: propertyScreen } = useStepInitialScreens();
  if (!previousConnection || !billerConnection) return null;

  // Takes the screen as an argument because propertyScreen may still be empty at this point; the
  // link passes it only after checking it.
  const chooseAnother = (screen: string) => {
    void logEvent(Analytics.Events.RENT_AMOUNT_NOT_YOUR_ADDRESS_CLICKED);
    router.push(screen);
  };
  return (
    <Stack>
      <BillConnectSelectedAddressContainer variant="subdued">
        <BillerConnectionAddress billerConnection={billerConnection} />
      </BillConnectSelectedAddressContainer>
      {propertyScreen && (
        <LinkButton
          testID="rent-amount-not-your-address-link"
          label={t('rentAmountNotYourAddressText')}
          onPress={() => chooseAnother(propertyScreen)}
        />
      )}
    </Stack>
  );
}
