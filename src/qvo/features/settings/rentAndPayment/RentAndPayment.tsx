/*
 * Gathers a renter's rent, autopay, payment plan and schedule on one page. The page component
 * loads the offer, schedule, autopay and plan, then passes them down to the rent rows, the
 * schedule and the autopay sheets, which share one autopay object. Each section checks its own
 * reads and shows a not-loaded notice in place of values it can't vouch for, so one failed request
 * doesn't blank the rest. An inactive membership leads back to settings, except while a
 * cancellation for reapplying is in progress.
 */
import { Analytics } from '@varno/analytics';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { InHomeOf } from '@qvo/navigation/InHomeOf';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useFullOrvaZeroDownpayment } from '@qvo/experimentation/eligibility/useFullOrvaZeroDownpayment';
import { PricingPaymentScheduleBreakdown } from '@qvo/features/fees/PricingPaymentScheduleBreakdown';
import { usePaymentFees } from '@qvo/features/fees/usePaymentFees';
import { useGetNextBillPayStart } from '@qvo/features/paymentPlan/useGetNextBillPayStart';
import { usePifReapplyStore } from '@qvo/features/paymentPlan/usePifReapplyStore';
import { Redirect } from '@qvo/navigation/Redirect';
import { Screens, type ScreenPath } from '@qvo/navigation/types';
import type { LineItem, PaymentStatusFull, RiskOffer } from '@qvo/providers/api/codegen/models';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentPlanOptionsDataCurrentPlan } from '@qvo/providers/api/codegen/schemas/paymentPlanOptionsDataCurrentPlan';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { BillStatusIntegrationType, useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useFrontendPricingQ32025 } from '@qvo/providers/api/hooks/useFrontendPricingQ32025';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread, type Read } from '@qvo/providers/api/reads';
import { formatDollarAmount } from '@qvo/utils/money';

import { isMembershipInactive } from '../membership/isMembershipInactive';
import { useOpenScreen } from '../useOpenScreen';
import { AutopaySheets } from './AutopaySheets';
import {
  RentSectionListItem,
  RentSectionListItemId,
  type RentSectionItem,
} from './RentSectionListItem';
import { useFeeInfoSheets } from './useFeeInfoSheets';
import { useRentAutopay, type RentAutopay } from './useRentAutopay';

const TEST_ID = 'rent-and-payment';
/**
 * Formatting option for amounts shown without cents.
 */
const WHOLE = { showCents: false };

/**
 * Both plan values count as paying in full when the page picks titles and hides the second-payment
 * button.
 */
const { PAY_IN_FULL, NO_CREDIT_LINE_PIF } = PaymentPlanOptionsDataCurrentPlan;

/**
 * Titles that replace those of the server when rent is paid in full. Line item types not listed
 * here keep their own title, which is why a lookup may give undefined.
 */
const payInFullTitleKeys: Partial<Record<string, string>> = {
  [LineItemLineItemType.BASE]: 'pifBaseLabel',
  [LineItemLineItemType.BILL_PAYMENT_FEE]: 'pifFeeLabel',
};

/** Makes a press handler that logs what was pressed and opens a screen. */
function useLoggedPush() {
  const open = useOpenScreen();
  return (object_name: string, pathname: ScreenPath, params?: Record<string, string>) =>
    open(
      { event: Analytics.Events.RENT_AND_PAYMENTS_CLICKED, properties: { object_name } },
      { pathname, params },
    );
}

interface RentRowsProps {
  offer: Read<RiskOffer>;
  autopay: RentAutopay;
}

/**
 * Shows the rent and, unless isOrvaVozezare is set, the autopay switch. The two parts are checked
 * separately, so a failed autopay status doesn't hide a rent amount that did load.
 */
