/*
 * Turns a map of event names and kinds into an object of event factories. The kind picks a maker,
 * which is called with the event's name at once and leaves a function that takes the properties,
 * if any. The keys are worked out twice, by Pascal for the compiler and by factoryName at run
 * time, so the two have to change together.
 */
import {
  newAnalyticsEventFactory,
  newAnalyticsEventWithOptionalPropertiesFactory,
  newAnalyticsEventWithPropertiesFactory,
} from './newAnalyticsEvent';

const factoryMakers = {
  none: newAnalyticsEventFactory,
  properties: newAnalyticsEventWithPropertiesFactory,
  optional: newAnalyticsEventWithOptionalPropertiesFactory,
};

type Kind = keyof typeof factoryMakers;

type Pascal<Name extends string> = Name extends `${infer Piece}_${infer Rest}`
  ? `${Capitalize<Piece>}${Pascal<Rest>}`
  : Capitalize<Name>;

/**
 * The kind decides the signature too: an event marked 'none' gets a factory without parameters.
 */
type EventGroup<Kinds extends Record<string, Kind>> = {
  readonly [Name in keyof Kinds & string as `${Pascal<Name>}AnalyticsEvent`]: ReturnType<
    (typeof factoryMakers)[Kinds[Name]]
  >;
};

const factoryName = (event: string) =>
  event
    .split('_')
    .map((piece) => piece.charAt(0).toUpperCase() + piece.slice(1))
    .join('') + 'AnalyticsEvent';

/** Makes one factory for each event, named after it: "home_clicked" gives `HomeClickedAnalyticsEvent`. */
export const newAnalyticsEventGroup = <Kinds extends Record<string, Kind>>(kinds: Kinds) =>
  Object.fromEntries(
    Object.entries(kinds).map(([event, kind]) => [factoryName(event), factoryMakers[kind](event)]),
  ) as EventGroup<Kinds>;
