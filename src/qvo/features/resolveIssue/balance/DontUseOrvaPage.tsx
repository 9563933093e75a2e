/*
 * Asks for consent before cancelling the bill, so that the user pays this month without the
 * service. The page waits to learn whether the user is a CCOA user, because that decides which
 * texts are looked up. The consent footer then drives the rest: ticking the box and confirming are
 * logged, confirming runs the cancellation, and declining leaves the page.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { toIntegrationType } from '@qvo/analytics/toIntegrationType';
import { useIsCCOAUser } from '@qvo/providers/api/hooks/useIsCCOAUser';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { Bullets } from '../shared/Bullets';
import { ConsentFooter } from '../shared/ConsentFooter';
import { useHandleCancelBill } from '../shared/useHandleCancelBill';

const { stacks } = getTheme().spacing;
const { DontUseOrvaClickedAnalyticsEvent } = AnalyticsV2.OrvaVozezareEvents;
const TEST_ID = 'dont-use-orva';

function DontUseOrvaPage() {
  const { t } = useTranslation('dontUseOrva');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  // Used for the analytics event alone, so the page does not wait for it.
  const { payType } = useBillStatus();
  const { isCCOAUser, isLoading } = useIsCCOAUser();
  const cancel = useHandleCancelBill();
  const isReady = useIsReadyOnce(!isLoading);
  // Without this wait a CCOA user could read the general wording first and see it swapped.
  if (!isReady) return <FullScreenLoadingSpinner testID={`${TEST_ID}-loading`} />;

  // i18next takes a list of keys and uses the first that exists. For a CCOA user 'title' becomes
  // ['ccoa.title', 'title'], so a text without a special version falls back to the general one.
  const keysOf = (key: string) => (isCCOAUser ? [`ccoa.${key}`, key] : key);
  // The checkbox is logged when it is ticked, not when it is cleared.
  const log = (objectType: string) =>
    void logEvent(
      DontUseOrvaClickedAnalyticsEvent({
        object_type: objectType,
        integration_type: toIntegrationType(payType, 'DIRECT_INTEGRATION'),
      }),
    );

  return (
    <Page backgroundColor="lighter" testID={TEST_ID}>
      <Page.Content>
        <Stack space={stacks.spacing_150}>
          <Typography type="page.title" align="center">
            {t(keysOf('title'))}
          </Typography>
          <Typography>{t(keysOf('subtitle'))}</Typography>
          <Bullets lines={t(keysOf('bulletPoints'), { returnObjects: true })} testID={TEST_ID} />
        </Stack>
      </Page.Content>
      <Page.Footer>
        <ConsentFooter
          t={(key) => t(keysOf(key))}
          isLoading={cancel.isLoading}
          onToggle={(isAccepted) => isAccepted && log('checkbox')}
          onConfirm={() =>
            void cancel.handleCancelBill({
              // Logging is left to the cancel handler's submit callback instead of the tap itself.
              onSubmit: () => log('confirm'),
              onError: openErrorModal,
            })
          }
          onCancel={() => {
            // Declining changes nothing on the bill; home is the fallback destination when there
            // is no page to go back to.
            log('never_mind');
            goBackOr(Screens.HOME);
          }}
          testID={TEST_ID}
        />
      </Page.Footer>
    </Page>
  );
}

export const DontUseOrva = () => <DontUseOrvaPage />;
