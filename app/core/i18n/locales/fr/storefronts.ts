import type { LocaleTable } from '../LocaleTable';

export const storefronts: LocaleTable = {
  bottomSheet: {
    header: 'Vitrine',
    title: 'Une sélection signée {{merchantName}}',
    desc: 'Découvrez l’univers {{merchantName}}, ses nouveautés et ses offres du moment.',
    cta: 'Voir la vitrine',
  },
  cta: 'Acheter maintenant',
  personalizedHeader: 'Nos suggestions pour vous',
  share: {
    title: 'La vitrine {{merchantName}} sur {{appName}}',
    message: 'Salut\u00a0! Découvrez {{merchantName}} sur {{appName}}.',
  },
  entryPoint: {
    title: 'Explorez les vitrines',
    subTitle: 'Les collections et les offres des plus belles marques.',
  },
};
