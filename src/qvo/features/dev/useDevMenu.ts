import { useRouter } from 'expo-router';

/** The developer menu's hook into the root layout. Phones open the menu by a long press instead. */
export function useDevMenu(): void {
  useRouter();
}
