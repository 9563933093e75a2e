import { useTranslation } from 'react-i18next';

import { SpotClockImage } from '@qvo/assets/icons';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';

const { MOVE_IN, SPLIT_RENT } = ProductConnectionCategoryType;

const productNameKeys: Partial<Record<ProductConnectionCategoryType, string>> = {
  [MOVE_IN]: 'productNames.moveIn',
  [SPLIT_RENT]: 'productNames.splitRent',
};

/** A dead end; the header's help menu is the way out. */
export function NotAvailableScreen() {
  const { t } = useTranslation('notAvailable');
  const { categoryType } = useProduct();
  const productNameKey = categoryType && productNameKeys[categoryType];
  if (!productNameKey) throw new Error('Unhandled Product Category Type');

  return (
    <Page removeScrollView>
      <Page.Content sizing="fluid" alignY="center" paddingX={6}>
        <Stack space={6} align="center">
          <SpotClockImage />
          <Typography type="hero.lg" weight="extrabold" align="center">
            {t('heading')}
          </Typography>
          <Surface variant="base" radius="md" padding={4}>
            <Typography>{t('message', { productName: t(productNameKey) })}</Typography>
          </Surface>
        </Stack>
      </Page.Content>
    </Page>
  );
}
