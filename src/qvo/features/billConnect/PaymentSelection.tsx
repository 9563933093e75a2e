/*
 * Lets the user choose between two payment plans in a form with one field and passes the choice to
 * the caller. The wrapper creates the form, and the content inside reads it, so the selected plan
 * lives in the form rather than in component state. `useSelectedPlan` keeps that field in step
 * with the props, which may change after the first render. When split pay is disabled, the page
 * adds a banner and a link to an explanation, and lists the other plan first.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { SpotControlFinancesImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { RadioGroup } from '@qvo/design-system/forms/RadioGroup';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import {
  NudgeBanner,
  NudgeBannerIcon,
  NudgeBannerIntent,
} from '@qvo/design-system/pickers/NudgeBanner';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { getFeePercentageFromPricingOffer } from '@qvo/features/fees/getFeePercentageFromPricingOffer';
import { Trans } from '@qvo/locales/Trans';

import { PAYMENT_PLAN } from './PAYMENT_PLAN';
import { SplitPayDisabledModal } from './planSelection/SplitPayDisabledModal';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * Optional because the page can open with nothing chosen; the footer button stays disabled until
 * then.
 */
const schema = z.object({ paymentOption: z.enum(PAYMENT_PLAN).optional() });

interface Props {
  testID?: string;
  /** Followed until the user picks a plan, and whenever the picked plan becomes disabled. */
  initialValue?: PAYMENT_PLAN;
  splitPayDisabled?: boolean;
  onContinue: (plan: PAYMENT_PLAN) => void;
  /**
   * Called in addition to opening the explanation, not instead of it.
   */
  onHandleExplanationPress?: () => void;
  isCtaLoading?: boolean;
  /** A fraction: 0.02 for 2%. While it is unknown, the page names no fee. */
  billPayFeePercent?: number;
}

/** The page on which the user picks split pay or pay in full. The caller acts on the choice. */
export function PaymentSelection(props: Props) {
  // The default only gives the form its starting value. A later `initialValue` reaches the field
  // through `useSelectedPlan`, which needs this form around it.
  return (
    <Form schema={schema} defaultValues={{ paymentOption: props.initialValue }}>
      <PaymentSelectionContent {...props} />
    </Form>
  );
}

function PaymentSelectionContent({
  testID,
  initialValue,
  splitPayDisabled = false,
  onContinue,
  onHandleExplanationPress,
  isCtaLoading = false,
  billPayFeePercent,
}: Props) {
  const { t } = useTranslation('multiBill', { keyPrefix: 'paymentSelection' });
  const plan = useSelectedPlan(initialValue, splitPayDisabled);
  const { modalRef, openModal, closeModal } = useModalRef();

  // The caller's callback runs first, so an exception in it would keep the modal from opening.
  const explain = () => {
    onHandleExplanationPress?.();
    openModal();
  };

  // The button is disabled without a plan, and the check in `onPress` also narrows the type, so
  // `onContinue` receives a real plan.
  return (
    <Page backgroundColor="lighter">
      <Page.Content>
        <Stack space={stacks.spacing_150} testID={testID}>
          <Stack space={stacks.spacing_100} align="center">
            <SpotControlFinancesImage />
            <Typography type="hero.md" align="center" testID={`${testID}-main-title`}>
              {t('title')}
            </Typography>
            <Subtitle fee={billPayFeePercent} testID={`${testID}-subtitle`} />
          </Stack>
          {splitPayDisabled ? (
            <NudgeBanner
              intent={NudgeBannerIntent.WARNING}
              icon={NudgeBannerIcon.LIGHTBULB}
              iconColor={colors.tokens['icon.warning']}
              iconPosition="top"
              contentAlignY="top"
              size="md"
              testID={`${testID}-disabled-banner`}
            >
              {t('splitPayDisabled.message')}
            </NudgeBanner>
          ) : null}
          <RadioGroup
            name="paymentOption"
            options={getOptions(t, testID, splitPayDisabled)}
            alignRadioIcon="top"
            testID={`${testID}-radio-group`}
          />
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="lighter" gap={stacks.spacing_75}>
        {splitPayDisabled ? (
          <LinkButton
            label={t('splitPayDisabled.explanationCta')}
            onPress={explain}
            testID={`${testID}-explanation-cta`}
          />
        ) : null}
        <Button
          label={t('cta')}
          loading={isCtaLoading}
          disabled={!plan}
          onPress={() => plan && onContinue(plan)}
          testID={`${testID}-footer-button`}
        />
      </Page.Footer>
      <SplitPayDisabledModal
        ref={modalRef}
        onClose={closeModal}
        testID={`${testID}-split-pay-disabled-modal`}
      />
    </Page>
  );
}

