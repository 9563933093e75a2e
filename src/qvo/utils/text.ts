/** "debit" gives "Debit". */
export function capitalizeFirstLetter(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/** "ACTIVE" gives "Active". */
export function formatAsSentenceCase(text: string): string {
  return capitalizeFirstLetter(text.toLowerCase());
}
