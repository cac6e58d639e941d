import { useEffect, useState } from 'react';

/**
 * The answer to this very question: none while it is awaited, after a failure, and without a question.
 * `ask` has to stay the same function.
 */
export const useAnswerTo = <Answer>(
  question: string | undefined,
  ask: (question: string) => Promise<Answer>,
) => {
  const [held, setHeld] = useState<{ question: string; answer?: Answer }>();

  useEffect(() => {
    if (!question) return undefined;
    let isWanted = true;
    const hold = (answer?: Answer) => isWanted && setHeld({ question, answer });
    ask(question).then(hold, () => hold());
    return () => {
      isWanted = false;
    };
  }, [question, ask]);

  const isAnswered = held !== undefined && held.question === question;
  return { answer: isAnswered ? held.answer : undefined, loading: !!question && !isAnswered };
};