function RentRows({ offer, autopay }: RentRowsProps) {
  const { t } = useTranslation('rentAndPayment');
  const push = useLoggedPush();
  const { offerId = '' } = useAccount();
  const bill = useBillStatus();
  const { isOrvaVozezare, integrationType, balanceAmount } = bill;
  const { month } = useGetNextBillPayStart();

  // With a P2P integration the amount is the bill's balance and the row can't be pressed.
  // Otherwise it is the offer's estimate, and pressing the row opens the screen for changing it.
  const rent: RentSectionItem =
    integrationType === BillStatusIntegrationType.P2P
      ? {
          id: RentSectionListItemId.RENT,
          title: t('rentItemRentTitle'),
          value: formatDollarAmount(balanceAmount, WHOLE),
        }
      : {
          id: RentSectionListItemId.ESTIMATED_RENT,
          title: t('rentItemEstimatedRentTitle'),
          value: formatDollarAmount(offer.data?.estimatedBillAmountCent, WHOLE),
          onPress: push('estimated_rent', Screens.UPDATE_OFFER_RENT_AMOUNT, { offerId }),
        };

  // The reads that the rent row depends on. If the bill and the offer loaded but the autopay
  // status didn't, this list is empty and the rent row shows, while the list below has one entry
  // and the notice takes the place of the autopay row.
  const unreadRent = getUnread(bill, offer);
  // Showing "Off" for a status that failed to load could make a renter pay the rent a second time.
  const unread = isOrvaVozezare ? unreadRent : getUnread(bill, offer, autopay.status);

  return (
    <Stack space={3}>
      <Typography type="section.title" testID="rent-header-section-title">
        {t('sectionTitleRent')}
      </Typography>
      {unreadRent.length === 0 && <RentSectionListItem item={rent} testID={TEST_ID} />}
      {unread.length > 0 && <NotLoaded reads={unread} />}
      {unread.length === 0 && !isOrvaVozezare && (
        <>
          <RentSectionListItem
            testID={TEST_ID}
            autopayEnabled={autopay.isOn}
            item={{
              id: RentSectionListItemId.RENT_AUTO_PAY,
              title: t('rentItemRentAutopayTitle'),
              enableAutopay: t('rentAutopayOn'),
              disableAutopay: t('rentAutopayOff'),
              onPress: autopay.handleToggleAutopayModal,
            }}
          />
          <Typography type="body.sm" color="tokens.text.subdued" testID={`${TEST_ID}-footer`}>
            {t(autopay.isOn ? 'rentSectionFooterAutopayOn' : 'rentSectionFooterAutopayOff', {
              month,
            })}
          </Typography>
        </>
      )}
    </Stack>
  );
}

interface ScheduleProps {
  payments: PaymentStatusFull[];
  /**
   * Switches the titles of the base and fee items to their pay-in-full wording.
   */
  paysInFull: boolean;
  onFeeInfoPress: (lineItem: LineItem) => void;
}

/**
 * Renders one breakdown per payment, in the order given. The pricing flag decides between two
 * displays: total fees from the pricing offer, or separate fee items that open an info sheet when
 * pressed.
 */
function Schedule({ payments, paysInFull, onFeeInfoPress }: ScheduleProps) {
  const { t } = useTranslation('rentAndPayment');
  const fees = usePaymentFees();
  const { showFrontendPricingQ32025 } = useFrontendPricingQ32025();
  // pricingOfferData stays undefined until the fees are ready, so the breakdown doesn't get
  // half-loaded values. onFeeInfoPress is passed on only under the older pricing.
  const feeProps = showFrontendPricingQ32025
    ? {
        showTotalFees: true,
        pricingOfferData: fees.isFeesReady ? fees : undefined,
      }
    : { onFeeInfoPress };

  // Fee reads matter only when the flag is on; without it, their failure must not hide the
  // schedule.
  const unread = showFrontendPricingQ32025 ? getUnread(...fees.reads) : [];
  if (unread.length > 0) return <NotLoaded reads={unread} />;

  // Copies the payment and the items it retitles instead of changing them, because the originals
  // come from the schedule query and other components may be reading them.
  const getOverriddenPaymentData = (payment: PaymentStatusFull) => ({
    ...payment,
    lineItems: payment.lineItems?.map((item) => {
      // For a BASE item this is 'pifBaseLabel' when paying in full and false otherwise. An item
      // without a type finds no key and is returned as it is.
      const titleKey = paysInFull && payInFullTitleKeys[item.lineItemType ?? ''];
      return titleKey ? { ...item, displayTitle: t(titleKey) } : item;
    }),
  });

  return (
    <Stack space={3} divider={<Divider />}>
      {payments.map((payment, index) => (
        <Box key={index} testID={`${TEST_ID}-${payment.category}`}>
          <PricingPaymentScheduleBreakdown
            {...feeProps}
            paymentData={getOverriddenPaymentData(payment)}
            testID={`${TEST_ID}-${payment.category}-breakdown`}
          />
        </Box>
      ))}
    </Stack>
  );
}

/** The plan selection cancels the account before a reapplication, with this page still below it. */
function useIsCancelingToReapply(): boolean {
  // Does nothing on mount; the returned cleanup clears the flag when the page goes away. If the
  // flag stayed set, a later visit with a canceled account would show the spinner instead of going
  // to settings.
  useEffect(() => () => usePifReapplyStore.getState().setPifCancelling(false), []);
  return usePifReapplyStore((state) => state.isPifCancelling);
}

