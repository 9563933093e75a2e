import { useRoute } from 'expo-router/react-navigation';

/**
 * The parameters of the current route, as they were pushed. The router's own hook decodes them once
 * more, which changes a typed "%". Whatever is not a text counts as absent; of a list the first counts.
 */
export function useTextParams(): Readonly<Record<string, string | undefined>> {
  const params = useRoute().params ?? {};
  return Object.fromEntries(
    Object.entries(params).map(([name, value]) => {
      const first: unknown = Array.isArray(value) ? value[0] : value;
      return [name, typeof first === 'string' ? first : undefined];
    }),
  );
}

/** An id that travels as text; absent when the text does not begin with digits, or is zero. */
export function parseId(text: string | undefined): number | undefined {
  return parseInt(text ?? '', 10) || undefined;
}
