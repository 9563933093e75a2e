/*
 * Shows the title and, below it, the plan layout that the experiment assigns. The props pass
 * through unchanged, so the layouts share one contract and selection stays with the parent.
 */
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useMoveInPaymentPlanScreenNov25Experiment } from '@qvo/experimentation';

import { ControlContent } from './ControlContent';
import type { PlanLayoutProps } from './planLayout';
import { Variant1Content } from './Variant1Content';
import { Variant2Content } from './Variant2Content';

const { stacks } = getTheme().spacing;

export function LoansAvailableContent(props: PlanLayoutProps) {
  const { t } = useTranslation('onboardingCustomizeLoanDuration');
  // The conditions below are independent: the control layout needs both flags false, and if both
  // were true, both variants would render. A new treatment must be added to the control condition
  // too.
  const { isTreatment1, isTreatment2 } = useMoveInPaymentPlanScreenNov25Experiment();
  return (
    <Stack space={stacks.spacing_150}>
      <Typography type="page.title" align="center" testID="customize-loan-duration-title">
        {t('title')}
      </Typography>
      {isTreatment1 && <Variant1Content {...props} />}
      {isTreatment2 && <Variant2Content {...props} />}
      {/* Users without an assigned variant get the control layout. */}
      {!isTreatment1 && !isTreatment2 && <ControlContent {...props} />}
    </Stack>
  );
}
