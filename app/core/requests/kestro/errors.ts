import type { Scenario } from './call';

/** The answer fits one of the call's error scenarios. */
export class KnownError extends Error {
  override name = 'KnownError';

  constructor(
    readonly scenario: Scenario,
    readonly data: unknown,
  ) {
    super(scenario.name);
  }
}

/**
 * The answer fits none of the call's scenarios. It goes to crash reports as JSON, so it holds neither the
 * answer nor the request: these can carry card numbers and tokens.
 */
export class UnknownScenario extends Error {
  override name = 'UnknownScenario';

  constructor(
    readonly call: string,
    readonly status: number,
  ) {
    super(`${call}: unexpected answer with status ${status}`);
  }
}
