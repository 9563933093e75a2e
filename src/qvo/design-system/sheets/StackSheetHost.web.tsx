/**
 * A browser uses the app's own host. There all hosts share one measured height, and a covered
 * stack's host would measure 0, which moves every later sheet off the screen.
 */
export { Fragment as StackSheetHost } from 'react';
