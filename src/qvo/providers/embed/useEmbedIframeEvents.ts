const notEmbedded = () => {};

const senders = {
  fireEmbedReady: notEmbedded,
  fireEmbedClosed: notEmbedded,
  fireEmbedSuccess: notEmbedded,
  fireEmbedCloseOnCTA: notEmbedded as (message: string) => void,
  fireEmbedEventOnboardedWithAutopayOn: notEmbedded,
  fireEmbedEventOnboardedWithAutopayOff: notEmbedded,
  fireEmbedEventBillPaid: notEmbedded,
};

/** Events for the page that embeds the app. The phone app has no such page, so they do nothing. */
export const useEmbedIframeEvents = () => senders;
