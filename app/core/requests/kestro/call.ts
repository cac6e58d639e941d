/** What a validator of the schema library offers here. */
export interface Schema<Value = unknown> {
  is(value: unknown): value is Value;
}

/** A schema of a record; `schema` holds its fields by name. */
export interface RecordSchema<Value = unknown> extends Schema<Value> {
  schema: object;
}

/** One declared answer of a call. It recognises real answers, and can stand in for one in debug mode. */
export interface Scenario<Body = unknown, Primary extends boolean = boolean> {
  name: string;
  /** Marks the one success answer of a call. */
  primary?: Primary;
  /** An answer without a schema may have any body. */
  schema?: Schema<Body>;
  response?: {
    /** 200 when it isn't given. */
    status?: number;
    /** An example. */
    body?: unknown;
  };
}

export interface CallDefinition {
  name: string;
  /** Relative to the client's base. A segment that begins with a colon is filled from the input. */
  url: string;
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  urlParamSchema?: RecordSchema;
  urlQuerySchema?: RecordSchema;
  requestSchema?: RecordSchema;
  scenarios: readonly Scenario[];
}

export const createScenario = <Body = unknown, const Primary extends boolean = false>(
  scenario: Scenario<Body, Primary>,
) => scenario;

export const createCall = <Definition extends CallDefinition>(call: Definition) => call;

type SuccessBody<AnyScenario> = AnyScenario extends Scenario<infer Body, true> ? Body : never;

/** Body of a call's success answer. */
export type BodyOf<Call extends CallDefinition> = SuccessBody<Call['scenarios'][number]>;

type UrlParams<Call> = Call extends { urlParamSchema: Schema<infer Fields> } ? Fields : unknown;
type UrlQuery<Call> = Call extends { urlQuerySchema: Schema<infer Fields> } ? Fields : unknown;
type RequestBody<Call> = Call extends { requestSchema: Schema<infer Fields> } ? Fields : unknown;

/** The one flat record that a call is given: its URL parameters, query and body fields. */
export type InputOf<Call> = UrlParams<Call> & UrlQuery<Call> & RequestBody<Call>;
