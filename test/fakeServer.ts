/** An answer of this status, as the back-ends word their errors. */
export const refuse = (status: number, errorCode: string) => ({ status, errorCode });

const toResponse = (answer: unknown): Response => {
  if (answer instanceof Error) throw answer;
  const { status = 200 } = (answer ?? {}) as { status?: number };
  return new Response(JSON.stringify(answer ?? {}), { status });
};

/**
 * Puts a back-end behind `fetch` that answers by the end of the path. An answer is a body, an error for a lost
 * connection, or a function of the request's body; it may be replaced at any time. Other paths give an empty body.
 */
export const fakeServer = (answers: Record<string, unknown>) => {
  const calls: { path: string; body: Record<string, unknown>; token: string | null }[] = [];
  globalThis.fetch = (async (url: string, options: RequestInit = {}) => {
    const { pathname } = new URL(url);
    const body = typeof options.body === 'string' ? JSON.parse(options.body) : {};
    const token = new Headers(options.headers).get('authorization');
    calls.push({ path: pathname, body, token });
    const key = Object.keys(answers).find(end => pathname.endsWith(end));
    const answer = key ? answers[key] : {};
    return toResponse(typeof answer === 'function' ? await answer(body) : answer);
  }) as typeof fetch;
  return {
    answers,
    calls,
    callsOf: (end: string) => calls.filter(({ path }) => path.endsWith(end)),
  };
};
