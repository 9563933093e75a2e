const PLACEHOLDER = /\{\{([\s\S]+?)\}\}/g;

/** Fills each `{{dotted.path}}` of a document. Values go in as they are: escape them for a page. */
export function interpolate(document: string, values: unknown): string {
  return document.replace(PLACEHOLDER, (_, path: string) => {
    const value = path.split('.').reduce(readField, values);
    return value === null || typeof value === 'object' ? '' : String(value ?? '');
  });
}

function readField(from: unknown, name: string): unknown {
  const isRecord = typeof from === 'object' && from !== null && !Array.isArray(from);
  return isRecord && Object.hasOwn(from, name)
    ? (from as Record<string, unknown>)[name]
    : undefined;
}
