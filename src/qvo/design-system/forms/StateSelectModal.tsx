import { Fragment } from 'react';
import type { Ref } from 'react';
import { ScrollView } from 'react-native-gesture-handler';

import type { StateOption } from '@qvo/design-system/forms/getStatesListMap';
import { RadioButton } from '@qvo/design-system/forms/RadioButton';
import { Box } from '@qvo/design-system/layout/Box';
import { Divider } from '@qvo/design-system/page/Divider';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';

const { stacks } = getTheme().spacing;

const styles = createStyleSheet(() => ({ list: { maxHeight: 220 } }));

interface StateSelectModalProps {
  header: string;
  states: readonly StateOption[];
  onStateClicked: (value: string) => void;
  saveButtonCTA: string;
  /** Returns whether the sheet should close. */
  onSaveButtonClicked: () => boolean;
  testID?: string;
  ref?: Ref<ModalHandle>;
}

/** A sheet with the list of states; the screen holds the choice. */
export const StateSelectModal = ({
  header,
  states,
  onStateClicked,
  saveButtonCTA,
  onSaveButtonClicked,
  testID,
  ref,
}: StateSelectModalProps) => {
  const { modalRef, closeModal } = useOwnModal(ref);

  return (
    <BottomSheet
      ref={modalRef}
      variant="selection"
      testID={testID}
      title={header}
      primaryButtonText={saveButtonCTA}
      onPrimaryPress={() => {
        if (onSaveButtonClicked()) closeModal();
      }}
    >
      <ScrollView style={styles.list} showsVerticalScrollIndicator={false} nestedScrollEnabled>
        {states.map(({ displayAs, value, selected = false }, index) => (
          <Fragment key={value}>
            {index > 0 ? <Divider /> : null}
            <Box paddingY={stacks.spacing_75}>
              <RadioButton
                selected={selected}
                onPress={() => onStateClicked(value)}
                testID={testID && `${testID}-states-list-item-${value}`}
              >
                {displayAs}
              </RadioButton>
            </Box>
          </Fragment>
        ))}
      </ScrollView>
    </BottomSheet>
  );
};
