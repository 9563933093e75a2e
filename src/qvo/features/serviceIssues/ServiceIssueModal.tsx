/*
 * Shows a service issue as a full-screen page with an icon, a title, a description and up to two
 * buttons. The texts come as translation keys, and a missing title key suppresses the whole modal.
 * It keeps no state of its own: the parent controls `visible` and gets each press through a
 * callback.
 */
import { useTranslation } from 'react-i18next';

import { BellWithWarning } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';
import { RichText } from '@qvo/design-system/theme/RichText';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import type { ServiceIssueTextKeys } from './templates/ServiceIssueTemplate';
import { useFullscreenModalStyle } from './useFullscreenModalStyle';

const { stacks } = getTheme().spacing;

interface Props {
  visible: boolean;
  /**
   * Partial, because an issue need not have modal texts. Only `modalTitle` decides whether the
   * modal is rendered.
   */
  translationKeys?: Partial<ServiceIssueTextKeys>;
  translationNamespace?: string;
  translationOptions?: Record<string, unknown>;
  /**
   * The second button needs both this flag and `modalSecondaryCtaLabel`. The first one needs only
   * its label.
   */
  hasSecondaryAction?: boolean;
  /**
   * Neither button calls it. A parent that wants the modal gone after an action has to set
   * `visible` to false in that action's callback.
   */
  onClose: () => void;
  onPrimaryAction: () => void;
  onSecondaryAction?: () => void;
  testID?: string;
}

export function ServiceIssueModal({
  visible,
  translationKeys: keys,
  translationNamespace: ns = 'multiBillServiceIssue',
  translationOptions: values = {},
  hasSecondaryAction,
  onClose,
  onPrimaryAction,
  onSecondaryAction,
  testID = 'service-issue-modal',
}: Props) {
  // The same namespace goes to `RichText` below, so the title, the labels and the description
  // resolve their keys in one place.
  const { t } = useTranslation(ns);
  const style = useFullscreenModalStyle();
  // Must stay below the hooks, since React needs the same hooks to run on each render even when
  // the keys arrive later. Without a title nothing is shown, whatever `visible` says.
  if (!keys?.modalTitle) return null;

  return (
    <FullScreenModal
      visible={visible}
      animationType="slide"
      onRequestClose={onClose}
      testID={testID}
    >
      <Page backgroundColor="lighter">
        <Page.Content
          fillHeight
          alignX="center"
          alignY="center"
          gap={stacks.spacing_150}
          {...style.stacks}
        >
          <BellWithWarning />
          <Typography type="hero.md" align="center">
            {t(keys.modalTitle, values)}
          </Typography>
          <RichText ns={ns} i18nKey={keys.modalDescription} values={values} align="center" />
        </Page.Content>
        <Page.Footer gap={stacks.spacing_75}>
          {keys.modalPrimaryCtaLabel ? (
            <Button
              label={t(keys.modalPrimaryCtaLabel, values)}
              onPress={onPrimaryAction}
              testID={`${testID}-primary-button`}
            />
          ) : null}
          {hasSecondaryAction && keys.modalSecondaryCtaLabel ? (
            <Button
              color="secondary"
              label={t(keys.modalSecondaryCtaLabel, values)}
              onPress={onSecondaryAction}
              testID={`${testID}-secondary-button`}
            />
          ) : null}
        </Page.Footer>
      </Page>
    </FullScreenModal>
  );
}
