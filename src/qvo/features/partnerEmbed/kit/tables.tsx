/*
 * Renders rows as a plain table or as a timeline with a marker column. Both tables first pass
 * their children through `newChildMapper`, which rejects anything but a row and derives test IDs
 * from the table's ID and the row's position. The timeline then splits the rows into steps and
 * static trailing rows, which decides the markers and the gaps between them.
 */
import { Children, cloneElement, Fragment, isValidElement, type ReactNode } from 'react';

import { TimelineEllipsisIcon } from '@qvo/assets/partnerIcons';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';

import { palette } from './palette';
import { TableRow, type TableRowProps } from './TableRow';
import { TextOrContent } from './TextOrContent';

/**
 * Circles, placeholders and gaps share this size, so rows with and without a circle stay aligned.
 */
const MARKER_SIZE = 12;

/**
 * Plain strings get the partner's type, with the number style on the right; other content passes
 * through `TextOrContent` unchanged.
 */
const DataTableRow = ({ left, right, testID }: TableRowProps) => (
  <TableRow
    left={<TextOrContent>{left}</TextOrContent>}
    right={<TextOrContent type="number">{right}</TextOrContent>}
    testID={testID}
  />
);

/**
 * Both tables call this after `Children.toArray`, which drops null and boolean children.
 * Conditional rows are therefore allowed, and the index counts only the children that remain.
 */
const newChildMapper = (testID: string) => (child: ReactNode, index: number) => {
  if (
    !isValidElement<TableRowProps>(child) ||
    (child.type !== TableRow && child.type !== DataTableRow)
  ) {
    throw new Error(
      `Table children must be either a TableRow or a DataTableRow component; encountered error with child at index ${index}`,
    );
  }
  // In table "t" the first row gets "t-row-0" and its element "t-row-0-child", unless that element
  // brought its own test ID.
  const rowTestID = `${testID}-row-${index}`;
  return {
    rowTestID,
    child: cloneElement(child, { testID: child.props.testID ?? `${rowTestID}-child` }),
  };
};

interface TableProps {
  children: ReactNode;
  testID: string;
}

export function DataTable({ children, testID }: TableProps) {
  return (
    <Stack space={2} testID={testID}>
      {Children.toArray(children)
        .map(newChildMapper(testID))
        .map(({ rowTestID, child }) => (
          <Box key={rowTestID} width="100%" testID={rowTestID}>
            {child}
          </Box>
        ))}
    </Stack>
  );
}

DataTable.Row = DataTableRow;

/**
 * An inactive circle has only an outline; the active one is filled in its border color.
 */
function TimelineCircle({ isActive, testID }: { isActive: boolean; testID: string }) {
  const look = isActive
    ? { borderColor: palette.action.primary, backgroundColor: palette.action.primary }
    : { borderColor: palette.border.default };
  return (
    <Box testID={testID}>
      <Box
        width={MARKER_SIZE}
        height={MARKER_SIZE}
        radius="full"
        style={[{ borderWidth: 1 }, look]}
        testID={`${testID}-view`}
      />
    </Box>
  );
}

interface TimelineTableProps extends TableProps {
  /**
   * Zero-based among the rendered rows. An index that matches no step leaves all circles inactive.
   */
  activeIndex: number;
  /** How many rows at the end are not steps of the timeline and get no circle. */
  staticTrailingRowCount?: number;
}

export function TimelineTable({
  children,
  activeIndex,
  staticTrailingRowCount = 0,
  testID,
}: TimelineTableProps) {
  const rows = Children.toArray(children).map(newChildMapper(testID));
  // Steps come first, so a row is a step when its index is below this count. If the static count
  // reaches the number of rows, no circles are drawn.
  const stepCount = rows.length - staticTrailingRowCount;

  // `next` is the index of the row below the gap. With four rows and one static, `stepCount` is 3:
  // gaps before rows 1 and 2 get an ellipsis, the gap before row 3 is a blank spacer, and nothing
  // follows the last row.
  const renderGap = (id: string, next: number) => {
    if (next === rows.length) return null;
    if (next >= stepCount) return <Box height={MARKER_SIZE} testID={`${id}-static-spacer-row`} />;
    return (
      <Box width={MARKER_SIZE} alignX="center" testID={`${id}-separator-row`}>
        <TimelineEllipsisIcon color={palette.icon.subdued} testID={`${id}-ellipsis-icon`} />
      </Box>
    );
  };

  return (
    <Box testID={testID}>
      {rows.map(({ rowTestID, child }, index) => {
        // All marker and gap IDs start with this, such as "t-row-0-timeline-circle".
        const id = `${rowTestID}-timeline`;
        return (
          <Fragment key={id}>
            <Stack horizontal space={3} align="center" testID={`${id}-row`}>
              {index < stepCount ? (
                <TimelineCircle isActive={index === activeIndex} testID={`${id}-circle`} />
              ) : (
                <Box width={MARKER_SIZE} height={MARKER_SIZE} testID={`${id}-placeholder`} />
              )}
              <Box sizing="fluid" testID={`${id}-child`}>
                {child}
              </Box>
            </Stack>
            {renderGap(id, index + 1)}
          </Fragment>
        );
      })}
    </Box>
  );
}
