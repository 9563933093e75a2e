import { useTranslation } from 'react-i18next';

import { HeaderTitle } from './HeaderTitle';

function TextHeader({ textKey }: { textKey: string }) {
  const { t } = useTranslation('headers');
  return <HeaderTitle>{t(textKey)}</HeaderTitle>;
}

/** Creates the renderer for a header title from a key of the "headers" namespace. */
export function renderTextHeader(textKey: string) {
  return function renderText() {
    return <TextHeader textKey={textKey} />;
  };
}
