/*
 * Renders a heading of two centered lines from translated texts, the second in italics and the
 * inline link color, without a wrapping element.
 */
import { useTranslation } from 'react-i18next';

import { Typography } from '@qvo/design-system/theme/Typography';

export function ValuePropHeading() {
  const { t } = useTranslation('authPhoneVerifyRedesignExperiment');
  return (
    <>
      <Typography type="hero.lg" align="center">
        {t('headingLine1')}
      </Typography>
      <Typography type="hero.lg.italic" align="center" color="tokens.text.link.inline">
        {t('headingLine2')}
      </Typography>
    </>
  );
}
