/*
 * Builds the payments stack from a table in which each key is a screen's name and each value its
 * options. The table receives `openModal`, so a screen's options can open the installment sheet,
 * which is mounted once beside the stack and shared by the screens.
 */
import { Stack } from 'expo-router';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { useHomeScreen } from '@qvo/navigation/useHomeScreen';

import { InstallmentInfoModal } from './layout/InstallmentInfoModal';
import { stackOptions, useScreenOptionsTable } from './layout/useScreenOptionsTable';

/** The screens that open over the tabs to pay and to manage cards and funds. */
export function PaymentsLayout() {
  const { modalRef, openModal } = useModalRef();
  const screens = useScreenOptionsTable(openModal);
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={useHomeScreen()}>
      <Stack screenOptions={stackOptions}>
        {Object.entries(screens).map(([name, options]) => (
          <Stack.Screen key={name} name={name} options={options} />
        ))}
      </Stack>
      <InstallmentInfoModal ref={modalRef} />
    </ForceRedirectContainer>
  );
}
