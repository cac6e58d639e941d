import { asId, asText, isRecord } from '#/core/helpers/foreignValues';
import { isValidURL } from '#/features/service/links/addresses/urlText';
import type { ContentBlockInput } from './types';

const within = (least: number, most: number) => (value: unknown) =>
  typeof value === 'number' && value >= least && value <= most ? value : undefined;

// Beyond these a block would push everything after it out of reach.
export const asSize = within(0, 1000);
const asRatio = within(0.05, 20);

const readValue = (input: ContentBlockInput, value: unknown): unknown => {
  switch (input.type) {
    case 'number':
      return input.name === 'aspectRatio' ? asRatio(value) : asSize(value);
    case 'boolean':
      return value == null ? undefined : Boolean(value);
    case 'file':
      return isValidURL(value) ? value : undefined;
    case 'date':
      return asId(value);
    case 'text':
      return input.enum
        ?.map(choice => (typeof choice === 'object' ? choice.value : choice))
        .find(choice => String(choice) === asText(value));
    case 'list':
      return Array.isArray(value)
        ? value.filter(isRecord).map(item => readInputs(input.subFields, item))
        : undefined;
    default:
      return asText(value);
  }
};

/**
 * A block's properties: its own inputs and nothing else. A value of the wrong kind counts as not
 * set, because a native view that gets one ends the app past every error boundary.
 */
export const readInputs = (inputs: ContentBlockInput[] | undefined, stored: unknown) => {
  const properties: Record<string, unknown> = {};
  if (!isRecord(stored)) return properties;
  for (const input of inputs ?? []) {
    const value = readValue(input, stored[input.name]);
    if (value !== undefined) properties[input.name] = value;
  }
  return properties;
};
