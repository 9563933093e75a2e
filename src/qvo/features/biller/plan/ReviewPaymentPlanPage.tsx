import { useTranslation } from 'react-i18next';

import { FullBillIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { LoadingPage } from '@qvo/features/billConnect/LoadingPage';
import { PAYMENT_PLAN } from '@qvo/features/billConnect/PAYMENT_PLAN';
import { SettingCard, SettingValue } from '@qvo/features/billConnect/SettingCard';
import { usePaymentMethods } from '@qvo/features/paymentMethods/usePaymentMethods';
import { RentTracker } from '@qvo/features/rentTracker/RentTracker';
import { router } from '@qvo/navigation/router';
import { Screens, type ScreenPath } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { formatDollarAmount } from '@qvo/utils/money';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { getBillAmount } from '../shared/billRoutes';
import { useBillOffer } from '../shared/useBillOffer';
import { PaymentMethodCard } from './PaymentMethodCard';
import { toPaymentSteps } from './toPaymentSteps';

const { stacks } = getTheme().spacing;

const testID = 'multi-biller-review-payment-plan-screen';

/** Sums up how a bill will be paid. A direct integration can change the plan, others the amount. */
export function ReviewPaymentPlanPage() {
  const { t } = useTranslation('multiBill', { keyPrefix: 'phase1.reviewPaymentPlan' });
  const { billerAccountPublicId } = useTextParams();
  const { bill, ...statuses } = useMultiBillStatus(billerAccountPublicId, { alone: true });
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL },
  );
  const offer = useBillOffer(billerAccountPublicId);
  const paysByCard = bill?.orvaVozezarePayType === BillStatusOrvaVozezarePayType.EARLY_PAY_DDA;
  const wallet = usePaymentMethods({ enabled: paysByCard });

  const isLoading = [statuses, schedule, offer, wallet].some((source) => source.isLoading);
  if (!useIsReadyOnce(!isLoading))
    return <LoadingPage spinnerTestID={`${testID}-loading-spinner`} />;

  const isDirect = bill?.billerType === BillerConnectionBillerType.DIRECT_INTEGRATION;
  const isSplitPay = offer.paymentPlan === PAYMENT_PLAN.SPLIT_PAY;
  const payments = paymentsOfBill(schedule.payments ?? [], billerAccountPublicId);

  const open = (pathname: ScreenPath) => () =>
    router.navigate({ pathname, params: { billerAccountPublicId } });
  const changeCard = () =>
    router.navigate({
      pathname: Screens.MULTI_BILLER_CHANGE_CARD,
      params: { multiBillBillerAccountPublicId: billerAccountPublicId },
    });

  return (
    <Page backgroundColor="lighter" testID={testID}>
      <Page.Content gap={stacks.spacing_150}>
        <Typography type="hero.md" testID={`${testID}-title`}>
          {t('title')}
        </Typography>
        <Stack space={stacks.spacing_75}>
          <SettingCard
            Icon={FullBillIcon}
            label={t('billAmount')}
            value={
              <SettingValue isLink={!isDirect} testID={`${testID}-bill-amount-value`}>
                {formatDollarAmount(getBillAmount(bill))}
              </SettingValue>
            }
            onPress={isDirect ? undefined : open(Screens.MULTI_BILLER_UPDATE_BILL_ESTIMATE)}
            testID={`${testID}-bill-amount-card`}
            pressableTestID={`${testID}-bill-amount`}
          />
          <SettingCard
            Icon={FullBillIcon}
            label={t('paymentPlan')}
            value={
              <SettingValue isLink={isDirect}>
                {t(isSplitPay ? 'splitPay' : 'payInFull')}
              </SettingValue>
            }
            onPress={isDirect ? open(Screens.MULTI_BILLER_PAYMENT_SELECTION) : undefined}
            testID={`${testID}-payment-plan`}
            pressableTestID={`${testID}-payment-plan-header`}
          >
            <RentTracker
              paymentSteps={toPaymentSteps(payments, t)}
              subtitle={t('estimatedPaymentSchedule')}
              bulletType={isSplitPay ? 'solid' : 'none'}
              hideHeader
              renderWithoutCard
              testID={`${testID}-schedule`}
            />
          </SettingCard>
          {paysByCard ? (
            <PaymentMethodCard
              card={wallet.defaultCard}
              fundsCents={wallet.funds?.available ?? 0}
              onPress={changeCard}
              testID={`${testID}-payment-method`}
            />
          ) : null}
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="lighter">
        {/* Each change is saved on its own screen, so there is nothing to submit here. */}
        <Button label={t('continueCta')} testID={`${testID}-continue`} />
      </Page.Footer>
    </Page>
  );
}
