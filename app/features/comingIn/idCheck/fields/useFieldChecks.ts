import { useRef, useState } from 'react';

import type { ValidationResult } from '../types';

type FieldErrors<Field extends string> = Partial<Record<Field, string | null>>;

/** A field with its message, its validator's result, or nothing where all is well. */
export type FieldCheck<Field extends string> = readonly [
  field: Field,
  outcome: ValidationResult | string | null | undefined | false,
];

interface Focusable {
  focus: () => void;
}

/** Null for a check that passed. A validator may refuse without words. */
const messageOf = (outcome: FieldCheck<string>[1]) => {
  if (!outcome) return null;
  if (typeof outcome === 'string') return outcome;
  return outcome.isValid ? null : (outcome.description ?? '');
};

/**
 * The messages of a document's form, and the checks of its Verify button.
 * With `clearsPassed` off, a message stays until `setError` takes it away.
 */
export const useFieldChecks = <Field extends string>({ clearsPassed = true } = {}) => {
  const [errors, setErrors] = useState<FieldErrors<Field>>({});
  const inputs = useRef<Partial<Record<Field, Focusable | null>>>({});

  const refOf = (field: Field) => (input: Focusable | null) => {
    inputs.current[field] = input;
  };

  const focus = (field: Field) => inputs.current[field]?.focus();

  const setError = (field: Field, outcome: FieldCheck<Field>[1]) =>
    setErrors(held => ({ ...held, [field]: messageOf(outcome) }));

  /**
   * Goes through the checks in order; the first that fails shows its message, takes the focus and ends the run.
   * `skipped` are the fields that aren't asked for now: their messages go, whatever the run finds.
   */
  const validate = (checks: readonly FieldCheck<Field>[], skipped: readonly Field[] = []) => {
    const next = { ...errors };
    for (const field of skipped) next[field] = null;
    let failed: Field | undefined;
    for (const [field, outcome] of checks) {
      if (skipped.includes(field)) continue;
      const message = messageOf(outcome);
      if (message !== null || clearsPassed) next[field] = message;
      if (message !== null) {
        failed = field;
        break;
      }
    }
    setErrors(next);
    if (failed) focus(failed);
    return { failed, isValid: !failed && !Object.values(next).some(Boolean) };
  };

  return { errors, setError, refOf, focus, validate };
};
