/*
 * Tests which props the confetti view rejects, when it shows its pieces and how it treats reduced
 * motion. Each piece is replaced by a mock that records its props, so no animation runs.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useReducedMotion } from 'react-native-reanimated';

import { ConfettiView } from './ConfettiView';
import type { ConfettiPieceType } from './confettiPieces';

/**
 * Jest hoists the mock factories and lets them refer to outer variables only if the names start
 * with "mock".
 */
const mockInfo = jest.fn();
const mockPiece = jest.fn((_piece: { type: string; containerWidth: number }) => null);

jest.mock('@qvo/utils/logger', () => ({
  // The view asks for its logger while it is being imported, before mockInfo has a value, so the
  // lookup is put off until a line is logged.
  getLogger: () => ({ info: (...line: unknown[]) => mockInfo(...line) }),
}));
jest.mock('react-native-reanimated', () => ({
  ...jest.requireActual('react-native-reanimated'),
  useReducedMotion: jest.fn(),
}));
jest.mock('./confettiPieces', () => ({
  ...jest.requireActual('./confettiPieces'),
  ConfettiPiece: (piece: { type: string; containerWidth: number }) => mockPiece(piece),
}));

const container = () =>
  screen.queryByTestId('confetti-view-container', { includeHiddenElements: true });

/**
 * Sends the layout event that a device would, and returns the props of the pieces drawn in
 * response.
 */
function layOut(width: number) {
  mockPiece.mockClear();
  const layout = { x: 0, y: 0, width, height: 600 };
  fireEvent(container()!, 'layout', { nativeEvent: { layout } });
  return mockPiece.mock.calls.map(([piece]) => piece);
}

beforeEach(() => {
  mockInfo.mockClear();
  jest.mocked(useReducedMotion).mockReturnValue(false);
});

it.each([{ count: 0 }, { count: -1 }, { pieceTypes: [] }])(
  'refuses %j, also under reduced motion',
  (props) => {
    jest.spyOn(console, 'error').mockImplementation();
    // Proves that the props are checked before the early return for reduced motion.
    jest.mocked(useReducedMotion).mockReturnValue(true);
    expect(() => render(<ConfettiView {...props} />)).toThrow(
      'Invalid props passed to ConfettiView',
    );
  },
);

it('shows its pieces once it knows its size, and keeps their types when that changes', () => {
  const pieceTypes: ConfettiPieceType[] = ['star', 'sparkleWhite', 'sparkleRaverezav'];
  mockPiece.mockClear();
  render(<ConfettiView count={20} pieceTypes={pieceTypes} />);
  expect(mockPiece).not.toHaveBeenCalled();

  const narrow = layOut(300);
  expect(narrow).toHaveLength(20);
  const wide = layOut(500);
  expect(wide.map((piece) => piece.containerWidth)).toEqual(Array(20).fill(500));
  // A new random deal of 20 pieces from three types would match only once in 3^20 times, so
  // equality shows that the first deal was kept.
  expect(wide.map((piece) => piece.type)).toEqual(narrow.map((piece) => piece.type));
});

it('shows nothing under reduced motion, unless told to ignore the setting', () => {
  jest.mocked(useReducedMotion).mockReturnValue(true);
  const { rerender } = render(<ConfettiView />);
  expect(container()).toBeNull();
  expect(mockInfo).toHaveBeenCalledTimes(1);

  rerender(<ConfettiView respectAccessibilityInfoIsReduceMotionEnabled={false} />);
  expect(container()).toBeTruthy();
});
