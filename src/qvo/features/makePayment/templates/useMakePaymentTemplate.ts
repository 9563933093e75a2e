import { useTranslation } from 'react-i18next';

import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';

import { useMakePaymentContext } from '../data/useMakePaymentContext';
import { resolveTemplate } from './resolveTemplate';

/** The visit and its template; no template while no row matches. */
export function useMakePaymentTemplate() {
  const { t } = useTranslation('makePayment');
  const context = useMakePaymentContext();
  const screens = useOnboardingScreens();
  return { context, template: resolveTemplate(context, screens, t) };
}
