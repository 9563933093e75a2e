export interface Splash {
  /** Keeps the splash screen up until it is hidden; it then fades away. */
  hold(): void;
  hide(): void;
}
