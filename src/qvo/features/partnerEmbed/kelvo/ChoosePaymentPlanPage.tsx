/*
 * Shows the payment plan offered for the rent and leads on to the schedule confirmation. The page
 * waits for the schedule and the bank name, turns the amounts into one display option and
 * preselects it in a form. The inner form reads the selection back, shows its total, and on submit
 * logs the click and opens the next screen. Amounts stay in cents until they are formatted for
 * display.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { Stack } from '@qvo/design-system/layout/Stack';
import { router } from '@qvo/navigation/router';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useFinancialPartners } from '@qvo/providers/api/hooks/useFinancialPartners';
import { formatDollarAmount } from '@qvo/utils/money';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { GenericErrorPage } from '../GenericErrorPage';
import { Button } from '../kit/Button';
import { LoadingView } from '../kit/LoadingView';
import { PageContainer } from '../kit/PageContainer';
import { RadioGroup } from '../kit/RadioGroup';
import { DataTable } from '../kit/tables';
import { Typography } from '../kit/Typography';
import { useSharedPartnerEmbedAnalyticsContext } from './analyticsContext';
import { KelvoScreen } from './KelvoScreen';
import { usePartnerSchedule } from './usePartnerSchedule';

const {
  QuickEmbedPlanSelectionViewedAnalyticsEvent,
  QuickEmbedPlanSelectionClickedAnalyticsEvent,
} = AnalyticsV2.PartnerEmbedEvents;

const ChoosePaymentPlanFormSchema = z.object({ paymentPlanSelected: z.string() });

/**
 * Holds texts that are already formatted and translated, so the form needs no amounts to show a
 * plan.
 */
interface PlanOption {
  value: string;
  totalPayment: string;
  primary: string;
  secondary: string;
}

interface FormProps {
  options: PlanOption[];
  creditLineAmountInCents: number | null;
  bankName: string;
}

/**
 * Flattens the partner schedule into the figures this page shows. The data key is absent both
 * during a fetch and when there is no schedule, so isFetching is what tells the two apart.
 */
function usePartnerPaymentPlanInformation() {
  const { schedule, isFetching } = usePartnerSchedule();
  if (isFetching || !schedule) return { isFetching };
  const membershipFee = schedule.membershipFee.amountInCents;
  // The total is the rent plus the membership fee: 150000 and 1499 cents give 151499, shown as a
  // dollar amount. The bill payment fee is passed on as a percentage and is not part of this sum.
  const data = {
    downPayment: schedule.downPayment.amountInCents,
    repayment: schedule.repayment.amountInCents,
    membershipFee,
    total: schedule.rentTotalInCents + membershipFee,
    billPaymentFeePercent: schedule.billPaymentFeePercent,
    creditLineAmountInCents: schedule.creditLineAmountInCents,
  };
  return { isFetching, data };
}

/**
 * Must be rendered inside a Form with the same schema, since it takes the selected value from that
 * form's context.
 */
