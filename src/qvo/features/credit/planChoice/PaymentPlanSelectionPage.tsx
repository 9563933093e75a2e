/*
 * Presents two selectable cards, splitting the rent or paying in full, and reports the chosen one
 * to the parent. A tap on a card stores the plan and logs it; Continue logs the stored plan again
 * and then passes it to onContinue. The component does no navigation and loads no offer, so the
 * parent supplies the formatted rent and decides where each plan leads.
 */
import { Analytics } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BillSplitIcon, PaymentSingleIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { CircleIcon } from '@qvo/design-system/buttons/CircleIcon';
import { Pill } from '@qvo/design-system/cards/Pill';
import { SelectorCard } from '@qvo/design-system/cards/SelectorCard';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import {
  NudgeBanner,
  NudgeBannerGraphic,
  NudgeBannerIntent,
} from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { useLoggedScreenView } from '@qvo/analytics/screenViews/useLoggedScreenView';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

export type PaymentPlan = 'split' | 'pif';

/**
 * Names used in analytics, which differ from the values in code: choosing 'pif' logs
 * 'pay_in_full', but onContinue receives 'pif'. The satisfies clause makes a plan added to the
 * type without a name here a compile error.
 */
const planNames = { split: 'split_pay', pif: 'pay_in_full' } satisfies Record<PaymentPlan, string>;

interface Props {
  /**
   * Optional: without it, Continue still logs its event but leads nowhere.
   */
  onContinue?: (plan: PaymentPlan) => void;
  /** Already formatted. */
  rentAmount: string;
}

export function PaymentPlanSelectionPage({ onContinue, rentAmount }: Props) {
  const { t } = useTranslation('onboardingPaymentPlanSelection');
  const { logEvent } = useAnalytics();
  // Starts undefined, so neither card is preselected and Continue stays disabled until the first
  // tap.
  const [plan, setPlan] = useState<PaymentPlan>();
  useLoggedScreenView(Analytics.Screens.ONBOARDING_PIF_PLAN_SELECTION);

  // Runs on every tap, so changing from one card to the other logs a selection each time, and so
  // does tapping the selected card again.
  const select = (selected: PaymentPlan) => {
    setPlan(selected);
    void logEvent('onboarding_pif_plan_selected', { selected_plan: planNames[selected] });
  };
  const goOn = () => {
    // The button is already disabled without a plan. This check also narrows the type, so that
    // planNames and onContinue get a defined plan.
    if (!plan) return;
    void logEvent('onboarding_pif_continue_clicked', { selected_plan: planNames[plan] });
    onContinue?.(plan);
  };

  return (
    <Page>
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          <LargeHeading title={t('heading')} testID="payment-plan-selection-heading" />
          <NudgeBanner
            intent={NudgeBannerIntent.BRAND}
            graphic={NudgeBannerGraphic.NONE}
            testID="payment-plan-selection-banner"
          >
            <Typography type="body.md">
              <Trans
                t={t}
                i18nKey="banner"
                components={{ bold: <Typography type="body.md.bold" /> }}
              />
            </Typography>
          </NudgeBanner>
          <SelectorCard
            selected={plan === 'split'}
            onPress={() => select('split')}
            leading={<CircleIcon icon={BillSplitIcon} backgroundColor={tokens['surface.brand']} />}
            label={t('splitRent.label')}
            badge={<Pill label={t('splitRent.badge')} testID="split-rent-badge" />}
            subtext={t('splitRent.caption')}
            caption={t('splitRent.hint')}
            testID="payment-plan-split-rent"
          />
          <SelectorCard
            selected={plan === 'pif'}
            onPress={() => select('pif')}
            leading={
              <CircleIcon icon={PaymentSingleIcon} backgroundColor={tokens['surface.brand']} />
            }
            label={t('payInFull.label')}
            subtext={t('payInFull.caption', { rentAmount })}
            caption={t('payInFull.hint')}
            testID="payment-plan-pay-in-full"
          />
        </Stack>
      </Page.Content>
      <Page.Footer>
        <Button
          label={t('continue')}
          disabled={!plan}
          onPress={goOn}
          testID="payment-plan-continue-button"
        />
      </Page.Footer>
    </Page>
  );
}
