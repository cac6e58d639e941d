const STAGES = ['trigger', 'request', 'success', 'failure', 'fulfill'] as const;

type Stage = (typeof STAGES)[number];
type PayloadCreator = (...args: never[]) => unknown;
type PayloadCreators = Partial<Record<Stage, PayloadCreator>>;

type RoutineAction<Payload> = {
  type: string;
  payload: Payload;
};

type ActionCreator<Creator> = Creator extends (...args: infer Args) => infer Payload
  ? (...args: Args) => RoutineAction<Payload>
  : <Payload = undefined>(payload?: Payload) => RoutineAction<Payload>;

type CreatorOf<Creators, Name extends Stage> = Creators extends PayloadCreator
  ? Creators
  : Name extends keyof Creators
    ? Creators[Name]
    : undefined;

export type Routine<Creators = undefined> = Record<Uppercase<Stage>, string> & {
  [Name in Stage]: ActionCreator<CreatorOf<Creators, Name>>;
};

const first = (payload?: unknown) => payload;

/**
 * The action types and creators of one operation: `X.TRIGGER` is "prefix/TRIGGER", `X.trigger(…)` makes its action.
 * A payload creator gets the arguments of its stage's action creator; a stage without one takes its first
 * argument as the payload. One function in place of the record serves every stage.
 */
export const createRoutine = <
  Creators extends PayloadCreators | PayloadCreator | undefined = undefined,
>(
  prefix: string,
  payloadCreators?: Creators,
): Routine<Creators> => {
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
