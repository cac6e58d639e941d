import { isValidURL } from '../links/addresses/urlText';
import type { ContentBlockInput } from './types';

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const asText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

export const asSize = (value: unknown) =>
  typeof value === 'number' && Number.isFinite(value) && value >= 0 ? value : undefined;

const readValue = (input: ContentBlockInput, value: unknown): unknown => {
  switch (input.type) {
    case 'number':
      return asSize(value);
    case 'boolean':
      return value == null ? undefined : Boolean(value);
    case 'file':
      return isValidURL(value) ? value : undefined;
    case 'date':
      return asSize(value) ?? asText(value);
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
