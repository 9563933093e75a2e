/*
 * Shows the card components of the design system on one gallery page, a named story for each
 * component or related group. The samples are mostly fixed props, chosen to put variants, disabled
 * states and long text side by side. Where a card has to answer a press, a small local component
 * owns the state and passes it down with its setter, so a press changes the state and the new
 * value comes back as a prop. The page component only mounts these and keeps no state itself.
 */
import { useState } from 'react';

import { BanknotesIcon, ChevronRightIcon, HomeIcon } from '@qvo/assets/icons';
import { Accordion } from '@qvo/design-system/cards/Accordion';
import { AppStoreLinks } from '@qvo/design-system/cards/AppStoreLinks';
import { BillConnectSelectedAddress } from '@qvo/design-system/cards/BillConnectSelectedAddress';
import { BillConnectSelectedAddressContainer } from '@qvo/design-system/cards/BillConnectSelectedAddressContainer';
import { BillerConnectionAddress } from '@qvo/design-system/cards/BillerConnectionAddress';
import { ListItem as BulletListItem } from '@qvo/design-system/cards/BulletListItem';
import { Card } from '@qvo/design-system/cards/Card';
import { ListItem } from '@qvo/design-system/cards/ListItem';
import { NumberedList } from '@qvo/design-system/cards/NumberedList';
import { PaymentScheduleCard } from '@qvo/design-system/cards/PaymentScheduleCard';
import { Pill } from '@qvo/design-system/cards/Pill';
import { SelectorCard } from '@qvo/design-system/cards/SelectorCard';
import { SimpleBanner } from '@qvo/design-system/cards/SimpleBanner';
import { StackCard } from '@qvo/design-system/cards/StackCard';
import { Surface } from '@qvo/design-system/cards/Surface';
import type { SurfaceProps } from '@qvo/design-system/cards/Surface';
import { ToggleCard } from '@qvo/design-system/cards/ToggleCard';
import { TransactionPill } from '@qvo/design-system/cards/TransactionPill';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';

import { Stories, Story } from '../Story';

/**
 * The element type is taken from the props of `Surface`, so a name that is not a variant fails to
 * compile. The reverse is not checked: a variant added to `Surface` appears here only once it is
 * added to the list. `brand-dark` is drawn apart from the loop because its label needs the on-dark
 * text colour, while the loop gives each label the default one. The names also serve as React
 * keys, so none may be repeated.
 */
const surfaces: SurfaceProps['variant'][] = [
  'base',
  'subdued',
  'outlined',
  'disabled',
  'brand',
  'critical',
  'success',
  'warning',
  'highlight',
];

/**
 * Shared by the samples that have to show wrapping: selector cards, list items, bullets, the
 * numbered list and the accordions. Keep it long enough to run over several lines, or those
 * stories no longer show how icons, badges and bullets line up beside tall text.
 */
const longText =
  'Each month we pay your property on the first, and you pay us back in two parts that suit your pay days.';

/**
 * Holds the on/off value for `ToggleCard`, which receives it as `status` and reports changes
 * through `setToggle`. The setter is passed on directly, so whatever the card hands to `setToggle`
 * becomes the next state. `statusLabel` is worked out from the same value in the same render, so
 * the word and the switch cannot disagree: true gives "On", false gives "Off".
 */
const SettingCard = () => {
  // Starts as true, so the story opens with the switch on and the label "On".
  const [status, setStatus] = useState(true);
  return (
    <ToggleCard
      status={status}
      setToggle={setStatus}
      header="Autopay"
      description="We collect each payment on its due date, so that you never miss one."
      statusLabel={status ? 'On' : 'Off'}
      Icon={BanknotesIcon}
      border
    />
  );
};

/**
 * Makes the first two cards behave as a single choice. They compare one shared string with their
 * own name instead of each keeping a boolean, so no more than one of them can be selected.
 * Pressing "Pay in full" sets `plan` to 'full'; on the next render `plan === 'split'` is false and
 * `plan === 'full'` is true, and the mark moves across without any code to clear the old card.
 */
