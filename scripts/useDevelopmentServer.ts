// Imported first: the journeys' support reads this as it loads. APP_FOLDER names an export to use instead.
if (!process.env.APP_FOLDER)
  process.env.APP_SERVER ??= `http://localhost:${process.env.APP_PORT ?? 8081}`;
