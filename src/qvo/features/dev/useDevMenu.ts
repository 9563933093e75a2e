/** The developer menu's setup in the root layout. Phones need none: a long press opens the menu. */
export function useDevMenu(): void {}
