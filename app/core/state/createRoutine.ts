const STAGES = ['trigger', 'request', 'success', 'failure', 'fulfill'] as const;

type Stage = (typeof STAGES)[number];
type PayloadCreator = (...args: never[]) => unknown;
type PayloadCreators = Partial<Record<Stage, PayloadCreator>>;

type RoutineAction<Type, Payload> = {
  type: Type;
  payload: Payload;
};

type ActionCreator<Type, Creator> = Creator extends (...args: infer Args) => infer Payload
  ? (...args: Args) => RoutineAction<Type, Payload>
  : (payload?: unknown) => RoutineAction<Type, unknown>;

type CreatorOf<Creators, Name extends Stage> = Creators extends PayloadCreator
  ? Creators
  : Name extends keyof Creators
    ? Creators[Name]
    : undefined;

type TypeOf<Prefix extends string, Name extends Stage> = `${Prefix}/${Uppercase<Name>}`;

type Routine<Prefix extends string = string, Creators = undefined> = {
  [Name in Stage as Uppercase<Name>]: TypeOf<Prefix, Name>;
} & {
  [Name in Stage]: ActionCreator<TypeOf<Prefix, Name>, CreatorOf<Creators, Name>>;
};

type AnyRoutine = Record<Stage, (...args: never[]) => RoutineAction<string, unknown>>;

/** A routine's lines in the table of actions: `interface ActionFields extends RoutineFields<typeof x> {}`. */
export type RoutineFields<Of extends AnyRoutine> = {
  [Name in Stage as ReturnType<Of[Name]>['type']]: { payload: ReturnType<Of[Name]>['payload'] };
};

const first = (payload?: unknown) => payload;

/**
 * The action types and creators of one operation: `X.TRIGGER` is "prefix/TRIGGER", `X.trigger(…)` makes its action.
 * A payload creator gets the arguments of its stage's action creator; a stage without one takes its first
 * argument as the payload. One function in place of the record serves every stage.
 */
export const createRoutine = <
  Prefix extends string,
  Creators extends PayloadCreators | PayloadCreator | undefined = undefined,
>(
  prefix: Prefix,
  payloadCreators?: Creators,
): Routine<Prefix, Creators> => {
  const members = STAGES.flatMap(stage => {
    const type = `${prefix}/${stage.toUpperCase()}`;
    const creator =
      typeof payloadCreators === 'function' ? payloadCreators : payloadCreators?.[stage];
    const toPayload = (creator ?? first) as (...args: unknown[]) => unknown;
    const create = (...args: unknown[]) => ({ type, payload: toPayload(...args) });
    return [
      [stage.toUpperCase(), type],
      [stage, create],
    ];
  });
  return Object.fromEntries(members);
};
