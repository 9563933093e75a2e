import { topLevelDomains } from './topLevelDomains';

/** Whether an email ends in a top-level domain that exists: it catches "gmail.con". */
export function isValidTLD(address: string): boolean {
  const ending = address.slice(address.lastIndexOf('.') + 1);
  return topLevelDomains.has(ending.trim().toLowerCase());
}
