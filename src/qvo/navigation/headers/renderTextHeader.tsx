import { useTranslation } from 'react-i18next';

import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';

import { HeaderTitle } from './HeaderTitle';

const { stacks } = getTheme().spacing;

function TextHeader({ textKey }: { textKey: string }) {
  const { t } = useTranslation('headers');
  return (
    <Box marginLeft={stacks.spacing_100}>
      <HeaderTitle>{t(textKey)}</HeaderTitle>
    </Box>
  );
}

/** Creates the renderer for a header title from a key of the "headers" namespace. */
export function renderTextHeader(textKey: string) {
  return function renderText() {
    return <TextHeader textKey={textKey} />;
  };
}
