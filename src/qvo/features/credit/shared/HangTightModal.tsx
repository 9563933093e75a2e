/*
 * Wraps the hang-tight screen in a fading full-screen modal whose visibility is entirely up to the
 * parent.
 */
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';

import { HangTightScreen, type HangTightScreenProps } from '../HangTightScreen';

interface Props {
  visible: boolean;
  /**
   * Borrowed from the screen's props, so the two types can't drift apart.
   */
  animation?: HangTightScreenProps['animation'];
}

/** Covers the form while the offer is evaluated. */
export const HangTightModal = ({ visible, animation }: Props) => (
  <FullScreenModal visible={visible} animationType="fade" testID="hang-tight-modal">
    <HangTightScreen translationNamespace="onboardingHangTight" animation={animation} />
  </FullScreenModal>
);
