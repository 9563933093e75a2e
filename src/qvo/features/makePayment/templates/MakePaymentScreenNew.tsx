/*
 * Translates the texts of a matched template and passes them, with its options, to the shared
 * payment page.
 */
import { useTranslation } from 'react-i18next';

import type { MakePaymentTemplateContext } from '../data/useMakePaymentContext';
import { MakePaymentPage } from '../page/MakePaymentPage';
import type { ResolvedTemplate } from './resolveTemplate';

interface Props {
  context: MakePaymentTemplateContext;
  template: ResolvedTemplate;
  onBusyChange: (isBusy: boolean) => void;
}

/** The make-payment screen, driven by the matched template. */
export function MakePaymentScreenNew({ context, template, onBusyChange }: Props) {
  const { t } = useTranslation('makePayment');
  // Without a title key of its own, a template uses 'screen.title'; without a description key, no
  // description is translated.
  const { translationKeys: keys, translationOptions, options } = template;

  return (
    <MakePaymentPage
      context={context}
      options={options}
      title={t(keys['screen.title'] ?? 'screen.title', translationOptions)}
      description={keys.description && t(keys.description, translationOptions)}
      onBusyChange={onBusyChange}
    />
  );
}
