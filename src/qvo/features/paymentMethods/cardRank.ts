/**
 * Sorts cards by their payment rank into default, backup and unranked, with one check for each, so
 * callers need not compare numbers themselves.
 */
interface Ranked {
  paymentRank?: number | null;
}

/** Ranks 3 to 9 have no meaning in the app. */
export const CardRank = { DEFAULT: 1, BACKUP: 2, UNRANKED: 10 } as const;

export const isDefaultCard = ({ paymentRank }: Ranked) => paymentRank === CardRank.DEFAULT;

export const isBackupCard = ({ paymentRank }: Ranked) => paymentRank === CardRank.BACKUP;

/**
 * A null or missing rank is read as 10 and passes; a rank of 3 fails this check and both others.
 */
export const isUnrankedCard = ({ paymentRank }: Ranked) =>
  (paymentRank ?? CardRank.UNRANKED) >= CardRank.UNRANKED;
