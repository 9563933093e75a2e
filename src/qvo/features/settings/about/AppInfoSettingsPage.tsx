/*
 * Lists details of the app, the system and the user as rows with a copy button, followed by links
 * to further screens. The page gathers the values in one object and maps each entry to an
 * `InfoRow`, using the key as translation key. The link to the developer settings is rendered
 * outside production only.
 */
import { useTranslation } from 'react-i18next';

import { CopyIcon } from '@qvo/assets/icons';
import { buildConfig } from '@qvo/config/buildConfig';
import { IS_PRODUCTION } from '@qvo/config/environment';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { getCurrentUserId } from '@qvo/providers/authentication/firebase';
import { copyText } from '@qvo/services/clipboard/clipboard';
import { device } from '@qvo/services/device/device';
import { playSuccessHaptic } from '@qvo/services/haptics/haptics';
import { usePlatformSafeUpdateInfo } from '@qvo/utils/usePlatformSafeUpdateInfo';

import { ClickableRow } from './ClickableRow';

/**
 * Each row's copy button has the same test id, so a test has to pick one by position or by its
 * "Copy ..." label.
 */
function InfoRow({ label, value }: { label: string; value: string }) {
  // The two calls run side by side and a rejection of either is swallowed, so a failing haptic
  // neither blocks the copy nor surfaces as an unhandled rejection.
  const onCopyValueToClipboardClicked = () => {
    copyText(value).catch(() => {});
    playSuccessHaptic().catch(() => {});
  };
  return (
    <Stack space={2}>
      <Typography type="label">{label}</Typography>
      <Surface variant="disabled" radius="md" direction="row" alignY="center" gap={3} padding={3}>
        <Box sizing="fluid">
          <Typography>{value}</Typography>
        </Box>
        <AnimatedPressable
          accessibilityRole="button"
          accessibilityLabel={`Copy ${label}`}
          hitSlop={12}
          testID="settings-app-info-row-copy-icon-button"
          onPress={onCopyValueToClipboardClicked}
        >
          <CopyIcon width={24} height={24} />
        </AnimatedPressable>
      </Surface>
    </Stack>
  );
}

/** What support asks for: the build, the running update and the user. */
export function AppInfoSettingsPage() {
  const { t } = useTranslation('appInfo');
  const { updateId, isEmbeddedLaunch } = usePlatformSafeUpdateInfo();
  // The order here is the order on screen, and a new entry also needs a text under the same key in
  // `appInfo`. The update row joins two facts: id "ab12" on a downloaded update reads "ab12",
  // while an embedded launch without an id reads "- (Embedded)". `||` rather than `??` gives the
  // dash for a blank commit or update id too.
  const values = {
    appInfoBundleLabel: device.getBundleId(),
    appInfoSystemVersionLabel: device.getSystemVersion(),
    appInfoBuildNumberLabel: device.getBuildNumber(),
    appInfoAppVersionLabel: device.getAppVersion(),
    appInfoSHA: buildConfig.GIT_SHA || '-',
    appInfoUpdateLabel: `${updateId || '-'}${isEmbeddedLaunch ? ' (Embedded)' : ''}`,
    appInfoUserIdLabel: getCurrentUserId() ?? '',
  };

  return (
    <Page>
      <Page.Content gap={4}>
        <Typography type="page.title" align="center">
          App info
        </Typography>
        {Object.entries(values).map(([key, value]) => (
          <InfoRow key={key} label={t(key)} value={value} />
        ))}
        <Stack divider={<Divider />}>
          <ClickableRow
            label={t('appInfoLicensesCTA')}
            testID="licenses-button"
            onPress={() => router.push(Screens.LICENSES)}
          />
          {!IS_PRODUCTION && (
            <ClickableRow
              label={t('openDevSettingsCTA')}
              testID="open-dev-settings-button"
              onPress={() => router.push(Screens.DEV)}
            />
          )}
        </Stack>
      </Page.Content>
    </Page>
  );
}
