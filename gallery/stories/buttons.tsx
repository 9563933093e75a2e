/*
 * Shows the button family and its relatives on one gallery page, for judging by eye. The main
 * Button gets a full grid of types, colours and states, built from lists; the other components get
 * hand-picked examples. Most examples have no press handler, because their looks are the point.
 * Two small components exist only to make a story live: one triggers a toast, the other moves a
 * progress bar.
 */
import { useState } from 'react';

import { CloseIcon, CopyIcon, HomeIcon, PlusIcon } from '@qvo/assets/icons';
import { AnimatedIconButton } from '@qvo/design-system/buttons/AnimatedIconButton';
import { Button } from '@qvo/design-system/buttons/Button';
import { buttonLooks } from '@qvo/design-system/buttons/buttonLooks';
import type { ButtonColor, ButtonType } from '@qvo/design-system/buttons/buttonLooks';
import { CircleIcon } from '@qvo/design-system/buttons/CircleIcon';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { ContextualToast } from '@qvo/design-system/buttons/ContextualToast';
import type { ToastTriggerProps } from '@qvo/design-system/buttons/ContextualToast';
import { CopyLinkButton } from '@qvo/design-system/buttons/CopyLinkButton';
import { FullScreenLoadingSpinnerWithText } from '@qvo/design-system/buttons/FullScreenLoadingSpinnerWithText';
import { IconButton } from '@qvo/design-system/buttons/IconButton';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { ProgressBar } from '@qvo/design-system/buttons/ProgressBar';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Inline } from '@qvo/design-system/layout/Inline';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { Stories, Story } from '../Story';

/**
 * Read once as the module loads, for the props below that take a colour value instead of a token's
 * name.
 */
const { tokens } = getTheme().colors;
/**
 * Taken from the looks themselves, so a colour added there gets its row in each type without a
 * change here. The cast is needed because Object.keys returns plain strings.
 */
const colors = Object.keys(buttonLooks) as ButtonColor[];
/**
 * Puts a space before each capital, where $& stands for the matched letter: "jewelPurple" becomes
 * "jewel Purple". The capital stays.
 */
const toWords = (name: string) => name.replace(/[A-Z]/g, ' $&');
/**
 * Written out by hand, unlike the colours: a new type appears in the gallery only once it is added
 * here.
 */
const types: ButtonType[] = ['default', 'outline', 'minimal', 'bordered'];

/**
 * The story renders it without props inside ContextualToast, so showToast has to come from that
 * parent.
 */
const CopyNumber = ({ showToast }: ToastTriggerProps) => (
  <IconButton Icon={CopyIcon} onPress={showToast} accessibilityLabel="Copy number" />
);

/**
 * Starts partly filled and adds 0.35 with each press. Once the value has reached 1, the next press
 * returns it to 0. From 0 the presses give 0.35, 0.7 and about 1.05, so the bar is also shown a
 * value above 1.
 */
const MovingBar = () => {
  const [progress, setProgress] = useState(0.3);
  return (
    <>
      <ProgressBar progress={progress} width="100%" />
      <LinkButton
        size="sm"
        label="Move on"
        onPress={() => setProgress(progress >= 1 ? 0 : progress + 0.35)}
      />
    </>
  );
};

/**
 * Each row of the grid holds one colour as enabled, disabled and loading, which makes a state that
 * looks wrong in one colour easy to spot. The button with only an icon carries an
 * accessibilityLabel, since it has no text to be read out. The very long label shows how a button
 * copes with more text than fits on a line. The full-screen spinner sits in a box 200 high, which
 * gives it a bounded area within the page.
 */
