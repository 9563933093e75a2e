/*
 * Lets the user pick a unit from a scrolling list in a bottom sheet. A tap changes only a local
 * pending unit; the confirm button reports it to the parent and closes, while the cancel link just
 * closes. Opening the sheet copies the parent's selection into the pending unit again, so an
 * abandoned choice doesn't survive.
 */
import { useState, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native-gesture-handler';

import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillConnectUnitSelectionListItem } from '@qvo/features/onboarding/BillConnectUnitSelectionListItem';
import type { Unit } from '@qvo/providers/api/codegen/models';

const { stacks } = getTheme().spacing;

/**
 * Caps the list so that a long one scrolls inside the sheet and leaves room for the buttons below.
 */
const styles = createStyleSheet(() => ({ list: { maxHeight: 320 } }));

const TEST_ID = 'confirm-address-map-unit-sheet';

interface Props {
  ref?: Ref<ModalHandle>;
  /**
   * The unit values must be distinct: they serve as React keys and decide which row is marked, so
   * two equal ones would both appear selected.
   */
  units: readonly Unit[];
  selectedUnit?: Unit;
  onUnitSelected: (unit: Unit) => void;
  closeModal: () => void;
}

/** A selection only applies once it is confirmed. */
export const UnitSheet = ({ ref, units, selectedUnit, onUnitSelected, closeModal }: Props) => {
  const { t } = useTranslation('confirmAddressMap');
  // useState takes selectedUnit on the first render only, hence the reset in onOpen. With 1A
  // selected, tapping 1B and cancelling leaves 1B pending, and reopening brings back 1A.
  const [pendingUnit, setPendingUnit] = useState(selectedUnit);

  const confirm = () => {
    // The button is already disabled without a pending unit; the check also narrows the type for
    // the callback.
    if (pendingUnit) onUnitSelected(pendingUnit);
    closeModal();
  };

  return (
    <BottomSheet
      ref={ref}
      variant="custom"
      testID={TEST_ID}
      onOpen={() => setPendingUnit(selectedUnit)}
    >
      <Stack space={stacks.spacing_75} padding={stacks.spacing_150}>
        <Typography type="page.title" align="center" testID={`${TEST_ID}-title`}>
          {t('unitSelectionSheetTitle')}
        </Typography>
        <ScrollView style={styles.list} nestedScrollEnabled>
          <Stack divider={<Divider />}>
            {units.map((unit, index) => (
              <BillConnectUnitSelectionListItem
                key={unit.unit}
                title={unit.label ?? ''}
                selected={unit.unit === pendingUnit?.unit}
                onPress={() => setPendingUnit(unit)}
                testID={`confirm-address-map-unit-item-${index}`}
              />
            ))}
          </Stack>
        </ScrollView>
        <Button
          label={t('unitSelectionConfirmCTA')}
          disabled={!pendingUnit}
          onPress={confirm}
          testID={`${TEST_ID}-primary-button`}
        />
        <LinkButton
          label={t('unitSelectionCancelCTA')}
          onPress={closeModal}
          testID={`${TEST_ID}-secondary-button`}
        />
      </Stack>
    </BottomSheet>
  );
};
