import { useTranslation } from 'react-i18next';

import { QuestionMarkCircleIcon } from '@qvo/assets/icons';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';

interface HelpHeaderProps {
  /** Usually opens the layout's help menu. */
  onPress: () => void;
}

function HeaderHelp({ onPress }: HelpHeaderProps) {
  const { t } = useTranslation('helpMenuModal');
  return (
    <CircleIconButton
      icon={QuestionMarkCircleIcon}
      onPress={onPress}
      testID="header-help"
      accessibilityLabel="Button"
      accessibilityHint={t('helpCenter')}
    />
  );
}

/** Creates the renderer for a header's help button. */
export function renderHelpHeader(props: HelpHeaderProps) {
  return function renderHelp() {
    return <HeaderHelp {...props} />;
  };
}
