/*
 * Chooses a banner text from the link's `utm_term`, the experiment and the current product, and
 * looks the property up only when these allow a banner.
 */
import { useTranslation } from 'react-i18next';

import { useTextParams } from '@qvo/navigation/useTextParams';
import { useFindProperty } from '@qvo/providers/api/codegen/billers/billers';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import useMoveInLandingScreenNov25Experiment from './useMoveInLandingScreenNov25Experiment';

/** Greets a new tenant whose link carries a property id, by the property's name once it is known. */
export default function usePropertyBannerText(): string | undefined {
  const { t } = useTranslation('propertyBanner');
  const { isControl } = useMoveInLandingScreenNov25Experiment();
  const { categoryType } = useProduct();
  // Leading digits are enough: '42abc' gives 42. Missing or other text gives NaN, which turns the
  // banner off just as 0 does.
  const propertyId = Number.parseInt(useTextParams().utm_term ?? '', 10);

  const isOn =
    !isControl && categoryType === ProductConnectionCategoryType.MOVE_IN && Boolean(propertyId);
  const { data } = useFindProperty({ propertyId }, { query: { enabled: isOn } });
  if (!isOn) return undefined;

  // `||` lets an empty name fall through to the address. With neither, as before the answer
  // arrives, the general text is used.
  const propertyName = data?.name || data?.address?.addressLine1;
  return propertyName ? t('withProperty', { propertyName }) : t('withoutProperty');
}
