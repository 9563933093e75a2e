import { useCallback, useEffect, useState } from 'react';
import { FlatList } from 'react-native';

import { Button } from '@qvo/design-system/buttons/Button';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { showAlert } from '@qvo/services/alert/alert';
import { getLogger } from '@qvo/utils/logger';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { useRefreshableList } from '../useRefreshableList';
import { loadStoredItems, type StoredItem } from './storedItems';

const { stacks } = getTheme().spacing;

const MAX_VALUE_LENGTH = 100;
const HINTS = [
  'Protected items  are shown in green and cannot be deleted',
  "Tap 'Delete' button to remove items individually",
  'Pull down to refresh the list',
  'You may need to restart the app to see changes',
];

const logger = getLogger('PersistentStateScreen');

const shorten = (value: string) =>
  value.length > MAX_VALUE_LENGTH ? `${value.slice(0, MAX_VALUE_LENGTH)}...` : value;

function useStoredItems() {
  const [items, setItems] = useState<StoredItem[]>([]);
  const [isRefreshing, setIsRefreshing] = useState(true);
  const { lastRefreshRequestedAt, refresh: requestRefresh } = useRefreshableList();

  const load = useCallback(
    () =>
      loadStoredItems()
        .then(setItems)
        .catch((error) => {
          logger.error('Failed to load persistent state', undefined, error);
          showAlert('Error', 'Failed to load persistent state');
        })
        .finally(() => setIsRefreshing(false)),
    [],
  );
  useEffect(() => void load(), [load, lastRefreshRequestedAt]);

  const refresh = () => {
    setIsRefreshing(true);
    requestRefresh();
  };
  const remove = async (key: string) => {
    try {
      await persistentStorage.removeItem(key);
      logger.info(`Deleted persistent state key: ${key}`);
    } catch (error) {
      logger.error(`Failed to delete key ${key}`, undefined, error);
      showAlert('Error', 'Failed to delete item');
    }
    refresh();
  };
  return { items, isRefreshing, refresh, remove };
}

/** Lists what is stored on the device and deletes single entries. */
export function PersistentStateScreen() {
  const { items, isRefreshing, refresh, remove } = useStoredItems();

  const confirmDelete = (key: string) =>
    showAlert('Delete Item', `Are you sure you want to delete "${key}"?`, [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', style: 'destructive', onPress: () => void remove(key) },
    ]);

  return (
    <Page includeToolbar removeScrollView>
      <Page.Content sizing="fluid" withoutBottomPadding gap={stacks.spacing_50}>
        <Stack>
          {[`Found ${items.length} stored items`, ...HINTS].map((line) => (
            <Typography key={line} type="body.sm" color="tokens.text.link">
              • {line}
            </Typography>
          ))}
        </Stack>
        <FlatList
          data={items}
          keyExtractor={({ key }) => key}
          refreshing={isRefreshing}
          onRefresh={refresh}
          ItemSeparatorComponent={Divider}
          ListEmptyComponent={
            isRefreshing ? null : (
              <Typography color="tokens.text.subdued" align="center">
                No persistent state found
              </Typography>
            )
          }
          renderItem={({ item }) => <Item item={item} onDelete={() => confirmDelete(item.key)} />}
        />
      </Page.Content>
    </Page>
  );
}

function Item({ item, onDelete }: { item: StoredItem; onDelete: () => void }) {
  const protectedColor = item.isPreservedKey ? 'tokens.text.success' : undefined;
  return (
    <Columns space={stacks.spacing_75} paddingY={stacks.spacing_75} alignY="center">
      <Column>
        <Typography type="header.sm" color={protectedColor}>
          {item.key}
        </Typography>
        <Typography numberOfLines={2} color={protectedColor ?? 'tokens.text.subdued'}>
          {shorten(item.value)}
        </Typography>
        {item.isPreservedKey && <Typography color={protectedColor}>🔒 Protected</Typography>}
      </Column>
      {!item.isPreservedKey && (
        <Column sizing="content">
          <Button
            size="sm"
            color="secondary"
            label="Delete"
            onPress={onDelete}
            testID={`delete-${item.key}`}
          />
        </Column>
      )}
    </Columns>
  );
}
