/*
 * Shows the ways to reach support in a bottom sheet: calling, chatting and browsing articles. The
 * owner holds the ref that opens the sheet and passes `closeModal` for its button. The rows reuse
 * `HelpAction`, the same component as the help center's list, but run a function instead of
 * following a path.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { DocumentIcon, OutlineChatBubbleLeftIcon, OutlinePhoneIcon } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';

import { actionIcon } from '../actions/actionIcon';
import { HelpAction } from './HelpAction';
import { useSupportChannels } from './useSupportChannels';

const { HelpGetHelpSheetClosedAnalyticsEvent } = AnalyticsV2.HelpCenterEvents;
const { stacks } = getTheme().spacing;

interface Props {
  /**
   * Handed straight on to `BottomSheet`, so the owner controls the sheet while this component
   * keeps no open or closed state.
   */
  ref: Ref<ModalHandle>;
  /**
   * Required, because the call row is always present. The owner must not render this sheet without
   * a number.
   */
  phoneNumber: string;
  closeModal: () => void;
}

export function GetHelpBottomSheet({ ref, phoneNumber, closeModal }: Props) {
  const { t } = useTranslation('help', { keyPrefix: 'footer' });
  const { logEvent } = useAnalytics();
  const { call, chat, browseArticles } = useSupportChannels();
  // `call` is wrapped because it needs the number; the other two take nothing and are passed as
  // they are. The id serves as the React key and also ends the test id, as in
  // `get-help-action-call-us`, so renaming one breaks tests that look it up.
  const rows = [
    { id: 'call-us', title: t('callUs'), Icon: OutlinePhoneIcon, onPress: () => call(phoneNumber) },
    { id: 'chat-with-us', title: t('chatWithUs'), Icon: OutlineChatBubbleLeftIcon, onPress: chat },
    {
      id: 'browse-articles',
      title: t('browseArticles'),
      Icon: DocumentIcon,
      onPress: browseArticles,
    },
  ];

  // The closing event is logged in `onDismiss`, not with the button's `closeModal`, which ties it
  // to the sheet going away rather than to one way of closing it.
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      testID="get-help-bottom-sheet"
      title={t('getHelp')}
      body={
        <Stack space={stacks.spacing_75}>
          {rows.map(({ id, title, Icon, onPress }) => (
            <HelpAction
              key={id}
              action={{ id, title, icon: actionIcon(Icon) }}
              onPress={onPress}
              testID={`get-help-action-${id}`}
            />
          ))}
        </Stack>
      }
      primaryButtonText={t('close')}
      onPrimaryPress={closeModal}
      onDismiss={() => void logEvent(HelpGetHelpSheetClosedAnalyticsEvent())}
    />
  );
}
