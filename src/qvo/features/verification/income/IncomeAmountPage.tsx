/*
 * Asks for the yearly income and reports it through useSelfReportedIncome. An amount at or above
 * the threshold is reported at once; a lower one is kept in state and reported only after the user
 * confirms it in a sheet. Amounts travel in cents throughout this page, except in the analytics
 * event, which gets dollars. The form provider wraps the inner component because that component
 * reads the form context.
 */
import { Analytics } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BackIcon, QuestionMarkCircleIcon } from '@qvo/assets/icons';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { LargeCurrencyInput } from '@qvo/design-system/forms/LargeCurrencyInput';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { router } from '@qvo/navigation/router';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

import { IncomeBelowThresholdModal } from './IncomeBelowThresholdModal';
import { useSelfReportedIncome, type SelfReportedIncomeOptions } from './useSelfReportedIncome';
import { WhatCountsAsIncomeModal } from './WhatCountsAsIncomeModal';

/**
 * The members added here shape the page; the inherited ones go to the hook unchanged.
 */
interface Props extends SelfReportedIncomeOptions {
  showBackButton?: boolean;
  showHelpButton?: boolean;
  translationNamespace?: 'incomeVerificationIncomeAmount' | 'ivSuspension';
}

const { INCOME_AMOUNT_CTA_CLICKED, INCOME_AMOUNT_WHAT_COUNTS_MODAL } = Analytics.Events;
const { stacks } = getTheme().spacing;

/**
 * An untouched field has no number and fails here, so the input shows its error and submit is not
 * called. Zero is a number and passes.
 */
const schema = z.object({ incomeAmountInCents: z.number() });
/** In cents. A lower amount may be a monthly income, so it needs confirmation. */
const THRESHOLD = 1_000_000;
/**
 * Counts the digits before the decimal point, so whole dollars go up to 99,999,999.
 */
const MAX_DIGITS = 8;

/**
 * The form hooks of IncomeAmountForm find their context only below Form, which is why the page is
 * split in two.
 */
export const IncomeAmountPage = (props: Props) => (
  <Form schema={schema}>
    <IncomeAmountForm {...props} />
  </Form>
);

function IncomeAmountForm({
  showBackButton = false,
  showHelpButton = false,
  translationNamespace = 'incomeVerificationIncomeAmount',
  ...options
}: Props) {
  const { t } = useTranslation(translationNamespace);
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow } = useUserOnboardingFlow();
  const isSplitRent = useProduct().categoryType === ProductConnectionCategoryType.SPLIT_RENT;
  const { handleSubmit } = useFormContextWithSchema(schema);
  // The rest object carries the routes, the optional verification id and the sending callback,
  // none of which the page uses itself.
  const { isBusy, report } = useSelfReportedIncome(options);
  // The amount in cents that waits for confirmation. It is state because the sheet shows it and
  // reports it after submit has returned. The initial 0 only fills the prop until the first low
  // amount is submitted.
  const [lowIncome, setLowIncome] = useState(0);
  const { modalRef: lowRef, openModal: openLow, closeModal: closeLow } = useModalRef();
  const { modalRef: sourcesRef, openModal: openSources, closeModal: closeSources } = useModalRef();

  // Runs only with values that passed the schema, so the amount is a number here.
  const submit = ({ incomeAmountInCents }: z.output<typeof schema>) => {
    Keyboard.dismiss();
    const incomeAmount = incomeAmountInCents / 100;
    void logEvent(INCOME_AMOUNT_CTA_CLICKED, { incomeAmount, userOnboardingFlow });
    // 10,000 dollars are 1,000,000 cents and are reported at once; 9,999 dollars are 999,900 cents
    // and fall through to the confirmation.
    if (incomeAmountInCents >= THRESHOLD) {
      report(incomeAmountInCents);
      return;
    }
    // Set before the sheet opens, so that its title and its confirm action use this amount and not
    // the one of an earlier attempt.
    setLowIncome(incomeAmountInCents);
    openLow();
  };
  const explainSources = () => {
    void logEvent(INCOME_AMOUNT_WHAT_COUNTS_MODAL, { userOnboardingFlow });
    openSources();
  };

  // Both sheets are mounted along with the page and stay closed until their refs open them. The
  // input takes the focus by itself only for split rent, and only when no back button is shown.
  // Cancelling the low income sheet leaves the typed amount in the form, where it can be
  // corrected.
  return (
    <Page>
      <Page.Content gap={stacks.spacing_150}>
        {showBackButton || showHelpButton ? (
          <HeaderRow hasBackButton={showBackButton} hasHelpButton={showHelpButton} />
        ) : null}
        <LargeHeading title={t('incomeAmountTitle')} subtitle={t('incomeAmountSubtitle')} />
        <LargeCurrencyInput
          name="incomeAmountInCents"
          maxIntegerLength={MAX_DIGITS}
          helperText={t('incomeAmountInputLabel')}
          errorText={t('incomeAmountEmptyError')}
          autoFocus={!showBackButton && isSplitRent}
          testID="income-amount-input"
        />
        <LinkButton
          label={t('incomeAmountWhatCountsModalLabel')}
          onPress={explainSources}
          testID="income-amount-what-counts"
        />
      </Page.Content>
      <Page.Footer>
        <SubmitButton
          label={t('incomeAmountCTA')}
          loading={isBusy}
          onPress={handleSubmit(submit)}
          testID="income-amount-submit"
        />
      </Page.Footer>
      <WhatCountsAsIncomeModal ref={sourcesRef} closeModal={closeSources} />
      <IncomeBelowThresholdModal
        ref={lowRef}
        incomeAmount={lowIncome}
        onConfirmCallback={() => report(lowIncome)}
        closeModal={closeLow}
      />
    </Page>
  );
}

/**
 * The page renders the row only if at least one of the two is true.
 */
interface HeaderRowProps {
  hasBackButton: boolean;
  hasHelpButton: boolean;
}

/** For stacks that show no header. */
function HeaderRow({ hasBackButton, hasHelpButton }: HeaderRowProps) {
  // The page's translation namespace is not used here: the back label comes from the default
  // namespace, and the help label names its own.
  const { t } = useTranslation();
  const { openHelpLink } = useHelpLinks();
  // The empty Column is rendered whichever buttons are shown, so the help button keeps its place
  // at the end of the row when there is no back button.
  return (
    <Columns alignY="center">
      {hasBackButton ? (
        <CircleIconButton
          icon={BackIcon}
          onPress={router.back}
          accessibilityLabel={t('goBackButtonLabel')}
          testID="income-amount-back"
        />
      ) : null}
      <Column />
      {hasHelpButton ? (
        <CircleIconButton
          icon={QuestionMarkCircleIcon}
          onPress={() => void openHelpLink(OrvaLink.HELP_HOME)}
          accessibilityLabel={t('helpCenter', { ns: 'helpMenuModal' })}
          testID="income-amount-help"
        />
      ) : null}
    </Columns>
  );
}
