/*
 * Renders one small centred legal text from the billsLanding translations. The translation decides
 * where the link goes: the part it wraps in an orvaLink tag becomes the pressable text, so a key
 * passed in here needs that tag for the link to show.
 */
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { openUrl } from '@qvo/utils/links/openUrl';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

interface Props {
  i18nKey: string;
  linkTestID: string;
}

/** Names the bank that issues the credit line, with a link to the home page. */
export const Disclosure = ({ i18nKey, linkTestID }: Props) => (
  <Typography type="label.sm" color="tokens.text.subdued" align="center">
    <Trans
      ns="billsLanding"
      i18nKey={i18nKey}
      components={{
        orvaLink: (
          <LinkText
            inline
            type="label.sm"
            onPress={() => openUrl(OrvaLink.HOME)}
            testID={linkTestID}
          />
        ),
      }}
    />
  </Typography>
);
