/*
 * Shows the layout components by filling each with small labelled boxes, so that gaps, widths and
 * alignment can be seen. Nothing here has state; each story is fixed markup.
 */
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { FloatBox } from '@qvo/design-system/layout/FloatBox';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Row, Rows } from '@qvo/design-system/layout/Rows';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Tiles } from '@qvo/design-system/layout/Tiles';
import { Divider } from '@qvo/design-system/page/Divider';
import { PageDivider } from '@qvo/design-system/page/PageDivider';
import { Typography } from '@qvo/design-system/theme/Typography';

import { Stories, Story } from '../Story';

/**
 * The coloured ground makes the edges of the space a child receives visible, which bare text would
 * not.
 */
const Sample = ({ text }: { text: string }) => (
  <Box background="tokens.surface.brand" radius="md" padding={2}>
    <Typography type="body.sm">{text}</Typography>
  </Box>
);

/**
 * The labels name the sizing under test, so change a `sizing` prop and its `text` together. In the
 * Inline story the words are also the React keys and must stay distinct.
 */
export default function LayoutStories() {
  // The `{null}` in the first `Stack` shows whether an empty child gets a divider of its own.
  // `Rows` is given a height of 160 because "the remaining height" needs a total to be taken from.
  // Three tiles in two columns leave the second row half filled, which shows how a last single
  // tile is sized.
  return (
    <Stories>
      <Story name="Stack">
        <Stack space={2} divider={<Divider />}>
          <Sample text="first" />
          {null}
          <Sample text="last" />
        </Stack>
        <Stack horizontal space={2} align="center">
          <Sample text="beside" />
          <Sample text="each other" />
        </Stack>
      </Story>
      <Story name="Inline">
        <Inline space={2}>
          {['wraps', 'on to', 'as many', 'lines', 'as it', 'needs', 'for all'].map((text) => (
            <Sample key={text} text={text} />
          ))}
        </Inline>
      </Story>
      <Story name="Columns">
        <Columns space={2} alignY="center">
          <Column sizing="content">
            <Sample text="content" />
          </Column>
          <Column>
            <Sample text="the remaining width, on two lines where it must" />
          </Column>
          <Column sizing="1/4">
            <Sample text="1/4" />
          </Column>
        </Columns>
        <Columns space={2}>
          <Column sizing="1/2">
            <Sample text="1/2" />
          </Column>
          <Column sizing="1/2">
            <Sample text="1/2" />
          </Column>
        </Columns>
      </Story>
      <Story name="Rows">
        <Rows space={2} height={160}>
          <Row>
            <Sample text="the remaining height" />
          </Row>
          <Row sizing="content">
            <Sample text="content" />
          </Row>
        </Rows>
      </Story>
      <Story name="Tiles">
        <Tiles columns={2} space={2}>
          <Sample text="1" />
          <Sample text="2" />
          <Sample text="3" />
        </Tiles>
      </Story>
      <Story name="FloatBox">
        <Box height={80} border="tokens.border.default">
          <FloatBox top={10} right={10}>
            <Sample text="over the layout" />
          </FloatBox>
          <FloatBox fullWidth bottom={0} background="tokens.surface.success">
            <Typography type="body.sm">full width</Typography>
          </FloatBox>
        </Box>
      </Story>
      <Story name="PageDivider">
        <PageDivider />
      </Story>
    </Stories>
  );
}
