/*
 * Lets the user pick the API server from a fixed list or by typing a subdomain prefix. Both ways
 * end in handleEnvironmentChange, which useApiRoot provides together with the URL on display and
 * the loading state. A custom server must first pass checkHealth, while the rows of the fixed list
 * switch without that check.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { testEnvironments } from '@qvo/config/settings';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { getBaseApiUrl, overrideApiRootUrl } from '@qvo/providers/api/client';
import { showAlert } from '@qvo/services/alert/alert';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { DevMenuList } from '../components';
import { SheetTextInput } from '../SheetTextInput';
import { checkHealth } from './checkHealth';

const { stacks } = getTheme().spacing;

const ENVIRONMENTS = [
  { label: 'Dev', testID: 'dev-api-button', url: testEnvironments.dev },
  { label: 'Int', testID: 'int-api-button', url: testEnvironments.int },
  { label: 'QA', testID: 'qa-api-button', url: testEnvironments.qa },
  { label: 'Staging', testID: 'stg-api-button', url: testEnvironments.staging },
  { label: 'Local (OC)', testID: 'local-oc-api-button', url: 'http://localhost:8087' },
  { label: 'PIG 🐷', testID: 'pig-api-button', url: testEnvironments.pig },
];

const toEphemeralUrl = (prefix: string) => `https://${prefix}.${testEnvironments.ephemeralDomain}`;

function useApiRoot() {
  const queryClient = useQueryClient();
  const [currentUrl, setCurrentUrl] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  // The URL stays empty until the stored one has been read. The void keeps the effect from
  // returning the promise, since React takes a returned value for a cleanup function.
  useEffect(() => void getBaseApiUrl().then(setCurrentUrl), []);

  const handleEnvironmentChange = async (name: string, url: string) => {
    setIsLoading(true);
    try {
      // The root must change before the queries are invalidated, because invalidating refetches
      // the active ones and they would otherwise ask the old server. If storing the root fails,
      // the cache and the URL on display stay as they were.
      await overrideApiRootUrl(url);
      await queryClient.invalidateQueries();
      setCurrentUrl(url);
      showAlert(`Environment set to ${name}`, url);
    } catch (error) {
      showAlert('Error', (error as Error).message);
    } finally {
      // Runs after success and failure alike, so the spinner gives way to the list again in both
      // cases.
      setIsLoading(false);
    }
  };
  return { currentUrl, isLoading, handleEnvironmentChange };
}

/** Points this build at another API server. The choice survives sign-out and restarts. */
export function Environments() {
  const { currentUrl, isLoading, handleEnvironmentChange } = useApiRoot();
  const { modalRef, openModal, closeModal } = useModalRef();
  const [prefix, setPrefix] = useState('');

  const handleCustomPress = () => {
    setPrefix('');
    openModal();
  };
  // Checks run from cheap to slow: a blank prefix is refused before any request is sent. Either
  // failure returns with the sheet still open, so the prefix can be corrected and tried again.
  // checkHealth turns its own failures into text, so a string means a problem and undefined means
  // the server is up.
  const handleCustomEnvironmentChange = useSingleFlight(async () => {
    if (!prefix.trim()) return showAlert('Error', 'Please enter a subdomain prefix');
    const url = toEphemeralUrl(prefix.trim());
    const problem = await checkHealth(url);
    if (problem) return showAlert('Environment Unavailable', problem);
    closeModal();
    await handleEnvironmentChange('Custom', url);
  });

  // The url is taken out of each row and kept in the press handler, so the menu list receives just
  // label, testID and onPress.
  const menuItems = [
    ...ENVIRONMENTS.map(({ url, ...row }) => ({
      ...row,
      onPress: () => void handleEnvironmentChange(row.label, url),
    })),
    { label: 'Custom', testID: 'custom-api-button', onPress: handleCustomPress },
  ];

  // While a switch is running, the spinner replaces the list, so no second environment can be
  // chosen from it. The sheet stays outside that condition and therefore remains mounted, with its
  // ref intact, during loading.
  return (
    <>
      {isLoading ? (
        <Box alignX="center" padding={stacks.spacing_200}>
          <LoadingSpinner size="md" color="dark" />
        </Box>
      ) : (
        <>
          <Stack padding={stacks.spacing_100} background="tokens.background.lighter">
            <Typography>Currently set to</Typography>
            <Typography weight="bold">{currentUrl}</Typography>
          </Stack>
          <Divider />
          <DevMenuList menuItems={menuItems} />
        </>
      )}
      <BottomSheet
        ref={modalRef}
        variant="selection"
        testID="custom-environment-modal"
        title="Custom Environment"
        primaryButtonText="Set Environment"
        onPrimaryPress={() => void handleCustomEnvironmentChange()}
        secondaryButtonText="Cancel"
        onSecondaryPress={closeModal}
      >
        <Stack space={stacks.spacing_50}>
          <Typography type="body.sm" color="tokens.text.subdued">
            Enter the subdomain prefix for your ephemeral environment
          </Typography>
          <SheetTextInput
            placeholder="api-pr-1234"
            onChangeText={setPrefix}
            testID="custom-url-input"
          />
          <Typography type="body.sm" color="tokens.text.subdued">
            {toEphemeralUrl(prefix || '<prefix>')}
          </Typography>
        </Stack>
      </BottomSheet>
    </>
  );
}
