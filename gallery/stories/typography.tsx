/*
 * Prints a sample in each type of the scale, then tries single props such as weight, link and
 * strike-through. The samples are read from the scale itself, so a type added there shows up here.
 */
import { Typography } from '@qvo/design-system/theme/Typography';
import { typeScale } from '@qvo/design-system/theme/typeScale';
import type { TypeName } from '@qvo/design-system/theme/typeScale';

import { Stories, Story } from '../Story';

/**
 * `Object.keys` returns plain strings, hence the cast to `TypeName`.
 */
export default function TypographyStories() {
  return (
    <Stories>
      <Story name="Types">
        {(Object.keys(typeScale) as TypeName[]).map((type) => (
          <Typography key={type} type={type}>
            {type} $1,234
          </Typography>
        ))}
      </Story>
      <Story name="Props">
        <Typography weight="bold">Bold weight</Typography>
        <Typography link>Link</Typography>
        <Typography lineThrough color="tokens.text.subdued">
          Struck through
        </Typography>
        <Typography type="hero.lg.number" withoutLineHeight align="center">
          $1,234
        </Typography>
      </Story>
    </Stories>
  );
}
