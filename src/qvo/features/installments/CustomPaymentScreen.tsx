/*
 * Collects a custom amount and passes it to the confirmation screen as currency text.
 * `CustomPaymentScreen` builds the validation schema from the balance in the route and provides
 * the form, while `AmountForm` draws the field and button. They are separate components because
 * the form context can only be read below the `Form` that provides it.
 */
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { LargeCurrencyInput } from '@qvo/design-system/forms/LargeCurrencyInput';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { readNumberParam } from '@qvo/navigation/numberParams';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { formatToCurrencyWithCents } from '@qvo/utils/money';

import { readDollarsParam } from './custom/customAmount';
import {
  MOVE_IN_CUSTOM_AMOUNT_DOLLAR_MIN,
  useCustomPaymentScreenSchema,
} from './custom/useCustomPaymentScreenSchema';

const { stacks } = getTheme().spacing;

/**
 * Derived from the hook, so the form values stay typed when the schema changes.
 */
type Schema = ReturnType<typeof useCustomPaymentScreenSchema>;

function AmountForm({ schema, onSubmit }: { schema: Schema; onSubmit: (cents: number) => void }) {
  const { t } = useTranslation('makeInstallmentPayment');
  const { control, formState, handleSubmit } = useFormContextWithSchema(schema);
  // Subscribing to the field renders this component again on each change, which keeps the submit
  // button in step with the input.
  const customAmount = useWatch({ control, name: 'customAmount' });
  // The button checks the value against the schema directly instead of relying on the form's error
  // state. An empty or invalid starting value therefore disables it even before the form has
  // validated anything, when there is no error text yet.
  return (
    <Page backgroundColor="dark" stickyFooter>
      <Page.Content>
        <Stack space={stacks.spacing_200}>
          <Typography type="page.title">{t('customPayment.title')}</Typography>
          <LargeCurrencyInput
            name="customAmount"
            allowCents
            autoFocus
            roundUpOnBlur={false}
            errorText={formState.errors.customAmount?.message}
            testID="move-in-payment-custom-amount"
          />
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="dark">
        <Button
          label={t('customPayment.submitCta')}
          disabled={!schema.safeParse({ customAmount }).success}
          onPress={() => void handleSubmit((values) => onSubmit(values.customAmount))()}
          testID="custom-amount-submit"
        />
      </Page.Footer>
    </Page>
  );
}

/** Asks how much of the move-in loan to pay. */
export function CustomPaymentScreen() {
  const { currentAmount, totalAmountRemaining, billTransactionId, fullPaymentAmount } =
    useTextParams();
  // A missing balance sets the maximum to 0 rather than leaving the amount unbounded.
  const schema = useCustomPaymentScreenSchema({
    maximumAmount: readNumberParam(totalAmountRemaining) ?? 0,
    minimumAmount: MOVE_IN_CUSTOM_AMOUNT_DOLLAR_MIN,
  });

  // The confirmation screen parses this text back with `readDollarsParam`, so the two formats must
  // continue to agree.
  const confirm = (cents: number) =>
    router.push({
      pathname: Screens.CONFIRM_CUSTOM_PAYMENT,
      params: {
        paymentAmount: formatToCurrencyWithCents(cents),
        totalAmountRemaining,
        billTransactionId,
        fullPaymentAmount,
      },
    });

  // `currentAmount` is present when the user returns through the edit button; the payment screen
  // does not send it.
  return (
    <Form
      schema={schema}
      mode="onChange"
      defaultValues={{ customAmount: readDollarsParam(currentAmount) }}
    >
      <AmountForm schema={schema} onSubmit={confirm} />
    </Form>
  );
}
