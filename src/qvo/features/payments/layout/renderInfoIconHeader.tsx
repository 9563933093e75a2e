/*
 * Gives a navigation header an info button, whose label for screen readers is the title of the
 * sheet about installments.
 */
import { useTranslation } from 'react-i18next';

import { InformationCircleIcon } from '@qvo/assets/icons';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { getTheme } from '@qvo/design-system/theme/theme';

const { tokens } = getTheme().colors;

interface IconHeaderProps {
  onPress?: () => void;
}

function IconHeader({ onPress }: IconHeaderProps) {
  const { t } = useTranslation('makeInstallmentPayment');
  return (
    <CircleIconButton
      icon={InformationCircleIcon}
      backgroundColor={tokens['background.dark']}
      accessibilityLabel={t('infoModal.title')}
      onPress={onPress}
      testID="header-info-icon-button"
    />
  );
}

/**
 * It returns an element instead of calling `IconHeader`, so the translation hook runs in a
 * component of its own.
 */
export const renderInfoIconHeader = (props: IconHeaderProps) => <IconHeader {...props} />;
