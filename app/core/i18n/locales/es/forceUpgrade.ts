import type { LocaleTable } from '../LocaleTable';

export const forceUpgrade: LocaleTable = {
  forceUpgradeTitle: 'Toca actualizar',
  forceUpgradeContent:
    'Hay una nueva versión de la app de {{appName}}. Actualízala para seguir usándola.',
  optionalUpgradeTitle: 'Toca actualizar',
  optionalUpgradeContent: 'Hay una nueva versión de la app de {{appName}}.',
  confirmButton: 'Actualizar ahora',
  cancelButton: 'Cancelar',
};
