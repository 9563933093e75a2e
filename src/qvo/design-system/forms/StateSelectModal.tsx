/*
 * Shows a bottom sheet with a scrolling list of states as radio buttons and a save button. The
 * choice isn't kept here: a pressed row reports its value through `onStateClicked`, and the mark
 * moves when the caller passes `states` with new `selected` flags. Saving asks the caller whether
 * the sheet may close.
 */
import { Fragment } from 'react';
import type { Ref } from 'react';
import { ScrollView } from 'react-native-gesture-handler';

import type { StateOption } from '@qvo/design-system/forms/getStatesListMap';
import { RadioButton } from '@qvo/design-system/forms/RadioButton';
import { Divider } from '@qvo/design-system/page/Divider';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';

const styles = createStyleSheet(({ spacing }) => ({
  list: { maxHeight: 220 },
  row: { paddingVertical: spacing.spacing_75 },
}));

interface StateSelectModalProps {
  header: string;
  /**
   * Values serve as React keys and as the end of the rows' test ids, so each has to be unique in
   * the list.
   */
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
  // `modalRef` goes to the sheet, while `closeModal` lets the save button below close it from
  // inside.
  const { modalRef, closeModal } = useOwnModal(ref);

  return (
    <BottomSheet
      ref={modalRef}
      variant="selection"
      testID={testID}
      title={header}
      primaryButtonText={saveButtonCTA}
      onPrimaryPress={() => {
        // Returning false leaves the sheet open, for example when no state has been chosen yet.
        if (onSaveButtonClicked()) closeModal();
      }}
    >
      <ScrollView style={styles.list} showsVerticalScrollIndicator={false} nestedScrollEnabled>
        {states.map(({ displayAs, value, selected = false }, index) => (
          <Fragment key={value}>
            {index > 0 ? <Divider /> : null}
            <RadioButton
              selected={selected}
              style={styles.row}
              onPress={() => onStateClicked(value)}
              testID={testID && `${testID}-states-list-item-${value}`}
            >
              {displayAs}
            </RadioButton>
          </Fragment>
        ))}
      </ScrollView>
    </BottomSheet>
  );
};
