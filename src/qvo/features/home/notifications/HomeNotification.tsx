/*
 * Adapts ServiceIssue for home: texts pass through unchanged, and leftCtaAction becomes the press
 * handler of the left button.
 */
import { ServiceIssue, type ServiceIssueProps } from '@qvo/features/serviceIssues/ServiceIssue';

interface Props extends Pick<ServiceIssueProps, 'translationKeys' | 'translationNamespace'> {
  leftCtaAction: () => void;
}

export function HomeNotification({ leftCtaAction, ...texts }: Props) {
  return (
    <ServiceIssue {...texts} leftCTA={{ onPress: leftCtaAction }} testID="home-notification" />
  );
}
