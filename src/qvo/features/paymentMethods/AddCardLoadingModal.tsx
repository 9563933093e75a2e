/*
 * Shows a sheet that cannot be dismissed, with a title that moves through three texts while the
 * enclosing form is submitting. It reads the submitting state from the form context, so it has to
 * be rendered inside a form.
 */
import { useEffect, useState, type Ref } from 'react';
import { useFormState } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';

const steps = ['loadingModalStepOne', 'loadingModalStepTwo', 'loadingModalStepThree'];
const LAST_STEP = steps.length - 1;
const STEP_MS = 2500;

/** Covers the enclosing form while a card is added. */
export function AddCardLoadingModal({ ref, testID }: { ref?: Ref<ModalHandle>; testID?: string }) {
  const { t } = useTranslation('addCard');
  const { isSubmitting } = useFormState();
  const [step, setStep] = useState(0);

  // Turns false at the last text, which clears the timer and leaves that text standing.
  const isAdvancing = isSubmitting && step < LAST_STEP;
  useEffect(() => {
    if (!isAdvancing) return;
    // From the first text, the second comes after 2.5 seconds and the third after 5.
    const timer = setInterval(() => setStep((index) => Math.min(index + 1, LAST_STEP)), STEP_MS);
    return () => clearInterval(timer);
  }, [isAdvancing]);

  return (
    <BottomSheet ref={ref} variant="custom" dismissable={false} testID={testID}>
      <Stack space={4} align="center" padding={6}>
        <LoadingSpinner size="sm" color="light" testID={testID && `${testID}-loading`} />
        <Typography type="page.title" align="center">
          {t(steps[step]!)}
        </Typography>
        <Typography align="center">{t('loadingModalBody')}</Typography>
      </Stack>
    </BottomSheet>
  );
}
