/** Where an embedded app would log its events. The phone app is never embedded, so it logs none. */
export const EmbedEventLogger = () => null;
