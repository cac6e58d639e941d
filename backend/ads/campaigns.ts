import { storefronts } from '../shop/storefronts';
import { type Store, stores } from '../shop/stores';
import { inLanguage, type Wording } from '../shop/wording';
import { AD_TYPE, ZONE } from './adTypes';

export interface Campaign {
  id: number;
  kind: 'simple' | 'countdown' | 'native' | 'nativeDisplay' | 'admob';
  zone: number;
  adType: number;
  store: Store;
  headline: Wording;
  caption?: Wording;
  /** Without one, a click leads to the store's own page. */
  collection?: string;
  toStorefront?: boolean;
}

const storeNamed = (name: string) => stores.find(store => store.name === name) ?? stores[0];

const { banner, spotlight, video, unit } = AD_TYPE;

const SEEDS: Omit<Campaign, 'id'>[] = [
  {
    kind: 'simple',
    zone: ZONE.top,
    adType: banner,
    store: storeNamed('Fern & Thread'),
    headline: [
      'The summer\nedit',
      'La sélection\nde l’été',
      'La selezione\nd’estate',
      'La selección\nde verano',
    ],
    caption: [
      'Light layers, long days',
      'Tenues légères, longues journées',
      'Capi leggeri, giornate lunghe',
      'Prendas ligeras, días largos',
    ],
    collection: 'summer-edit',
  },
  {
    kind: 'native',
    zone: ZONE.top,
    adType: banner,
    store: storeNamed('Sunday Linen'),
    headline: ['Sleep in softer', 'Des nuits douces', 'Notti più morbide', 'Noches más suaves'],
    caption: [
      'Washed linen that gets better every year',
      'Du lin lavé qui embellit avec le temps',
      'Lino lavato, più bello ogni anno',
      'Lino lavado que mejora cada año',
    ],
  },
  {
    kind: 'countdown',
    zone: ZONE.top,
    adType: banner,
    store: storeNamed('Quiet Room Audio'),
    headline: [
      'Flash sale\non sound',
      'Vente flash\nsur le son',
      'Offerte lampo\nsull’audio',
      'Oferta flash\nen sonido',
    ],
  },
  {
    kind: 'native',
    zone: ZONE.top,
    adType: banner,
    store: storeNamed('Stride Yard'),
    headline: ['Find your pace', 'À votre rythme', 'Trova il tuo passo', 'Marca tu ritmo'],
    caption: [
      'New shoes for road, track and town',
      'Pour la route, la piste et la ville',
      'Nuove sneaker per strada, pista e città',
      'Zapatillas para asfalto, pista y ciudad',
    ],
    toStorefront: true,
  },
  {
    kind: 'nativeDisplay',
    zone: ZONE.spotlight,
    adType: video,
    store: storeNamed('Tidewater Swim'),
    headline: [
      'Made for salt water',
      'Faits pour la mer',
      'Fatti per il mare',
      'Hechos para el mar',
    ],
    collection: 'summer-edit',
  },
  {
    kind: 'nativeDisplay',
    zone: ZONE.lower,
    adType: spotlight,
    store: storeNamed('Trail & Tarn'),
    headline: [
      'Pack for the weekend',
      'Partez ce week-end',
      'Pronti per il weekend',
      'Prepara tu escapada',
    ],
    collection: 'weekend-away',
  },
  {
    kind: 'admob',
    zone: ZONE.end,
    adType: unit,
    store: storeNamed('Loop Cycles'),
    headline: [
      'Ride to work, pay over time',
      'Roulez, payez plus tard',
      'Pedala ora, paga in 3 rate',
      'Pedalea ya, paga a plazos',
    ],
  },
  {
    kind: 'simple',
    zone: ZONE.profile,
    adType: banner,
    store: storeNamed('Glow Counter'),
    headline: [
      'Ten minutes\nfor you',
      'Dix minutes\npour vous',
      'Dieci minuti\nper te',
      'Diez minutos\npara ti',
    ],
    caption: [
      'Skin care, simply',
      'Le soin, tout simplement',
      'La cura della pelle, semplice',
      'El cuidado de la piel, fácil',
    ],
  },
  ...storefronts.flatMap(({ store, ads }) =>
    ads.map(headline => ({
      kind: 'simple' as const,
      zone: ZONE.storefront,
      adType: banner,
      store,
      headline,
    })),
  ),
];

export const campaigns: Campaign[] = SEEDS.map((seed, index) => ({ ...seed, id: 101 + index }));

export const findCampaign = (id: string | number) =>
  campaigns.find(campaign => campaign.id === Number(id));

export const flightOf = ({ id }: Pick<Campaign, 'id'>) => 3000 + id;

export const callToAction = (locale: string) =>
  inLanguage(['Shop now', 'Découvrir', 'Scopri', 'Comprar'], locale);

export const disclosure = (locale: string) =>
  inLanguage(['Ad', 'Pub', 'Annuncio', 'Anuncio'], locale);
