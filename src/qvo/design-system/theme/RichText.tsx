/*
 * Splits its props in two: those of the translation go to `Trans`, the rest style the surrounding
 * text. The caller's `components` are spread last, so they can replace `bold` and `b`.
 */
import type { ComponentProps } from 'react';

import { Typography } from '@qvo/design-system/theme/Typography';
import type { TypographyProps } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

type TextProps = Pick<ComponentProps<typeof Trans>, 'ns' | 'i18nKey' | 'values' | 'components'>;

/**
 * A translated text whose `<bold>` parts are bold. A `context` among the values picks a variant.
 */
export const RichText = ({
  ns,
  i18nKey,
  values,
  components,
  ...props
}: TextProps & Omit<TypographyProps, 'children'>) => {
  // Without `type` the bold words would fall back to `body`, and without `color` they would lose
  // the color given to the text around them.
  const bold = <Typography type={props.type} color={props.color} weight="bold" />;
  return (
    <Typography {...props}>
      <Trans
        ns={ns}
        i18nKey={i18nKey}
        values={values}
        context={typeof values?.context === 'string' ? values.context : undefined}
        components={{ bold, b: bold, ...components }}
      />
    </Typography>
  );
};
