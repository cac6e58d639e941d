import type { LocaleTable } from '../LocaleTable';

export const services: LocaleTable = {
  bottomSheet: {
    title: '¡Ya están aquí los servicios!',
    description:
      'Saca más partido a {{appName}}. Desde un corte de pelo hasta un chequeo médico, paga con {{appName}} los servicios que más te gustan.',
    button: 'Vale, entendido',
  },
};
