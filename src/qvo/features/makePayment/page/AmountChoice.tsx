/*
 * Draws the choice between paying the total and paying a custom amount, with a warning and an
 * input that appear when needed. It holds no state of its own: the selected radio, the warning and
 * the form come from the object that useAmountForm returned to the parent, and a press only calls
 * select on it. The radios follow isCustom and not the press itself, so a custom choice that is
 * refused leaves the total selected.
 */
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { OutlineExclamationTriangleIcon } from '@qvo/assets/icons';
import { Surface } from '@qvo/design-system/cards/Surface';
import { FormLabel } from '@qvo/design-system/forms/FormLabel';
import { MoneyInputField } from '@qvo/design-system/forms/MoneyInputField';
import { RadioButton } from '@qvo/design-system/forms/RadioButton';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { useAmountForm } from './useAmountForm';

const { stacks } = getTheme().spacing;
const { tokens } = getTheme().colors;
const ICON_SIZE = 20;

interface Props {
  /**
   * Passed in and not created here, because the page reads the amount and submits through this
   * same object. A second useAmountForm call would hold a separate form, and the typed amount
   * would not reach the button.
   */
  amountForm: ReturnType<typeof useAmountForm>;
  isRedesignEnabled: boolean;
}

export function AmountChoice({ amountForm, isRedesignEnabled }: Props) {
  const { t } = useTranslation('makePayment');
  // The warning and the input hang on separate flags: isIneligibleShown explains a refused custom
  // choice, while isCustom mounts the input.
  const { form, isCustom, isIneligibleShown, select } = amountForm;

  return (
    <Stack space={stacks.spacing_75}>
      <FormLabel label={t('amountToPay')} />
      <Stack
        space={stacks.spacing_100}
        testID="amount-to-pay-radio-group"
        accessibilityRole="radiogroup"
      >
        <RadioButton
          selected={!isCustom}
          onPress={() => select('total')}
          testID="amount-to-pay-radio-total"
        >
          {t(isRedesignEnabled ? 'totalAmount.redesign' : 'totalAmount')}
        </RadioButton>
        <RadioButton
          selected={isCustom}
          onPress={() => select('custom')}
          testID="amount-to-pay-radio-custom"
        >
          {t('customAmount')}
        </RadioButton>
      </Stack>
      {isIneligibleShown && (
        <Surface
          variant="warning"
          radius="lg"
          direction="row"
          alignY="center"
          gap={stacks.spacing_75}
          padding={stacks.spacing_100}
        >
          <OutlineExclamationTriangleIcon
            width={ICON_SIZE}
            height={ICON_SIZE}
            color={tokens['icon.warning']}
          />
          <Box sizing="fluid">
            <Typography type="body.md">{t('partialPaymentIneligible.message')}</Typography>
          </Box>
        </Surface>
      )}
      {isCustom && (
        <FormProvider {...form}>
          <MoneyInputField
            name="customAmount"
            placeholder={t('form.customAmountPlaceholder')}
            testID="custom-amount-input"
          />
        </FormProvider>
      )}
    </Stack>
  );
}