/**
 * Returns the form's current plan and moves it along with `initialValue` for as long as the user
 * has not chosen differently.
 */
function useSelectedPlan(initialValue: PAYMENT_PLAN | undefined, splitPayDisabled: boolean) {
  const { control, setValue } = useFormContextWithSchema(schema);
  const plan = useWatch({ control, name: 'paymentOption' });

  // Holds the `initialValue` seen by the last run, which tells a value set from the props apart
  // from one the user picked. A ref is enough, since changing it needs no new render.
  const followed = useRef(initialValue);
  // An effect event sees the latest plan without making it a dependency, so a pick by the user
  // does not itself trigger this check.
  const follow = useEffectEvent(() => {
    // If the props go from undefined to 'split-pay' before any pick, both sides are undefined and
    // the new value is taken. After a pick of 'pay-in-full' they differ, and the pick stays.
    // Picking the very value that was preset still counts as untouched.
    const isUntouched = plan === followed.current;
    const isUnavailable = splitPayDisabled && plan === PAYMENT_PLAN.SPLIT_PAY;
    // If split pay becomes disabled after the user picked it and `initialValue` is undefined, the
    // choice is cleared and the button is disabled again.
    if (isUntouched || isUnavailable) setValue('paymentOption', initialValue);
    // Has to come after the comparison, which needs the previous value.
    followed.current = initialValue;
  });
  useEffect(() => follow(), [initialValue, splitPayDisabled]);

  return plan;
}

/**
 * A falsy percentage selects the text without a fee, so a missing fee never leaves a gap in the
 * sentence.
 */
function Subtitle({ fee, testID }: { fee?: number; testID: string }) {
  const { t } = useTranslation('multiBill', { keyPrefix: 'paymentSelection' });
  const feePercent = getFeePercentageFromPricingOffer(fee);
  return (
    <Typography align="center" testID={testID}>
      <Trans
        t={t}
        i18nKey={feePercent ? 'subtitle_withFeePercent' : 'subtitle_noFee'}
        values={{ feePercent }}
        components={{ bold: <Typography type="body.bold" /> }}
      />
    </Typography>
  );
}

function getOptions(
  t: (key: string) => string,
  testID: string | undefined,
  splitPayDisabled: boolean,
) {
  // The plan's value serves both as the form value and as part of the test ids, so changing a plan
  // id changes those too.
  const toOption = (value: PAYMENT_PLAN, key: string, disabled = false) => ({
    value,
    disabled,
    children: (
      <Stack space={stacks.spacing_25}>
        <Typography
          type="label"
          color={disabled ? 'tokens.text.subdued' : 'tokens.text.default'}
          testID={`${testID}-${value}-title`}
        >
          {t(`${key}.title`)}
        </Typography>
        <Typography testID={`${testID}-${value}-description`}>{t(`${key}.description`)}</Typography>
      </Stack>
    ),
  });
  const splitPay = toOption(PAYMENT_PLAN.SPLIT_PAY, 'splitPay', splitPayDisabled);
  // Never disabled here, so one plan can still be picked when split pay is off.
  const payInFull = toOption(PAYMENT_PLAN.PAY_IN_FULL, 'payInFull');
  // The plan that can be chosen comes first; a disabled split pay stays visible below it.
  return splitPayDisabled ? [payInFull, splitPay] : [splitPay, payInFull];
}
