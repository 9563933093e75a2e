/**
 * Builds the addresses of a biller's images from its ids and the base URL.
 */
export type BillerAssetId = number | string | null | undefined;

export interface BillerImageUrls {
  iconRound40?: string;
  iconRound80?: string;
  banner330?: string;
}

/** Empty without a biller id or a base URL. */
export function getBillerImageUrls(
  billerId: BillerAssetId,
  aggregateId: BillerAssetId,
  assetsBaseUrl: string | undefined,
): BillerImageUrls {
  // An id of 0 also counts as missing.
  if (!billerId || !assetsBaseUrl) return {};
  // Encoding keeps a slash inside an id from adding a folder level. Biller 12 with aggregate 7
  // gives the folder 12/7, without an aggregate just 12.
  const ids = (aggregateId ? [billerId, aggregateId] : [billerId]).map(encodeURIComponent);
  const folder = [assetsBaseUrl, ...ids].join('/');
  return {
    iconRound40: `${folder}/icon_round_40x40.svg`,
    iconRound80: `${folder}/icon_round_80x80.svg`,
    banner330: `${folder}/banner_330x32.svg`,
  };
}
