/*
 * Offers a row that switches the app to another product the customer uses and opens its home. The
 * visibility check is exported as a hook of its own, so that a section can decide on its header by
 * the same rule as the row.
 */
import { useTranslation } from 'react-i18next';

import { HomeIcon } from '@qvo/assets/icons';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useWaitForRender } from '@qvo/navigation/useWaitForRender';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { hasHome, isSameProduct } from '@qvo/providers/product/decideProduct';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useAccountProducts } from '@qvo/providers/product/useAccountProducts';
import { useStartProduct } from '@qvo/providers/product/useStartProduct';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { SettingsListItem } from './SettingsListItem';

/** Whether the customer has a home in this product, and is in that of another one. */
export function useHasOtherHome(categoryType: ProductConnectionCategoryType): boolean {
  const current = useProduct().categoryType;
  const { account } = useAccountProducts();
  // Both parts are needed: a customer who is already in this product needs no link to it, and one
  // without a home there would have nowhere to go.
  return !isSameProduct(current, categoryType) && hasHome(categoryType, account);
}

/** Leads to the home of another product that the customer uses. */
export function OtherHomeItem({ categoryType }: { categoryType: ProductConnectionCategoryType }) {
  const { t } = useTranslation('bottomNavBarTabs');
  const isShown = useHasOtherHome(categoryType);
  const startProduct = useStartProduct();
  const waitForRender = useWaitForRender();
  // The order matters. The product is switched first, and navigation waits for `waitForRender`, so
  // that HOME isn't opened while the screens still reflect the previous product.
  const open = useSingleFlight(async () => {
    startProduct(categoryType);
    await waitForRender();
    router.navigate(Screens.HOME);
  });

  if (!isShown) return null;
  return (
    <SettingsListItem
      testID={`settings-home-${categoryType}`}
      leftIcon={HomeIcon}
      displayTitle={t('home')}
      onSettingItemClicked={() => void open()}
    />
  );
}
