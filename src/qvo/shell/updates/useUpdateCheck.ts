import { useEffect } from 'react';
import { AppState } from 'react-native';
import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { isPaymentRunning } from '@qvo/providers/api/hooks/usePaymentLock';
import { backgroundTasks } from '@qvo/services/backgroundTasks/backgroundTasks';
import type { TaskResult } from '@qvo/services/backgroundTasks/contract';
import { updates } from '@qvo/services/updates/updates';
import { getLogger } from '@qvo/utils/logger';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { usePlatformSafeUpdateInfo } from '@qvo/utils/usePlatformSafeUpdateInfo';

const CHECK_INTERVAL_MS = 6 * 60 * 60 * 1000;
const BACKGROUND_TASK = 'update-check-task';

const logger = getLogger('useUpdateCheck');

// A registration from an earlier installation may still run the task until it is unregistered.
backgroundTasks.define(BACKGROUND_TASK, () => {
  logger.info('Checking for OTA updates in background');
  return handleUpdateCheck(true);
});

/** Downloads a newer update, to be applied now or at the next return to the app. */
export async function handleUpdateCheck(reloadNow = false): Promise<TaskResult> {
  let check;
  try {
    check = await updates.check();
  } catch (error) {
    logger.error('Error checking for updates', undefined, error);
    return 'failure';
  }
  if (!check.isAvailable && !check.isRollBackToEmbedded) return 'success';

  // Going back to the installed code has no manifest.
  const id = check.manifest?.id;
  try {
    logger.info(`Update available, fetching update ID ${id}`);
    await updates.fetch();
    if (reloadNow) {
      logger.info('Update available, reloading app now');
      await handleAppReload();
    } else {
      logger.info('Update available, deferring app reload');
      await persistentStorage.setItem(PersistKey.PENDING_APP_RELOAD, new Date().toISOString());
    }
    return 'success';
  } catch (error) {
    logger.error(`Error fetching/installing update ${id}`, undefined, error);
    return 'failure';
  }
}

export async function handleAppReload(): Promise<void> {
  await persistentStorage.removeItem(PersistKey.PENDING_APP_RELOAD);
  await updates.reload();
}

async function applyPendingUpdate(): Promise<void> {
  // The renter may come back from the bank's app, and a reload would drop the approved payment.
  if (isPaymentRunning()) return;
  try {
    if (await persistentStorage.getItem(PersistKey.PENDING_APP_RELOAD)) await handleAppReload();
  } catch (error) {
    logger.warn('Error applying a downloaded update', undefined, error);
  }
}

/** Keeps the running app current for as long as the component is mounted. */
export function useUpdateCheck(): void {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void applyPendingUpdate();
    });
    const interval = setInterval(() => {
      logger.info('Checking for OTA updates in foreground');
      void handleUpdateCheck();
    }, CHECK_INTERVAL_MS);
    // It fails where the task was never registered, which is nearly everywhere.
    backgroundTasks.unregister(BACKGROUND_TASK).catch(() => {});

    return () => {
      clearInterval(interval);
      subscription.remove();
    };
  }, []);

  const { setUserProperty } = useAnalytics();
  const { isEmbeddedLaunch, updateId } = usePlatformSafeUpdateInfo();
  useEffect(() => {
    void setUserProperty?.(Analytics.UserProperties.EAS_IS_EMBEDDED_LAUNCH, isEmbeddedLaunch);
    if (updateId) void setUserProperty?.(Analytics.UserProperties.EAS_UPDATE_ID, updateId);
  }, [setUserProperty, isEmbeddedLaunch, updateId]);
}
