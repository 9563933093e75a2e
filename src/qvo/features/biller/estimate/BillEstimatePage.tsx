/*
 * Lays out the estimate form that several screens share: a title, one currency field and a sticky
 * submit button. It holds no state of its own. The form, the error flag and the submit handler
 * come from useBillEstimateForm by way of the estimate prop, and the caller supplies the texts and
 * test IDs.
 */
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { SpotBillFullImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LargeCurrencyInput } from '@qvo/design-system/forms/LargeCurrencyInput';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import type { BillEstimateForm } from './useBillEstimateForm';

const { stacks } = getTheme().spacing;

interface Props {
  estimate: BillEstimateForm;
  /** Of `helperText` and `errorText` in `multiBill`. */
  keyPrefix: string;
  /**
   * Already translated, like subtitle and submitLabel; only the helper and error texts are looked
   * up here.
   */
  title: string;
  /** A page with a subtitle has no illustration. */
  subtitle?: string;
  submitLabel: string;
  onFocus?: () => void;
  /** Followed by "-title", "-input" and "-submit". */
  testID: string;
  /**
   * Defaults to testID plus "-screen", so "cc-oa-bill-estimate" gives
   * "cc-oa-bill-estimate-screen".
   */
  pageTestID?: string;
}

/** One large dollar field for a bill's estimate. */
export function BillEstimatePage({
  estimate: { form, showError, isSubmitting, canSubmit, onContinue },
  keyPrefix,
  title,
  subtitle,
  submitLabel,
  onFocus,
  testID,
  pageTestID = `${testID}-screen`,
}: Props) {
  const { t } = useTranslation('multiBill', { keyPrefix });
  // The field finds its form through FormProvider and its name, so "amount" must stay equal to the
  // key in useBillEstimateForm. The button is disabled by canSubmit, not by showError: an amount
  // outside the limits must stay pressable, because the press is what brings up the message.
  return (
    <Page backgroundColor="lighter" stickyFooter testID={pageTestID}>
      <Page.Content gap={stacks.spacing_200}>
        <Stack space={subtitle ? stacks.spacing_50 : stacks.spacing_150} align="center">
          {subtitle ? null : <SpotBillFullImage width={72} height={72} />}
          <Typography type="page.title" align="center" testID={`${testID}-title`}>
            {title}
          </Typography>
          {subtitle ? <Typography align="center">{subtitle}</Typography> : null}
        </Stack>
        <FormProvider {...form}>
          <LargeCurrencyInput
            name="amount"
            autoFocus
            helperText={t('helperText')}
            errorText={t('errorText')}
            hasError={showError}
            onFocus={onFocus}
            testID={`${testID}-input`}
          />
        </FormProvider>
      </Page.Content>
      <Page.Footer backgroundColor="lighter">
        <Button
          label={submitLabel}
          disabled={!canSubmit}
          loading={isSubmitting}
          onPress={onContinue}
          testID={`${testID}-submit`}
        />
      </Page.Footer>
    </Page>
  );
}
