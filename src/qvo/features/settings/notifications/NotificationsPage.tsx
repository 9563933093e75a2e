/*
 * Lets the customer choose messages by channel, in a list of checkboxes driven by a static table.
 * The page loads the stored preferences and hands them to the matrix, or shows a notice with a
 * support link when they are unavailable or a feature flag hides them. A toggle is saved on the
 * server first and then written into the query cache, from which the new value flows back into the
 * checkboxes.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';

import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { ListItem } from '@qvo/design-system/cards/ListItem';
import { StatelessCheckbox } from '@qvo/design-system/forms/StatelessCheckbox';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { Typography } from '@qvo/design-system/theme/Typography';
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { Trans } from '@qvo/locales/Trans';
import {
  getGetSubscriptionsQueryKey,
  useGetSubscriptions,
  useUpdateSubscriptions,
} from '@qvo/providers/api/codegen/account/account';
import { UpdateSubscriptionsRequestChannel } from '@qvo/providers/api/codegen/schemas/updateSubscriptionsRequestChannel';

type Channel = UpdateSubscriptionsRequestChannel;

/**
 * One checkbox. A row without a channel is drawn as selected and gets no press handler.
 */
interface Row {
  /**
   * Used as React key and test ID, and with "-checkbox" appended for the box itself, so it has to
   * be unique across the sections.
   */
  id: string;
  label: 'payment' | 'news';
  /** Payment texts have no stored preference: they are always sent. */
  channel?: Channel;
  /**
   * Disables the checkbox. It does not decide the value shown: the locked email row still reflects
   * its stored preference.
   */
  isLocked?: boolean;
}

/**
 * The property names are translation keys for the section titles. Sections and rows appear in the
 * order written here, as Object.entries keeps the insertion order of such keys.
 */
const sections: Record<string, Row[]> = {
  emailSectionHeader: [
    { id: 'email-transactional', label: 'payment', channel: 'EMAIL_TRANSACTIONAL', isLocked: true },
    { id: 'email-marketing', label: 'news', channel: 'EMAIL_MARKETING' },
  ],
  pushSectionHeader: [
    { id: 'push-transactional', label: 'payment', channel: 'PUSH_TRANSACTIONAL' },
    { id: 'push-marketing', label: 'news', channel: 'PUSH_MARKETING' },
  ],
  textSectionHeader: [
    { id: 'sms-transactional', label: 'payment', isLocked: true },
    { id: 'sms-marketing', label: 'news', channel: 'SMS_MARKETING' },
  ],
};

/**
 * Stands in for the matrix both when the feature flag hides it and when no preferences could be
 * loaded.
 */
function SettingsUnavailable() {
  const { t } = useTranslation('notifications');
  const { openChatbot } = useHelpLinks();
  return (
    <Stack space={2} sizing="fluid" alignY="center" padding={6}>
      <Typography type="section.title" align="center" color="tokens.text.subdued">
        {t('settingsUnavailableTitle')}
      </Typography>
      <Typography align="center" color="tokens.text.subdued">
        <Trans
          t={t}
          i18nKey="settingsUnavailableDescription"
          components={{
            contactSupport: (
              <LinkText inline testID="contact-support-link" onPress={() => void openChatbot()} />
            ),
          }}
        />
      </Typography>
    </Stack>
  );
}

function NotificationMatrix({ preferences }: { preferences: Partial<Record<Channel, boolean>> }) {
  const { t } = useTranslation('notifications');
  const { openErrorModal } = useCommonModal();
  const queryClient = useQueryClient();
  const { mutateAsync: updateSubscription } = useUpdateSubscriptions();

  const toggle = async (channel: Channel) => {
    // A channel absent from the preferences counts as off, so the first press turns it on:
    // undefined becomes true, and true becomes false.
    const enabled = !preferences[channel];
    try {
      // The cache is changed after the server has accepted the update. If the request fails, the
      // checkbox keeps its old state and there is nothing to roll back. The cache update builds a
      // new object so that observers are notified, and leaves an empty cache empty.
      await updateSubscription({ data: { channel, enabled } });
      queryClient.setQueryData(
        getGetSubscriptionsQueryKey(),
        (cached) => cached && { ...cached, [channel]: enabled },
      );
    } catch {
      openErrorModal();
    }
  };

  // The checkbox is stateless and draws what the preferences say. Its accessibility label includes
  // the section title, because "payment" and "news" repeat in each section and could not be told
  // apart by a screen reader.
  return (
    <Page>
      <Page.Content>
        <Stack space={5} divider={<Divider />}>
          {Object.entries(sections).map(([title, rows]) => (
            <Stack key={title} space={2}>
              <Typography type="section.title">{t(title)}</Typography>
              {rows.map(({ id, label, channel, isLocked }) => (
                <ListItem
                  key={id}
                  testID={id}
                  variant="body"
                  label={t(label)}
                  leading={
                    <StatelessCheckbox
                      testID={`${id}-checkbox`}
                      accessibilityLabel={`${t(title)}: ${t(label)}`}
                      selected={channel ? Boolean(preferences[channel]) : true}
                      disabled={isLocked}
                      onPress={channel && (() => void toggle(channel))}
                    />
                  }
                />
              ))}
            </Stack>
          ))}
        </Stack>
      </Page.Content>
    </Page>
  );
}

/** Which messages the customer gets by email, push and text. */
export function NotificationsPage() {
  const isHidden = useExperimentation().isFeatureFlagEnabled(
    AmplitudeFeatureFlag.HideNotificationsBrazeMigration,
  );
  // With the flag on, no request is made. Otherwise every mount refetches, even if cached data is
  // still fresh, so changes made elsewhere are picked up.
  const { data, isFetching } = useGetSubscriptions({
    query: { enabled: !isHidden, refetchOnMount: 'always', retryOnMount: true },
  });
  // Uses isFetching and not isLoading, so the spinner also covers a refetch over cached data and
  // the customer does not toggle against outdated values. When the flag disables the query nothing
  // is fetching, and the notice appears at once.
  return (
    <BehindSpinner isLoading={isFetching}>
      {data && !isHidden ? <NotificationMatrix preferences={data} /> : <SettingsUnavailable />}
    </BehindSpinner>
  );
}
