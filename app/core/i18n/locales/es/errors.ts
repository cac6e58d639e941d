import type { LocaleTable } from '../LocaleTable';

export const errors: LocaleTable = {
  default: 'Lo sentimos, ha habido un problema',
  default2: 'Lo sentimos, no hemos podido procesar tu solicitud',
  default3: 'Lo sentimos, algo ha salido mal.',
  default4: 'Parece que ha habido un fallo por nuestra parte, vamos a intentarlo otra vez',
  whoops: 'Vaya',
  tooManyRequests: 'Has hecho demasiados intentos, vuelve a probar en un minuto',
  noConnection: 'Se ha perdido la conexión a internet.',
  amexNotEligible: 'No puedes usar American Express con {{appName}}',
};
