import { literal, string, type } from 'superstruct';

import { createScenario } from '../call';

/** Error body of the core back-end. */
const createErrorResponseSchema = (status: number) =>
  type({
    errorCode: string(),
    errorId: string(),
    message: string(),
    httpStatusCode: literal(status),
  });

/** An error answer with such a body. */
export const createErrorScenario = (
  name: string,
  status: number,
  errorCode: string,
  message: string,
  errorId = '4f2c9a1be07d35684f2c9a1be07d3568',
) =>
  createScenario({
    name,
    schema: createErrorResponseSchema(status),
    response: { status, body: { errorCode, errorId, message, httpStatusCode: status } },
  });
