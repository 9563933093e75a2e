/*
 * Shows a message above one badge for each app store, and opens the store's link when its badge is
 * pressed.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { AndroidGooglePlayImage, AppleAppStoreImage } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

import { palette } from './palette';
import { Typography } from './Typography';

/**
 * The `id` is both the React key and part of the test ID: a panel named `x` has a button
 * `x-google-play-button`.
 */
const STORES = [
  {
    name: 'Google Play',
    id: 'google-play',
    Badge: AndroidGooglePlayImage,
    url: OrvaLink.GOOGLE_PLAY_STORE,
  },
  { name: 'App Store', id: 'app-store', Badge: AppleAppStoreImage, url: OrvaLink.APP_STORE },
];

/**
 * A plain string gets the panel's own text style. Other content is rendered as it is and has to
 * bring its own, because React Native needs text inside a text component.
 */
export const AppDownloadCta = ({ message, testID }: { message: ReactNode; testID?: string }) => (
  <Stack space={4} align="center" padding={4} radius="md" style={styles.panel} testID={testID}>
    {typeof message === 'string' ? (
      <Typography type="body.sm" align="center" testID={testID && `${testID}-message`}>
        {message}
      </Typography>
    ) : (
      message
    )}
    <Stack horizontal space={3}>
      {STORES.map(({ name, id, Badge, url }) => (
        <Pressable
          key={id}
          accessibilityRole="button"
          accessibilityLabel={name}
          onPress={() => void openLink(url)}
          testID={testID && `${testID}-${id}-button`}
        >
          <Badge />
        </Pressable>
      ))}
    </Stack>
  </Stack>
);

const styles = StyleSheet.create({ panel: { backgroundColor: palette.surface.subdued } });
