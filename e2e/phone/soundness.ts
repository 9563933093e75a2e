import { screen } from '@testing-library/react-native';
import type { ReactTestRendererNode } from 'react-test-renderer';

const TEXT_HOSTS = /Text|TSpan/;

/** Android crashes on a string outside `Text`, which the browser and Jest render without a word. */
function findBareStrings(node: ReactTestRendererNode): string[] {
  if (typeof node === 'string') return [node];
  return TEXT_HOSTS.test(node.type) ? [] : (node.children ?? []).flatMap(findBareStrings);
}

/** Call it at the top of a file. The returned check fails on a React error or a bare string. */
export function watchForFaults() {
  const errors: string[] = [];
  beforeEach(() => {
    errors.length = 0;
    jest.spyOn(console, 'error').mockImplementation((...parts: unknown[]) => {
      const text = parts
        .map((part) => (part instanceof Error ? part.stack : String(part)))
        .join(' ');
      if (!text.includes('not wrapped in act')) errors.push(text.slice(0, 1_000));
    });
  });

  return function expectSoundScreen() {
    expect(errors).toEqual([]);
    expect([screen.toJSON() ?? []].flat().flatMap(findBareStrings)).toEqual([]);
  };
}
