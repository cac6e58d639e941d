/** In JSON, with the messages of errors, which are no fields of their own. */
export const writeDown = (value: unknown) =>
  JSON.stringify(value, (_key, part) =>
    part instanceof Error ? Object.assign({ message: part.message }, part) : part,
  );
