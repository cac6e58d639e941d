import { buildServer } from './server';

const port = Number(process.env.BACKEND_PORT ?? 4567);

buildServer().listen({ port, host: '0.0.0.0' }, error => {
  if (error) throw error;
  console.log(`The local back-end answers on port ${port}`);
});
