/*
 * Offers two ways out to someone who can't give a unit number: contacting support or starting the
 * address search again. It holds no state; the parent opens it through the ref and decides what
 * each option does.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { ArrowPathIcon, QuestionMarkCircleIcon } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

/**
 * Prefix for the sheet, its title and its body; the two options have test IDs of their own that
 * don't derive from it.
 */
const TEST_ID = 'confirm-address-map-help-sheet';

interface Props {
  ref?: Ref<ModalHandle>;
  /**
   * Both callbacks are handed to the menu items as they are, and nothing here closes the sheet
   * first, so the parent can't count on this component for that.
   */
  onContactSupport: () => void;
  onRestartAddressSearch: () => void;
}

export const NoUnitHelpSheet = ({ ref, onContactSupport, onRestartAddressSearch }: Props) => {
  const { t } = useTranslation('confirmAddressMap');
  return (
    <BottomSheet ref={ref} variant="custom" testID={TEST_ID}>
      <Stack space={stacks.spacing_100} padding={stacks.spacing_150}>
        <Typography type="page.title" align="center" testID={`${TEST_ID}-title`}>
          {t('noUnitHelpTitle')}
        </Typography>
        <Typography align="center" testID={`${TEST_ID}-body`}>
          {t('noUnitHelpBody')}
        </Typography>
        <Stack>
          <ModalMenuOptionItem
            label={t('contactSupportCTA')}
            icon={QuestionMarkCircleIcon}
            onPress={onContactSupport}
            testID="confirm-address-map-help-contact-support"
          />
          <ModalMenuOptionItem
            label={t('startOverCTA')}
            icon={ArrowPathIcon}
            onPress={onRestartAddressSearch}
            testID="confirm-address-map-help-start-over"
          />
        </Stack>
      </Stack>
    </BottomSheet>
  );
};
