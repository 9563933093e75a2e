import { useTranslation } from 'react-i18next';

import { HomeIcon } from '@qvo/assets/icons';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useWaitForRender } from '@qvo/navigation/useWaitForRender';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useStartProduct } from '@qvo/providers/product/useStartProduct';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { SettingsListItem } from './SettingsListItem';

const { ACTIVE } = ProductConnectionStatus;

/** Whoever splits the rent and repays a move-in loan has two homes, and each leads to the other. */
export function OtherHomeItem({ categoryType }: { categoryType: ProductConnectionCategoryType }) {
  const { t } = useTranslation('bottomNavBarTabs');
  const isHere = useProduct().categoryType === categoryType;
  const { SPLIT_RENT: rent, MOVE_IN: loan } = useAccount().productConnections;
  const startProduct = useStartProduct();
  const waitForRender = useWaitForRender();
  const open = useSingleFlight(async () => {
    startProduct(categoryType);
    await waitForRender();
    router.navigate(Screens.HOME);
  });

  if (isHere || rent?.status !== ACTIVE || loan?.status !== ACTIVE) return null;
  return (
    <SettingsListItem
      testID={`settings-home-${categoryType}`}
      leftIcon={HomeIcon}
      displayTitle={t('home')}
      onSettingItemClicked={() => void open()}
    />
  );
}
