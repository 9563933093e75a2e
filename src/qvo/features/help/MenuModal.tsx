import { AnalyticsV2 } from '@varno/analytics';
import type { ComponentType, ReactNode, Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useAnalyticsScreenViewEventName } from '@qvo/analytics/screenViews/screenViewEventName';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { HelpMenuOpenedAnalyticsEvent, HelpMenuClosedAnalyticsEvent } = AnalyticsV2.HelpMenuEvents;
const { stacks } = getTheme().spacing;

export interface MenuOptionProps {
  /** Closes the menu. A row can pass its name so that the layout knows which one closed it. */
  closeModal: (option?: string) => void;
}

/** One row of the help menu. */
export type MenuOption = ComponentType<MenuOptionProps>;

/** The rows in order. A `false` keeps its slot, so the rows after it stay mounted when it fills. */
export type MenuOptions = readonly (MenuOption | false)[];

interface MenuModalProps extends MenuOptionProps {
  ref?: Ref<ModalHandle>;
  options: MenuOptions;
  /** Between the title and the first row. */
  children?: ReactNode;
  testID?: string;
}

/** The sheet behind the question mark in a header. */
export function MenuModal({
  ref,
  options,
  closeModal,
  children,
  testID = 'help-menu-modal',
}: MenuModalProps) {
  const { t } = useTranslation('helpMenuModal');
  const { logEvent } = useAnalytics();
  const screen = useAnalyticsScreenViewEventName();

  return (
    <BottomSheet
      ref={ref}
      variant="custom"
      testID={testID}
      onOpen={() => void logEvent(HelpMenuOpenedAnalyticsEvent({ screen }))}
      onDismiss={() => void logEvent(HelpMenuClosedAnalyticsEvent({ screen }))}
    >
      <Stack paddingX={stacks.spacing_150} paddingY={stacks.spacing_100}>
        <Typography type="page.title">{t('title')}</Typography>
        {children}
        {options.map((Option, index) => Option && <Option key={index} closeModal={closeModal} />)}
      </Stack>
    </BottomSheet>
  );
}
