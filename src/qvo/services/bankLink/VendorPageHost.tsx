/*
 * Renders the page held in the shared vendor page store as a modal, with one button for each of
 * its choices, and renders nothing while no page is set. A press hands that choice to `choose`,
 * and the buttons are disabled while the store is busy. The labels serve as keys and test ids.
 */
import { Modal } from 'react-native';

import { Button } from '@qvo/design-system/buttons/Button';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';

import { choose, useVendorPageStore } from './vendorPage';

/** Shows the page that stands in for a vendor's own screens in a local build. */
export function VendorPageHost() {
  const { page, isBusy } = useVendorPageStore();
  if (!page) return null;

  // Android's back button triggers `onRequestClose`, which does nothing here, so the modal stays
  // until the store drops the page.
  return (
    <Modal animationType="slide" onRequestClose={() => {}}>
      <Box sizing="fluid" alignY="center" padding={6} background="tokens.background.lighter">
        <Stack space={4}>
          <Typography type="page.title" align="center">
            {page.title}
          </Typography>
          {Object.entries(page.choices).map(([label, choice]) => (
            <Button
              key={label}
              testID={`vendor-choice-${label}`}
              label={label}
              disabled={isBusy}
              onPress={() => choose(choice)}
            />
          ))}
        </Stack>
      </Box>
    </Modal>
  );
}
