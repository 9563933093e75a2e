/*
 * Shows the default card and lets the renter confirm it or ask to change it. Confirming logs the
 * press, records the confirmation for the product's category and then calls onNext. If the
 * recording fails, an error modal opens and the renter stays here to try again. The parent decides
 * what comes next and what changing the card means.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { OutlineCreditCardIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { PaymentMethodDescription } from '@qvo/features/paymentMethods/PaymentMethodDescription';
import { PaymentMethodIcon } from '@qvo/features/paymentMethods/PaymentMethodIcon';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useConfirmCard } from '@qvo/providers/api/codegen/account/account';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';

/**
 * Read once when the module loads, not on each render.
 */
const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();
const ICON_SIZE = 40;

const logger = getLogger('ConfirmCardPage');

interface ConfirmCardPageProps {
  /**
   * May be asynchronous, and the button's action is not over until it has settled.
   */
  onNext: () => Promise<void> | void;
  /**
   * Just asks the parent to switch pages. The card on file is not removed here.
   */
  onPressChangeCard: () => void;
}

export function ConfirmCardPage({ onNext, onPressChangeCard }: ConfirmCardPageProps) {
  const { t } = useTranslation('onboardingConfirmCard');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { categoryType } = useProduct();
  const { defaultCard, isLoading } = useCards();
  // mutateAsync is used because it rejects on failure, which lets the catch below stop the flow
  // before onNext.
  const { mutateAsync: confirmCard } = useConfirmCard();
  // Drives the button's loading state while confirm runs.
  const { isBusy, run } = useBusyUntilAway();

  // Returns false if the renter stays on this page, and true once onNext has finished.
  const confirm = async () => {
    // Logged before the request and not awaited, so attempts that fail are counted as well.
    void logEvent(Analytics.Events.CONFIRM_CARD_CTA_CLICKED);
    try {
      // A missing category ends up in the same catch as a failed request: it is logged, the modal
      // opens and no request is sent.
      if (!categoryType) throw new Error('Product connection category type is required');
      await confirmCard({ data: { categoryType } });
    } catch (error) {
      logger.error('Failed to log onboarding action', undefined, error);
      openErrorModal();
      return false;
    }
    // Outside the try, so a failure while moving on is not reported as a failed card confirmation,
    // which by then has succeeded.
    await onNext();
    return true;
  };

  // Waits for the cards, or the page would first show the method on file without its brand and
  // digits. It comes after the hooks, which React needs to run in the same order on every render.
  if (isLoading) return <FullScreenLoadingSpinner />;
  return (
    <Page>
      <Page.Content>
        <Stack space={stacks.spacing_200}>
          <Stack space={stacks.spacing_50} align="center">
            <OutlineCreditCardIcon
              width={ICON_SIZE}
              height={ICON_SIZE}
              color={tokens['icon.brand']}
            />
            <Typography type="page.title" align="center">
              {t('confirmCardTitle')}
            </Typography>
            <Typography align="center">{t('confirmCardDescription')}</Typography>
          </Stack>
          <Stack space={stacks.spacing_50}>
            <Typography type="label">{t('confirmCardOnFile')}</Typography>
            <Surface variant="outlined" radius="xxxl" padding={stacks.spacing_100}>
              <Columns space={stacks.spacing_50} alignY="center">
                <PaymentMethodIcon variant="card" brand={defaultCard?.brand} />
                <Column>
                  <PaymentMethodDescription
                    variant="card"
                    cardType={defaultCard?.cardType}
                    lastFourDigits={defaultCard?.cardMask}
                  />
                </Column>
                <LinkButton
                  size="sm"
                  testID="change-card-cta"
                  label={t('confirmCardChange')}
                  subject={t('confirmCardOnFile')}
                  onPress={onPressChangeCard}
                />
              </Columns>
            </Surface>
          </Stack>
        </Stack>
      </Page.Content>
      <Page.Footer>
        <Stack space={stacks.spacing_100}>
          <Typography type="body.md">{t('confirmCardDisclaimer')}</Typography>
          <Button
            testID="confirm-card-button"
            label={t('confirmCardButton')}
            loading={isBusy}
            onPress={() => void run(confirm)}
          />
        </Stack>
      </Page.Footer>
    </Page>
  );
}
