/*
 * Tells the user that the product they came for cannot be offered, and leaves them without a
 * button in the content. The category type from the product provider picks the message, and
 * mounting the screen also runs useForgetVisit.
 */
import { useTranslation } from 'react-i18next';

import { SpotClockImage } from '@qvo/assets/icons';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useForgetVisit } from '@qvo/navigation/useForgetVisit';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';

const { MOVE_IN, SPLIT_RENT } = ProductConnectionCategoryType;

/** A dead end; the header's help menu is the way out. */
export function NotAvailableScreen() {
  const { t } = useTranslation('notAvailable');
  const { categoryType } = useProduct();
  useForgetVisit();
  // Partial, because just two categories have a product name to fill into the message. MOVE_IN
  // gives the message with the move-in name, while an unset category or one without an entry is
  // undefined here and falls through the ?? below to billsMessage.
  const messages: Partial<Record<ProductConnectionCategoryType, string>> = {
    [MOVE_IN]: t('message', { productName: t('productNames.moveIn') }),
    [SPLIT_RENT]: t('message', { productName: t('productNames.splitRent') }),
  };

  return (
    <Page removeScrollView>
      <Page.Content sizing="fluid" alignY="center" paddingX={6}>
        <Stack space={6} align="center">
          <SpotClockImage />
          <Typography type="hero.lg" weight="extrabold" align="center">
            {t('heading')}
          </Typography>
          <Surface variant="base" radius="md" padding={4}>
            <Typography>{(categoryType && messages[categoryType]) ?? t('billsMessage')}</Typography>
          </Surface>
        </Stack>
      </Page.Content>
    </Page>
  );
}
