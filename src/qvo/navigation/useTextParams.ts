import { useRoute } from 'expo-router/react-navigation';

/**
 * The current route's parameters exactly as they were pushed; a repeated one is a list. Use this
 * instead of `useLocalSearchParams`, which decodes them a second time and corrupts any "%".
 */
export function useRawParams(): Readonly<Record<string, unknown>> {
  return (useRoute().params ?? {}) as Record<string, unknown>;
}

/** The route's parameters as strings: the first of a repeated one, undefined for anything else. */
export function useTextParams() {
  return toTextParams(useRawParams());
}

export function toTextParams(params: object): Readonly<Record<string, string | undefined>> {
  return Object.fromEntries(
    Object.entries(params).map(([name, value]) => {
      const first: unknown = Array.isArray(value) ? value[0] : value;
      return [name, typeof first === 'string' ? first : undefined];
    }),
  );
}

/** Parses a numeric id from a parameter. Undefined when it is zero or does not start with a digit. */
export function parseId(text: string | undefined): number | undefined {
  return parseInt(text ?? '', 10) || undefined;
}
