/** The type of an action that a creator gives while its feature is off. The store leaves it unsent. */
export const NO_ACTION = '';

/**
 * Every action type of the app, with the fields that its actions carry.
 * Each feature's `actions.ts` adds its own lines: `declare module '#/core/state/actions' { interface ActionFields { … } }`.
 */
export interface ActionFields {
  [NO_ACTION]: NoFields;
}

export type NoFields = unknown;

/** The fields of a request's two outcomes. */
export type Success<Data = unknown> = { data: Data };
export type Failure = { error: unknown };

export type ActionType = keyof ActionFields;

type Flat<Fields> = { [Key in keyof Fields]: Fields[Key] };

/** The action of one type, or of any of several. */
export type Action<Type extends ActionType> = {
  [Each in Type]: Flat<{ type: Each } & ActionFields[Each]>;
}[Type];

/** For what takes actions. As a creator's return type it is too large for the compiler. */
export type AppAction = Action<ActionType>;

export const action = <Type extends ActionType>(
  type: Type,
  ...[fields]: NoFields extends ActionFields[Type] ? [] : [fields: ActionFields[Type]]
) => ({ ...(fields as object), type }) as Action<Type>;
