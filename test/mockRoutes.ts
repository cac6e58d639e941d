type Reply = [status: number, body?: unknown];

interface Sent {
  request: string;
  body: unknown;
}

/** A back-end of a few routes, named as in "POST north-america/v1/emails/lookup". Every other one answers 404. */
export const mockRoutes = (routes: Record<string, Reply>) => {
  const sent: Sent[] = [];
  const fetch = async (url: string, { method = 'GET', body }: RequestInit = {}) => {
    const request = `${method} ${url.replace('http://localhost/', '')}`;
    sent.push({ request, body: typeof body === 'string' ? JSON.parse(body) : undefined });
    const [status, reply = {}] = routes[request] ?? [404];
    return new Response(JSON.stringify(reply), { status });
  };
  globalThis.fetch = fetch as typeof globalThis.fetch;
  return sent;
};
