/** A failure as the real services answer it. */
export class ApiError extends Error {
  constructor(
    readonly httpStatusCode: number,
    readonly errorCode: string,
    message = errorCode,
    /** Some services word their errors in fields of their own. */
    readonly fields: object = {},
  ) {
    super(message);
  }
}

export const unauthorized = () =>
  new ApiError(401, 'unauthorized', 'The access token is not valid', {
    error: 'Unauthorized',
    timestamp: new Date().toISOString(),
  });
export const notFound = (what: string) => new ApiError(404, 'not_found', `No such ${what}`);