const PlanCards = () => {
  // The state is inferred as a plain string, so the compiler does not catch a misspelled plan
  // name. The start value, the comparisons and the `setPlan` calls must use the same spelling, or
  // a card can never become selected.
  const [plan, setPlan] = useState('split');
  // The cards after the first two do not read `plan` and have no `onPress`, so their `selected`
  // value is fixed and pressing the others leaves them as they are. They cover combinations such
  // as disabled together with selected. The last two pass children in place of a label, to show a
  // card whose content comes from the caller.
  return (
    <Stack space={3}>
      <SelectorCard
        label="Split my rent"
        badge={<Pill label="Popular" />}
        subtext={longText}
        caption="$8.99 a month"
        leading={<HomeIcon />}
        selected={plan === 'split'}
        onPress={() => setPlan('split')}
        testID="plan-split"
      />
      <SelectorCard
        label="Pay in full"
        leading={<HomeIcon />}
        leadingSize="sm"
        alignContent="center"
        selected={plan === 'full'}
        onPress={() => setPlan('full')}
        testID="plan-full"
      />
      <SelectorCard label="Not offered here" subtext="Ask your property" disabled selected />
      <SelectorCard label="More about the plans" indicator="chevron" compact />
      <SelectorCard label="With a check mark" indicator="check" selected flatElevation />
      <SelectorCard selected>
        <Typography>{longText}</Typography>
      </SelectorCard>
      <SelectorCard disabled>
        <Typography>Disabled, with content of its own</Typography>
      </SelectorCard>
    </Stack>
  );
};

/**
 * Keeps no state here, so flipping the toggle or choosing a plan re-renders only `SettingCard` or
 * `PlanCards`. The pills for product and payment statuses are mapped from the values of the
 * generated status objects, so a status added to either schema shows up without an edit here. The
 * two maps are separate arrays, and React compares keys within one array only, so a status string
 * that occurs in both does not clash.
 */
