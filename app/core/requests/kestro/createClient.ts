import { isMarkup, readText } from '../transport';
import { encodeSegment, toQuery } from '../urlParts';
import type { UrlValue } from '../urlParts';
import type { BodyOf, CallDefinition, InputOf, RecordSchema } from './call';
import type { KestroFetch } from './createFetch';
import { KnownError, UnknownScenario } from './errors';

interface CallResult<Body> {
  data: Body;
}

type ClientMethod<Call extends CallDefinition> =
  unknown extends InputOf<Call>
    ? (input?: undefined) => Promise<CallResult<BodyOf<Call>>>
    : (input: InputOf<Call>) => Promise<CallResult<BodyOf<Call>>>;

type Input = Record<string, unknown>;

const fieldsOf = (schema: RecordSchema | undefined, input: Input) =>
  Object.keys(schema?.schema ?? {})
    .filter(name => input[name] !== undefined)
    .map(name => [name, input[name]] as const);

/** Lists become one pair an item; what is null is left out. */
const queryOf = (call: CallDefinition, input: Input) =>
  toQuery(
    fieldsOf(call.urlQuerySchema, input).flatMap(([name, value]): [string, UrlValue][] => {
      if (Array.isArray(value)) return value.map(item => [`${name}[]`, item]);
      return value === null ? [] : [[name, value as UrlValue]];
    }),
  );

const requestOf = (call: CallDefinition, input: Input) => {
  const path = call.url.replace(/:(\w+)/g, (_mark, name: string) =>
    encodeSegment(input[name] as UrlValue),
  );
  const query = queryOf(call, input);
  const body = fieldsOf(call.requestSchema, input);
  return {
    url: query ? `${path}?${query}` : path,
    options: {
      method: call.method,
      ...(body.length > 0 && {
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(Object.fromEntries(body)),
      }),
    },
    call,
  };
};

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

const runCall = async (fetch: KestroFetch, call: CallDefinition, input: Input = {}) => {
  const response = await fetch(requestOf(call, input));
  const text = await readText(response);
  if (response.ok && isMarkup(text)) throw new UnknownScenario(call.name, response.status);
  const data = parse(text);
  const scenario = call.scenarios.find(
    ({ schema, response: declared }) =>
      (declared?.status ?? 200) === response.status && (!schema || schema.is(data)),
  );
  if (!scenario) throw new UnknownScenario(call.name, response.status);
  if (!scenario.primary) throw new KnownError(scenario, data);
  return { data };
};

/** Gives a record with one method a call. */
export const createClient = <Calls extends Record<string, CallDefinition>>(
  calls: Calls,
  { fetch }: { fetch: KestroFetch },
) =>
  Object.fromEntries(
    Object.entries(calls).map(([key, call]) => [
      key,
      (input?: Input) => runCall(fetch, call, input),
    ]),
  ) as unknown as { [Key in keyof Calls]: ClientMethod<Calls[Key]> };