export default function ButtonStories() {
  return (
    <Stories>
      {types.map((type) => (
        <Story key={type} name={`Button, type ${type}`}>
          {colors.map((color) => (
            <Columns key={color} space={2}>
              <Column>
                <Button label={toWords(color)} color={color} type={type} />
              </Column>
              <Column>
                <Button label="disabled" color={color} type={type} disabled />
              </Column>
              <Column sizing="1/4">
                <Button label="loading" color={color} type={type} loading />
              </Column>
            </Columns>
          ))}
        </Story>
      ))}
      <Story name="Button, sizes and icons">
        <Button label="Default size" Icon={PlusIcon} />
        <Button label="Size md" size="md" Icon={PlusIcon} iconPosition="right" />
        <Button label="Size sm" size="sm" />
        <Button label="Size sm" size="sm" Icon={PlusIcon} />
        <Button Icon={PlusIcon} accessibilityLabel="Add" />
        <Button label="Pay the whole balance and all fees of this month with the card on file" />
      </Story>
      <Story name="IconButton">
        <Inline space={4}>
          <IconButton Icon={CopyIcon} accessibilityLabel="Copy" />
          <IconButton Icon={CopyIcon} size="sm" accessibilityLabel="Copy" />
          <IconButton Icon={CopyIcon} loading accessibilityLabel="Copy" />
        </Inline>
      </Story>
      <Story name="LinkButton">
        <Inline space={4}>
          <LinkButton label="default" />
          <LinkButton label="primary" color="primary" />
          <LinkButton label="secondary" color="secondary" />
          <LinkButton label="destructive" color="destructive" />
          <LinkButton label="jewelPurple" color="jewelPurple" />
          <LinkButton label="disabled" disabled />
          <LinkButton label="loading" loading />
          <LinkButton label="dotted" dashStyle="dotted" />
          <LinkButton label="small" size="sm" />
          <LinkButton label="with icon" leftIcon={<PlusIcon width={16} height={16} />} />
        </Inline>
      </Story>
      <Story name="LinkText">
        <Typography>
          By going on you accept the <LinkText inline>terms of service</LinkText> and the{' '}
          <LinkText inline>privacy policy</LinkText>, which tell what we do with your data.
        </Typography>
        <LinkText>Learn more</LinkText>
      </Story>
      <Story name="CopyLinkButton">
        <CopyLinkButton
          link="https://orva.example/invite/a-long-code-that-fades-out"
          backgroundColor="tokens.surface.brand.subdued"
          testID="copy-link"
        />
        <Box height={48} />
      </Story>
      <Story name="ContextualToast">
        <ContextualToast
          translationNamespace="common"
          translationKey="copiedToastLabel"
          position="top"
          duration={0}
          testID="copy-number"
        >
          <CopyNumber />
        </ContextualToast>
      </Story>
      <Story name="AnimatedIconButton, CircleIcon, CircleIconButton">
        <Inline space={4} alignY="center">
          <AnimatedIconButton icon={HomeIcon} label="Home" showBadge />
          <AnimatedIconButton icon={HomeIcon} iconColor={tokens['icon.subdued']} label="Home" />
          <CircleIcon icon={HomeIcon} backgroundColor={tokens['surface.brand']} />
          <CircleIconButton
            icon={CloseIcon}
            backgroundColor={tokens['surface.subdued']}
            accessibilityLabel="Close"
          />
          <CircleIconButton
            icon={CloseIcon}
            backgroundColor={tokens['surface.subdued']}
            accessibilityLabel="Close"
            disabled
          />
        </Inline>
      </Story>
      <Story name="LoadingSpinner">
        <Inline space={4} alignY="center">
          <LoadingSpinner size="xs" />
          <LoadingSpinner size="sm" />
          <LoadingSpinner size="md" />
          <LoadingSpinner size="sm" color="dark" />
        </Inline>
        <Box height={200}>
          <FullScreenLoadingSpinnerWithText text="Looking for your home" />
        </Box>
      </Story>
      <Story name="ProgressBar">
        <MovingBar />
        <ProgressBar progress={1} showColorChangeWhenComplete />
        <ProgressBar progress={0} />
      </Story>
    </Stories>
  );
}
