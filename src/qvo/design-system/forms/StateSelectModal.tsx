import { Fragment, useImperativeHandle, useRef } from 'react';
import type { ComponentRef, Ref } from 'react';
import { ScrollView } from 'react-native-gesture-handler';

import type { StateOption } from '@qvo/design-system/forms/getStatesListMap';
import { RadioButton } from '@qvo/design-system/forms/RadioButton';
import { Box } from '@qvo/design-system/layout/Box';
import { Divider } from '@qvo/design-system/page/Divider';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';

const { stacks } = getTheme().spacing;

const styles = createStyleSheet(() => ({ list: { maxHeight: 220 } }));

type SheetHandle = ComponentRef<typeof BottomSheet>;

interface StateSelectModalProps {
  header: string;
  states: readonly StateOption[];
  onStateClicked: (value: string) => void;
  saveButtonCTA: string;
  /** Returns whether the sheet is to close. */
  onSaveButtonClicked: () => boolean;
  testID?: string;
  ref?: Ref<Pick<SheetHandle, 'present' | 'dismiss'>>;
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
  const sheet = useRef<SheetHandle>(null);
  useImperativeHandle(ref, () => ({
    present: () => sheet.current?.present(),
    dismiss: () => sheet.current?.dismiss(),
  }));

  return (
    <BottomSheet
      ref={sheet}
      variant="selection"
      testID={testID}
      title={header}
      primaryButtonText={saveButtonCTA}
      onPrimaryPress={() => {
        if (onSaveButtonClicked()) sheet.current?.dismiss();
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
                testID={`${testID}-states-list-item-${value}`}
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
