/*
 * Keeps the app's documents in one folder of the cache directory and passes them on to the share
 * sheet or to a folder that the user picked. A name leads to the same file in each method, so a
 * document must be written before it is read or shared. Saving needs the URI that `requestFolder`
 * returned, which exists on Android only.
 */
import { Asset } from 'expo-asset';
import { Directory, File, Paths } from 'expo-file-system';
import { StorageAccessFramework, writeAsStringAsync } from 'expo-file-system/legacy';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';

import type { Files } from './contract';

const getFolder = () => new Directory(Paths.cache, 'documents');
const getFile = (name: string) => new File(getFolder(), name);

export const files: Files = {
  writeToCache(name, bytes) {
    const file = getFile(name);
    // `intermediates` creates the folder on the first write and after `clearCache`; without
    // `overwrite`, a second file of the same name would make this throw.
    file.create({ intermediates: true, overwrite: true });
    file.write(bytes);
    return file.uri;
  },
  readFromCacheAsBase64: async (name) => getFile(name).base64(),
  deleteFromCache(name) {
    const file = getFile(name);
    if (file.exists) file.delete();
  },
  clearCache() {
    const folder = getFolder();
    if (folder.exists) folder.delete();
  },
  async requestFolder() {
    if (Platform.OS !== 'android') return undefined;
    const permission = await StorageAccessFramework.requestDirectoryPermissionsAsync();
    return permission.granted ? permission.directoryUri : undefined;
  },
  async saveToFolder(folder, { title, mimeType, base64 }) {
    const uri = await StorageAccessFramework.createFileAsync(folder, title, mimeType);
    await writeAsStringAsync(uri, base64, { encoding: 'base64' });
  },
  share: (name, { title, mimeType }) =>
    shareAsync(getFile(name).uri, { dialogTitle: title, mimeType }),
  async readAsset(asset) {
    const { localUri, uri } = await Asset.fromModule(asset).downloadAsync();
    return new File(localUri ?? uri).bytes();
  },
};