function RentAndPaymentPage() {
  const { t } = useTranslation('rentAndPayment');
  const push = useLoggedPush();
  const {
    productStatus,
    billerAccountPublicId,
    offerId,
    isLoading: isAccountLoading,
  } = useAccount();
  // Waits for the account to supply an offerId, since there is nothing to ask for without one.
  const offer = useGetOffer(
    { offerId },
    { query: { enabled: Boolean(offerId), retryOnMount: true } },
  );
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    { generalizedSchedule: true, copySupport: 'setting' },
    { retryOnMount: true },
  );
  // Created once here and handed to both the rent rows and the sheets, so that a press in the row
  // opens the sheet rendered further down.
  const autopay = useRentAutopay();
  const pif = useIsPifUser();
  const { isFullOrvaUser } = useFullOrvaZeroDownpayment(true);
  const { handleFeeInfoPress, feeInfoSheets } = useFeeInfoSheets();
  const isCancelingToReapply = useIsCancelingToReapply();

  // All hooks are called above this point, because the status can turn inactive while the page is
  // mounted and React needs the same hooks on each render.
  if (isMembershipInactive(productStatus)) {
    // Both conditions are needed. CANCELED alone means an ended membership and redirects, and
    // another inactive status redirects even with the flag set. Redirecting during a reapplication
    // would pull the customer out of the plan selection above this page.
    const staysForReapplication =
      productStatus === ProductConnectionStatus.CANCELED && isCancelingToReapply;
    return staysForReapplication ? (
      <FullScreenLoadingSpinner testID="payment-status-loading" />
    ) : (
      <Redirect href={Screens.SETTINGS} />
    );
  }

  const { currentPlan, isPifEligible, isLoading: isPlanLoading } = autopay.plan;
  // False while the answer isn't ready. The reads behind it are added to unread below, so a
  // failure shows as a notice and isn't taken for a split plan.
  const isPif = pif.isReady && pif.isPif;
  // A customer who already pays in full keeps the plan row even when isPifEligible is false.
  const hasPlanChoice = isPifEligible || isPif;
  const paysInFull = isPif || currentPlan === PAY_IN_FULL || currentPlan === NO_CREDIT_LINE_PIF;
  // Exactly three non-membership payments get the three-payment title; any other number, including
  // none, gets the split title.
  const splitTitle =
    schedule.nonMembershipPayments.length === 3 ? 'planTabThreePayments' : 'planTabSplitRent';
  // Stays empty as long as neither a plan nor the pay-in-full status is known, rather than
  // claiming a split plan by default.
  const planTitle = currentPlan || isPif ? t(paysInFull ? 'planTabPayInFull' : splitTitle) : '';
  const unread = getUnread(schedule, autopay.plan, ...(pif.isReady ? [] : pif.reads));
  // Hides the whole page behind the spinner. The offer counts on each fetch, but the schedule only
  // through isLoading: when it is merely fetching again, the page stays visible with a small
  // spinner in the schedule's place.
  const isLoading =
    isAccountLoading ||
    schedule.isLoading ||
    autopay.isLoading ||
    offer.isFetching ||
    isPlanLoading;

  // The footer button for changing the second payment needs three things: every read loaded, a
  // customer who isn't isFullOrvaUser, and a plan that isn't paid in full, as there is no second
  // payment otherwise. It is disabled during a schedule fetch. The sheets sit outside the spinner
  // wrapper, next to the page.
  return (
    <>
      <BehindSpinner isLoading={isLoading} testID="payment-status-loading">
        <Page>
          <Page.Content gap={6}>
            <LargeHeading
              title={t('heading')}
              subtitle={
                offer.data &&
                t('subheading', {
                  rent: formatDollarAmount(offer.data.estimatedBillAmountCent, WHOLE),
                })
              }
            />
            <RentRows offer={offer} autopay={autopay} />
            <Stack space={3} paddingBottom={4}>
              <Typography type="section.title" testID="payment-section-header-title">
                {t(hasPlanChoice ? 'sectionTitlePayments' : 'sectionTitlePaymentSchedule')}
              </Typography>
              {hasPlanChoice && (
                <RentSectionListItem
                  testID={TEST_ID}
                  item={{
                    id: RentSectionListItemId.SCHEDULE,
                    title: planTitle,
                    value: t('planRowChange'),
                    hideChevron: true,
                    onPress: push('plan', Screens.PAYMENT_PLAN_SELECTION, {
                      entry_point: 'settings',
                    }),
                  }}
                />
              )}
              {unread.length > 0 ? (
                <NotLoaded reads={unread} />
              ) : schedule.isFetching ? (
                <Box alignX="center" padding={6}>
                  <LoadingSpinner size="sm" color="light" />
                </Box>
              ) : (
                <Schedule
                  payments={schedule.nonMembershipPayments}
                  paysInFull={paysInFull}
                  onFeeInfoPress={(item) => void handleFeeInfoPress(item)}
                />
              )}
            </Stack>
          </Page.Content>
          {unread.length === 0 && !isFullOrvaUser && !paysInFull && (
            <Page.Footer>
              <Button
                color="secondary"
                label={t('payInFullCTA')}
                disabled={schedule.isFetching}
                testID="adjust-payment-amounts"
                onPress={push('change_2nd_payment', Screens.CHANGE_SECOND_PAYMENT)}
              />
            </Page.Footer>
          )}
        </Page>
      </BehindSpinner>
      <AutopaySheets
        autopay={autopay}
        firstPayment={schedule.nonMembershipPayments[0]}
        payments={schedule.payments}
      />
      {feeInfoSheets}
    </>
  );
}

/** A renter's estimated rent, autopay, payment plan and recurring schedule. */
export const RentAndPayment = () => (
  <InHomeOf products={[ProductConnectionCategoryType.SPLIT_RENT]} otherwise={Screens.SETTINGS}>
    <RentAndPaymentPage />
  </InHomeOf>
);
