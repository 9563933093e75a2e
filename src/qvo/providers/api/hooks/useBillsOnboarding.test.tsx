/*
 * Renders a small probe in place of the biller screen and checks which onboarding variant the hook
 * reports for different customers, bills and stored values.
 */
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { renderApp, type Options } from '@qvo/testing/renderApp';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { useBillsOnboarding } from './useBillsOnboarding';

const RENTER = '2125550100';
/** Has a bill that is still being connected. */
const BILLS_CUSTOMER = '6175550100';

/**
 * Shows nothing while loading, so a hook that never finishes fails the test instead of passing as
 * 'none', which stands for an undefined variant.
 */
function Variant() {
  const { isLoading, billsOnboardingVariant = 'none' } = useBillsOnboarding();
  return isLoading ? null : <Text testID="variant">{billsOnboardingVariant}</Text>;
}

const stored = { [PersistKey.BILLS_ONBOARDING_VARIANT]: 'embed' };
/**
 * Changes the pending connection, as that is the one the hook falls back on when no bill is named.
 */
const paysAtProvider: Options['prepare'] = ({ connections }) => {
  const { billerConnection } = connections.find(({ status }) => status === 'PENDING')!;
  billerConnection!.billerType = 'ORVA_VOZEZARE';
};

it.each<[string, string, Options]>([
  ['a direct integration', 'none', {}],
  ['a pending bill that is paid at the provider', 'oa', { prepare: paysAtProvider }],
  ['a stored variant, whatever the bill', 'embed', { prepare: paysAtProvider, storage: stored }],
  ['a renter, whatever is stored', 'none', { phone: RENTER, storage: stored }],
])('the variant for %s is %s', async (_, variant, options) => {
  const routes = { 'biller/index': Variant };
  // The options come last so that a row can replace the phone, as the renter's does.
  await renderApp({ phone: BILLS_CUSTOMER, url: '/biller', routes, ...options });
  expect(screen.getByTestId('variant')).toHaveTextContent(variant);
});
