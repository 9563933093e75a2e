/*
 * Shows a notice that can only be left by ticking a checkbox and pressing the button that the tick
 * enables. The tick is local state, and the press logs the click and then hands over to the
 * caller. Viewing is logged when the sheet opens.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState, type Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { WarningIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { VerticalPosition } from '@qvo/design-system/forms/checkboxPositions';
import { StatelessCheckbox } from '@qvo/design-system/forms/StatelessCheckbox';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

interface Props {
  ref?: Ref<ModalHandle>;
  /**
   * This has to close the sheet, since nothing in here does. In home it also clears the stored
   * flag, so the notice does not return at the next focus.
   */
  onClose: () => void;
  testID: string;
}

/** After a relink the old bank account is closed. The only way out is to confirm its removal. */
export function RelinkRemoveDDAModal({ ref, onClose, testID }: Props) {
  const { t } = useTranslation('ddaMigrationModal', { keyPrefix: 'relinkRemoveDDA' });
  const { logEvent } = useAnalytics();
  // Starts unticked, which keeps the button disabled. Unticking the box disables it again.
  const [acknowledgedRemoval, setAcknowledgedRemoval] = useState(false);
  const events = AnalyticsV2.OrvaVozezareEvents;

  // Dismissing is turned off, so a swipe or a tap outside cannot skip the confirmation. The custom
  // variant gets its whole content from here, including the button, which is how its disabled
  // state can follow the checkbox.
  return (
    <BottomSheet
      ref={ref}
      variant="custom"
      dismissable={false}
      onOpen={() => logEvent(events.OrvaVozezareDiRemoveDdaModalViewedAnalyticsEvent())}
      testID={testID}
    >
      <Stack space={stacks.spacing_150} padding={stacks.spacing_150}>
        <Stack space={stacks.spacing_75} align="center">
          <WarningIcon width={40} height={40} />
          <Typography type="page.title" align="center">
            {t('title')}
          </Typography>
          <Typography align="center">{t('description')}</Typography>
        </Stack>
        <Box background="tokens.surface.brand.subdued" radius="md" padding={stacks.spacing_100}>
          <StatelessCheckbox
            selected={acknowledgedRemoval}
            onPress={() => setAcknowledgedRemoval(!acknowledgedRemoval)}
            checkboxAlign={VerticalPosition.TOP}
            testID="acknowledged-removal-checkbox"
          >
            <Typography type="body.md">{t('checkboxMessage')}</Typography>
          </StatelessCheckbox>
        </Box>
        <Button
          label={t('ctaLabel')}
          disabled={!acknowledgedRemoval}
          onPress={() => {
            // The event is sent without waiting, so the caller's close runs at once and does not
            // depend on the logging.
            void logEvent(events.OrvaVozezareDiRemoveDdaModalClickedAnalyticsEvent());
            onClose();
          }}
          testID={`${testID}-cta`}
        />
      </Stack>
    </BottomSheet>
  );
}
