/*
 * Renders a translated list of questions as accordions inside one card. The caller picks the list
 * by namespace and key, may supply elements for markup in the answers, and may be told which
 * question was opened.
 */
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';

import { Accordion } from '@qvo/design-system/cards/Accordion';
import { Card } from '@qvo/design-system/cards/Card';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

const { stacks } = getTheme().spacing;

interface Props {
  namespace: string;
  /** Of a list of questions and answers. */
  faqsKey: string;
  /** Elements for the markup in the answers. */
  components?: Record<string, ReactElement>;
  /**
   * Gets the position in the translated list, counting from zero. Closing an item does not call
   * it, while opening the same item again does.
   */
  onOpen?: (index: number) => void;
  testID: string;
  /** Followed by the item's index. */
  itemTestID: string;
}

/** Questions that open to their answers. */
export function FaqCard({ namespace, faqsKey, components, onOpen, testID, itemTestID }: Props) {
  const { t } = useTranslation(namespace);
  // With returnObjects the translation function returns the list itself instead of a string. The
  // cast is not checked at run time, so the key must point to an array of question and answer
  // pairs, or the map below fails. Questions serve as React keys and must differ within a list.
  const faqs = t(faqsKey, { returnObjects: true }) as { question: string; answer: string }[];
  return (
    <Card testID={testID}>
      <Stack space={stacks.spacing_100} divider={<Divider />}>
        {faqs.map(({ question, answer }, index) => (
          <Accordion
            key={question}
            title={<Typography type="header.sm">{question}</Typography>}
            renderWithoutCard
            toggleIconTopRight
            onPress={(isOpen) => isOpen && onOpen?.(index)}
            testID={`${itemTestID}-${index}`}
          >
            <Box paddingTop={stacks.spacing_50}>
              <Typography>
                <Trans components={components}>{answer}</Trans>
              </Typography>
            </Box>
          </Accordion>
        ))}
      </Stack>
    </Card>
  );
}