function ChoosePaymentPlanForm({ options, creditLineAmountInCents, bankName }: FormProps) {
  const { t } = useTranslation('partnerChoosePaymentPlan');
  const { logEvent } = useAnalytics();
  const context = useSharedPartnerEmbedAnalyticsContext();
  const isFocused = useIsFocused();
  const { handleSubmit, watch } = useFormContextWithSchema(ChoosePaymentPlanFormSchema);
  const { isBusy, run } = useBusyUntilAway();

  const selectedValue = watch('paymentPlanSelected');
  const selected = options.find(({ value }) => value === selectedValue);
  // Everything below relies on a selected plan, so a value matching no option throws instead of
  // showing a page without a total. The message separates an empty list from an unknown value.
  if (!selected) {
    const fault = options.length ? 'an invalid selected option' : 'an empty list of options';
    throw new Error(`unable to render the Choose Payment Plan Page with ${fault}`);
  }

  // Logging is not awaited, so a slow analytics call does not hold up the press or the navigation.
  const logClick = (object_name: string, plan_id: string) =>
    void logEvent(
      QuickEmbedPlanSelectionClickedAnalyticsEvent({ ...context, object_name, plan_id }),
    );
  // handleSubmit checks the values against the schema first, so an invalid form neither logs nor
  // navigates. The work goes through run, whose isBusy flag drives the button's loading state.
  const submit = handleSubmit(() =>
    run(async () => {
      logClick('continue', selected.value);
      router.push(KelvoScreen.CONFIRM_SCHEDULE);
      return true;
    }),
  );
  const creditLineAmount = formatDollarAmount(creditLineAmountInCents, { showCents: false });
  // The disclosure needs both a positive credit line and a bank name. A line of 50000 cents with a
  // bank name shows it; null, zero or an empty name shows the plain subtitle.
  const namesCreditLine = (creditLineAmountInCents ?? 0) > 0 && bankName;

  // A refetch rebuilds this form while the confirmation covers it, which is not a view.
  if (!isFocused) return null;
  // Returning null above unmounts this container, so regaining focus mounts it anew with its
  // viewed event.
  return (
    <PageContainer fireOnMount={QuickEmbedPlanSelectionViewedAnalyticsEvent(context)}>
      <PageContainer.Content space={6}>
        <Stack space={2}>
          <Typography type="page.title">{t('title')}</Typography>
          <Typography type="body.sm">
            {namesCreditLine
              ? t('creditLineDisclosure', { creditLineAmount, bankName })
              : t('subtitle')}
          </Typography>
        </Stack>
        <RadioGroup name="paymentPlanSelected" testID="payment-plan-options">
          {options.map(({ value, primary, secondary }) => (
            <RadioGroup.Choice
              key={value}
              value={value}
              label={{ primary, secondary }}
              onPress={() => logClick('plan', value)}
            />
          ))}
        </RadioGroup>
      </PageContainer.Content>
      <PageContainer.Footer space={4}>
        <DataTable testID="total-payments-info">
          <DataTable.Row
            left={t('totalPayments')}
            right={<Typography type="body.bold">{selected.totalPayment}</Typography>}
          />
        </DataTable>
        <Button testID="choose-plan-button" isLoading={isBusy} onPress={() => void submit()}>
          {t('continueCTAButton')}
        </Button>
      </PageContainer.Footer>
    </PageContainer>
  );
}

/** The plan that the offer gives. There is only one so far. */
export function ChoosePaymentPlanPage() {
  const { t } = useTranslation('partnerChoosePaymentPlan');
  const { isFetching, data } = usePartnerPaymentPlanInformation();
  const { displayBankName, isLoading } = useFinancialPartners();

  // Loading has to be tested before the missing data, because data is also absent during a fetch
  // and the error page would flash up. A refetch therefore replaces the form too, and its state
  // starts again from the default.
  if (isFetching || isLoading) return <LoadingView />;
  if (!data) return <GenericErrorPage />;

  // The value is an internal ID that also goes out as plan_id in the click events. The repayment
  // is shown without cents, while the total, down payment and fee use the formatter's default.
  const option: PlanOption = {
    value: 'default',
    totalPayment: formatDollarAmount(data.total),
    primary: t('optionPrimaryText', {
      downPayment: formatDollarAmount(data.downPayment),
      repayment: formatDollarAmount(data.repayment, { showCents: false }),
    }),
    secondary: t('optionSecondaryText', {
      billPaymentFeePercent: data.billPaymentFeePercent,
      membershipFee: formatDollarAmount(data.membershipFee),
    }),
  };
  // The default value matches the only option, so the form finds a selected plan on its first
  // render and does not throw.
  return (
    <Form
      schema={ChoosePaymentPlanFormSchema}
      defaultValues={{ paymentPlanSelected: option.value }}
    >
      <ChoosePaymentPlanForm
        options={[option]}
        creditLineAmountInCents={data.creditLineAmountInCents}
        bankName={displayBankName}
      />
    </Form>
  );
}
