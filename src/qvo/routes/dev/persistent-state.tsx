export { PersistentStateScreen as default } from '@qvo/features/dev/storage/PersistentStateScreen';