export default function CardStories() {
  // The `{null}` between the two tiles of `StackCard` is what a conditional tile leaves behind
  // when its condition is false; keep it, since it shows how the stack treats an empty child.
  // Amounts such as "$925.00" are passed as finished text, so no formatting happens on this page.
  // The loading `PaymentScheduleCard` is given neither label nor amount, which shows that it can
  // be mounted before its data exists.
  return (
    <Stories>
      <SimpleBanner text="You are moving into The Lakeside Apartments at Golden Gate Park, San Francisco" />
      <Story name="Surface">
        <Inline space={2}>
          {surfaces.map((variant) => (
            <Surface key={variant} variant={variant} elevation="raised" padding={3}>
              <Typography type="body.sm">{variant}</Typography>
            </Surface>
          ))}
          <Surface variant="brand-dark" padding={3}>
            <Typography type="body.sm" color="tokens.text.onDark">
              brand-dark
            </Typography>
          </Surface>
        </Inline>
      </Story>
      <Story name="Card">
        <Card header={<Typography type="section.title">March</Typography>} withShadow>
          <Typography>With a header and a shadow</Typography>
        </Card>
        <Card color="tokens.surface.subdued" borderColor="tokens.border.pressed" selected>
          <Typography>Selected</Typography>
        </Card>
        <Card color="tokens.surface.subdued" borderRadius="xxxl" disabled>
          <Typography>Disabled</Typography>
        </Card>
      </Story>
      <Story name="StackCard">
        <StackCard>
          <StackCard.Tile>
            <ListItem label="Visa 4242" caption="Expires 12/28" trailing={<ChevronRightIcon />} />
          </StackCard.Tile>
          {null}
          <StackCard.Tile>
            <ListItem label="Add a card" trailing={<ChevronRightIcon />} />
          </StackCard.Tile>
        </StackCard>
      </Story>
      <Story name="ToggleCard">
        <SettingCard />
      </Story>
      <Story name="SelectorCard">
        <PlanCards />
      </Story>
      <Story name="Pill, TransactionPill">
        <Inline space={2}>
          <Pill label="New" />
          <Pill
            label="Bordered"
            backgroundColor="white"
            borderColor="black"
            color="tokens.text.default"
          />
          {Object.values(ProductConnectionStatus).map((status) => (
            <TransactionPill key={status} contentType="PRODUCT_STATUS" productStatus={status} />
          ))}
          {Object.values(PaymentStatusFullStatus).map((status) => (
            <TransactionPill key={status} contentType="PAYMENT_STATUS" paymentStatus={status} />
          ))}
          <TransactionPill contentType="REFER_A_FRIEND" creditAmountLabel="$25" />
          <TransactionPill contentType="SERVICE_ISSUE" serviceIssueText="Payment failed" />
        </Inline>
      </Story>
      <Story name="PaymentScheduleCard">
        <PaymentScheduleCard
          icon={<BanknotesIcon />}
          paymentStatusLabel="1st payment"
          subtext="Due March 1st"
          pillLabel="Today"
          paymentAmount="$925.00"
        />
        <PaymentScheduleCard
          paymentStatusLabel="2nd payment"
          paymentAmount="$925.00"
          paddingSize="spacing_25"
        />
        <PaymentScheduleCard isLoading />
      </Story>
      <Story name="ListItem">
        <ListItem
          leading={<HomeIcon />}
          leadingSize="sm"
          label="The Lakeside Apartments"
          caption={longText}
          badge={<Pill label="Due" />}
          trailing={<ChevronRightIcon />}
          onPress={() => undefined}
        />
        <ListItem variant="header" label="Payment methods" caption="Two cards" />
        <ListItem
          variant="body"
          label="Disabled"
          trailing={<Typography>$12.00</Typography>}
          disabled
        />
        <ListItem
          content={<Typography type="number">0123 4567</Typography>}
          leading={<HomeIcon />}
        />
      </Story>
      <Story name="ListItem with a bullet">
        <BulletListItem text="One line" />
        <BulletListItem text={longText} align="top" space={2} />
      </Story>
      <Story name="NumberedList">
        <NumberedList useDivider>
          <Typography>Open your rent portal.</Typography>
          <Typography>{longText}</Typography>
          <Typography>Come back here.</Typography>
        </NumberedList>
      </Story>
      <Story name="Accordion">
        <Accordion title="When is my rent paid?" defaultOpen testID="accordion-open">
          {longText}
        </Accordion>
        <Accordion title="What does it cost, and may I stop at any time?" testID="accordion">
          {longText}
        </Accordion>
        <Accordion title="Without a card" renderWithoutCard toggleIconTopRight={false}>
          {longText}
        </Accordion>
        <Accordion title="Disabled" disabled />
      </Story>
      <Story name="Selected address">
        <BillConnectSelectedAddressContainer>
          <BillerConnectionAddress
            billerConnection={{
              billerContactName: '',
              propertyName: 'The Lakeside Apartments at Golden Gate Park',
              billerAddress: {
                addressLine1: '500 Market Street',
                addressLine2: 'Unit 12',
                city: 'San Francisco',
                state: 'CA',
                zipCode: '94105',
              },
            }}
          />
        </BillConnectSelectedAddressContainer>
        <BillConnectSelectedAddressContainer variant="subdued">
          <BillConnectSelectedAddress
            variant="subdued"
            title="The Lakeside Apartments"
            addressLine1="500 Market Street"
            addressLine2="San Francisco, CA 94105"
          />
        </BillConnectSelectedAddressContainer>
      </Story>
      <Story name="AppStoreLinks">
        <AppStoreLinks
          message="Get the app to see your next payment"
          pageName="gallery"
          backgroundColor="#F6F7F8"
        />
      </Story>
    </Stories>
  );
}
