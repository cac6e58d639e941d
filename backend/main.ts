import { buildServer } from './server';

const port = Number(process.env.BACKEND_PORT ?? 4567);

// For this machine only: it holds all that was typed into the app.
buildServer().listen({ port, host: '127.0.0.1' }, error => {
  if (error) throw error;
  console.log(`The local back-end answers on port ${port}`);
});
