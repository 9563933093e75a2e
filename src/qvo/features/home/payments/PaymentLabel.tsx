/*
 * Renders a label and, below it, a caption if there is one; an empty caption adds no element. The
 * subdued flag affects only the label, since the caption is subdued anyway.
 */
import { Typography } from '@qvo/design-system/theme/Typography';

interface Props {
  label?: string;
  caption?: string;
  subdued?: boolean;
  labelTestID?: string;
  captionTestID?: string;
}

export function PaymentLabel({ label, caption, subdued, labelTestID, captionTestID }: Props) {
  return (
    <>
      <Typography color={subdued ? 'tokens.text.subdued' : undefined} testID={labelTestID}>
        {label}
      </Typography>
      {caption ? (
        <Typography type="body.md" color="tokens.text.subdued" testID={captionTestID}>
          {caption}
        </Typography>
      ) : null}
    </>
  );
}
