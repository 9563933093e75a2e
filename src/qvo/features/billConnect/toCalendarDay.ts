/** The "yyyy-MM-dd" of an ISO text as written. Reading it in the device's zone can shift the day. */
export const toCalendarDay = (isoText: string) => isoText.slice(0, 10);
