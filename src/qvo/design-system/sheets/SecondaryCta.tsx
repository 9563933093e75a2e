import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';

interface Props {
  label: string;
  onPress: () => void;
  testID?: string;
  asLink?: boolean;
}

/** The secondary action of a feedback screen or modal, as a link or as a button. */
export const SecondaryCta = ({ asLink = false, ...props }: Props) =>
  asLink ? <LinkButton {...props} /> : <Button {...props} color="secondary" />;
