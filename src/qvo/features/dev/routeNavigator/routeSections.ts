import { Screens } from '@qvo/navigation/types';

export interface RouteEntry {
  name: string;
  value: string;
}

const ROUTES: RouteEntry[] = Object.entries(Screens).map(([name, value]) => ({ name, value }));

/** `DEV_AUTH` becomes "Dev Auth". */
export const formatRouteName = (name: string) =>
  name
    .split('_')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

function filterScreensByQuery(entries: RouteEntry[], query: string) {
  const wanted = query.trim().toLowerCase();
  return entries.filter(({ name, value }) =>
    [name, value, value.replaceAll('-', '')].some((text) => text.toLowerCase().includes(wanted)),
  );
}

function groupScreensByPrefix(entries: RouteEntry[]) {
  const groups = new Map<string, RouteEntry[]>();
  for (const entry of entries) {
    const [prefix = ''] = entry.name.split('_');
    groups.set(prefix, [...(groups.get(prefix) ?? []), entry]);
  }
  return [...groups];
}

export const getSectionsData = (query: string) =>
  groupScreensByPrefix(filterScreensByQuery(ROUTES, query)).map(([prefix, data]) => ({
    title: formatRouteName(prefix),
    data,
  }));

/** A blank text means no params. */
export function parseParams(text: string): { params?: Record<string, string>; error?: string } {
  if (!text.trim()) return {};
  try {
    const params = JSON.parse(text);
    const isObject = typeof params === 'object' && params !== null && !Array.isArray(params);
    return isObject ? { params } : { error: 'Params must be a JSON object' };
  } catch {
    return { error: 'Invalid JSON format' };
  }
}
