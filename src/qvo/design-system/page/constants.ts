/** Height of the keyboard toolbar. */
export const TOOLBAR_HEIGHT = 42;

/** Height of a footer that has not been laid out yet. */
export const INITIAL_FOOTER_HEIGHT = 0;
