/*
 * Explains that the application is held up by overdue rent and lets the user go and pay it. The
 * current category keys the eligibility request, and the dqBpDate in its answer feeds both the
 * month named in the text and the handler behind the button, so the two agree on the payment. The
 * button sits in MobileOnlyView, so web shows the text alone.
 */
import { useTranslation } from 'react-i18next';

import { SpotWarningImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Card } from '@qvo/design-system/cards/Card';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useGetProductEligibility } from '@qvo/providers/api/codegen/account/account';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getMonthNameFromDate } from '@qvo/utils/dates';

import { MobileOnlyView } from './MobileOnlyView';
import { usePayRentFirst } from './payRentFirst';

/** An overdue rent payment blocks the application, so this offers to pay it. */
export function NotEligiblePage() {
  const { t } = useTranslation('notEligible');
  const { categoryType } = useProduct();
  // Without a category no request goes out. The value 'always' asks again on focus even while the
  // cached answer still counts as fresh, which plain true would not do.
  const { data, isLoading } = useGetProductEligibility(
    { categoryType },
    // The payment may have been made elsewhere meanwhile.
    { query: { enabled: Boolean(categoryType), refetchOnWindowFocus: 'always' } },
  );
  // Has to stay above the loading return, since hooks must run in the same order on each render.
  // The date is undefined until the answer arrives.
  const payRentFirst = usePayRentFirst(data?.dqBpDate);
  const paymentMonth = getMonthNameFromDate(data?.dqBpDate);

  if (isLoading) return <FullScreenLoadingSpinner />;
  return (
    <Page>
      <Page.Content fillHeight paddingX={6} alignY="center">
        <Card color="tokens.background.lighter">
          <Stack space={6}>
            <Stack align="center">
              <SpotWarningImage />
            </Stack>
            <Typography type="hero.md" align="center" testID="not-eligible-heading">
              {t('heading')}
            </Typography>
            <Typography testID="not-eligible-message">
              {paymentMonth ? t('messageWithMonth', { paymentMonth }) : t('message')}
            </Typography>
            <MobileOnlyView>
              <Button
                color="secondary"
                label={t('cta')}
                onPress={payRentFirst}
                testID="not-eligible-cta"
              />
            </MobileOnlyView>
          </Stack>
        </Card>
      </Page.Content>
    </Page>
  );
}
