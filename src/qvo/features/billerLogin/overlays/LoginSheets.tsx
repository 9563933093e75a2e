import { useTranslation } from 'react-i18next';

import { ExclamationCircleIcon, XCircleIcon } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useSheetSequence } from '@qvo/design-system/sheets/useSheetSequence';

import { InvalidModalType } from '../session/authSession';
import type { Overlay } from './chooseOverlay';

interface Props {
  sheet: Overlay['sheet'];
  onCloseRejection: () => void;
  onExit: () => void;
  onResume: () => void;
}

const REJECTIONS = [
  {
    name: InvalidModalType.CREDENTIALS,
    texts: 'invalidCredentialsModal',
    testID: 'invalid-credentials-modal',
  },
  { name: InvalidModalType.CODE, texts: 'invalidCodeModal', testID: 'invalid-code-modal' },
];

/** A button and a swipe do the same thing, once per closing. */
export function LoginSheets({ sheet, onCloseRejection, onExit, onResume }: Props) {
  const { t } = useTranslation('whiteLabelLogin');
  const { t: tExit } = useTranslation('multiBill', { keyPrefix: 'exitConnectionModal' });
  const getSheetProps = useSheetSequence(sheet, (name) =>
    name === 'exit' ? onResume() : onCloseRejection(),
  );
  // A closing sheet still takes taps.
  const whileOpen = (name: Overlay['sheet'], action: () => void) => () => {
    if (sheet === name) action();
  };

  return (
    <>
      {REJECTIONS.map(({ name, texts, testID }) => (
        <BottomSheet
          key={name}
          {...getSheetProps(name)}
          variant="status"
          icon={<XCircleIcon width={40} height={40} />}
          title={t(`${texts}.title`)}
          body={t(`${texts}.description`)}
          primaryButtonText={t(`${texts}.ctaLabel`)}
          onPrimaryPress={whileOpen(name, onCloseRejection)}
          testID={testID}
        />
      ))}
      <BottomSheet
        {...getSheetProps('exit')}
        variant="status"
        icon={<ExclamationCircleIcon width={40} height={40} />}
        title={tExit('title')}
        body={tExit('description')}
        primaryButtonText={tExit('ctaLabel')}
        onPrimaryPress={whileOpen('exit', onExit)}
        secondaryButtonText={tExit('secondaryCtaLabel')}
        onSecondaryPress={whileOpen('exit', onResume)}
        testID="exit-connection-modal"
      />
    </>
  );
}
