import { captureException } from '#/platform/measuring/crashReporting';

interface HandledError {
  name: string;
  error: unknown;
  extraData?: Record<string, unknown>;
}

/** Reports an error that the app has dealt with, under a name of its own. */
export const captureError = ({ name, error, extraData }: HandledError) =>
  captureException(error, { tags: { name }, extra: extraData });
