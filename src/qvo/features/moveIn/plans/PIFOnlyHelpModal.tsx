/*
 * Explains in a bottom sheet why paying in full is the only plan, using two paragraphs and two
 * bullet lists. The text comes from translations under one key prefix, and the test ids are built
 * from one base id. The parent opens the sheet through the ref and closes it with closeModal,
 * while the sheet logs its opening and dismissal.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { QuestionMarkCircleIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { ListItem } from '@qvo/design-system/cards/BulletListItem';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();
const {
  PaymentPlanSelectionPifOnlyHelpMenuOpenedAnalyticsEvent: opened,
  PaymentPlanSelectionPifOnlyHelpMenuClosedAnalyticsEvent: closed,
} = AnalyticsV2.OnboardingMoveInEvents;

/**
 * The test id sits on a wrapping Box, so tests can find a bullet without depending on its
 * translated text.
 */
const PIFOnlyHelpModalListItem = ({ text, testID }: { text: string; testID: string }) => (
  <Box testID={testID}>
    <ListItem text={text} align="top" paddingX={0} space={stacks.spacing_50} />
  </Box>
);

interface PIFOnlyHelpModalProps {
  ref?: Ref<ModalHandle>;
  closeModal: () => void;
}

export function PIFOnlyHelpModal({ ref, closeModal }: PIFOnlyHelpModalProps) {
  // With the prefix, t('title') reads pifOnlyHelpModal.title, so the keys below are written
  // without it.
  const { t } = useTranslation('onboardingCustomizeLoanDuration', {
    keyPrefix: 'pifOnlyHelpModal',
  });
  const { logEvent } = useAnalytics();
  // Tests look up parts by ids built on this value, such as pif-only-help-modal-list-2-bullet-2,
  // so a change here must be made there too.
  const id = 'pif-only-help-modal';

  // One name gives both the test id and the translation key. For list1 the id ends in
  // "-list-1-header", because the replace puts a hyphen before the digit, while the key is
  // body.list1Header.
  const header = (list: 'list1' | 'list2' | 'paragraph2') => (
    <Typography type="body.md.bold" testID={`${id}-${list.replace(/(\d)/, '-$1')}-header`}>
      {t(`body.${list}Header`)}
    </Typography>
  );
  // The bullet numbers are fixed at three and two, so adding a translated bullet also means
  // extending the array here. `as const` keeps the numbers as literal types, which lets the built
  // keys be specific strings instead of any number.
  return (
    <BottomSheet
      ref={ref}
      variant="custom"
      testID={id}
      onOpen={() => void logEvent(opened())}
      onDismiss={() => void logEvent(closed())}
    >
      <Stack space={stacks.spacing_100} padding={stacks.spacing_150}>
        <Box alignX="center">
          <QuestionMarkCircleIcon width={32} height={32} color={tokens['icon.brand']} />
        </Box>
        <Typography type="page.title" align="center" testID={`${id}-title`}>
          {t('title')}
        </Typography>
        <Typography type="body.md" testID={`${id}-paragraph-1`}>
          {t('body.paragraph1')}
        </Typography>
        <Stack space={stacks.spacing_25}>
          {header('paragraph2')}
          <Typography type="body.md" testID={`${id}-paragraph-2`}>
            {t('body.paragraph2')}
          </Typography>
        </Stack>
        <Stack space={stacks.spacing_25}>
          {header('list1')}
          {([1, 2, 3] as const).map((n) => (
            <PIFOnlyHelpModalListItem
              key={n}
              text={t(`body.list1Bullet${n}`)}
              testID={`${id}-list-1-bullet-${n}`}
            />
          ))}
        </Stack>
        <Stack space={stacks.spacing_25}>
          {header('list2')}
          {([1, 2] as const).map((n) => (
            <PIFOnlyHelpModalListItem
              key={n}
              text={t(`body.list2Bullet${n}`)}
              testID={`${id}-list-2-bullet-${n}`}
            />
          ))}
        </Stack>
        <Button label={t('cta')} onPress={closeModal} testID={`${id}-cta`} />
      </Stack>
    </BottomSheet>
  );
}
