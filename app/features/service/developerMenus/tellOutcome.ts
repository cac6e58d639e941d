import { showAlert } from '#/platform/system/alert';

export const RESET_FAILED = 'Reset failed';

/** Tells in an alert how a change of the storage went. */
export const tellOutcome = (
  change: Promise<unknown>,
  done: string,
  describeFailure: (error: Error) => string = () => RESET_FAILED,
) =>
  void change.then(
    () => showAlert(done),
    (error: Error) => showAlert(describeFailure(error)),
  );
