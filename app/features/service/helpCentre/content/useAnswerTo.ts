import { useEffect, useState } from 'react';

import { timeout } from '#/core/requests/timeout';

/**
 * The answer to this very question: none while it is awaited, after a failure, and without a question.
 * `ask` has to stay the same function. After a failure there is a `retry`.
 */
export const useAnswerTo = <Answer>(
  question: string | undefined,
  ask: (question: string) => Promise<Answer>,
) => {
  const [held, setHeld] = useState<{ question: string; answer?: Answer }>();
  const [retries, setRetries] = useState(0);

  useEffect(() => {
    if (!question) return undefined;
    let isWanted = true;
    const hold = (answer?: Answer) => isWanted && setHeld({ question, answer });
    timeout(ask(question)).then(hold, () => hold());
    return () => {
      isWanted = false;
    };
  }, [question, ask, retries]);

  const isAnswered = held !== undefined && held.question === question;
  const answer = isAnswered ? held.answer : undefined;
  const askAgain = () => {
    setHeld(undefined);
    setRetries(retries + 1);
  };
  return {
    answer,
    loading: !!question && !isAnswered,
    retry: isAnswered && answer === undefined ? askAgain : undefined,
  };
};
