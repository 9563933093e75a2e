import type { Text } from 'react-native';

/** Moves the focus to the title of a sheet, which gives the sheet its name. */
export function moveFocus(title: Text) {
  const element = title as unknown as HTMLElement;
  const sheet = element.closest('[role=dialog]');
  sheet?.setAttribute('aria-label', element.textContent);
  if (sheet?.contains(document.activeElement)) return;
  element.tabIndex = -1;
  // After typing, the browser would frame it like a field.
  element.style.outlineStyle = 'none';
  element.focus();
}
