import { literal, string, type } from 'superstruct';

import { createScenario } from '../call';

export const UnauthorizedErrorScenario = createScenario({
  name: 'Error Response - Unauthorized',
  schema: type({ timestamp: string(), error: literal('Unauthorized'), message: string() }),
  response: {
    status: 401,
    body: { timestamp: '2021-03-08T21:45:59.927+00:00', error: 'Unauthorized', message: '' },
  },
});

export const ServerErrorScenario = createScenario({
  name: 'Error Response - Server',
  schema: type({}),
  response: { status: 500, body: {} },
});

export const ConflictErrorScenario = createScenario({
  name: 'Error Response - Conflict',
  schema: type({}),
  response: { status: 409, body: {} },
});

export const NotFoundErrorScenario = createScenario({
  name: 'Error Response - Resource Not Found',
  schema: type({}),
  response: { status: 404, body: {} },
});
