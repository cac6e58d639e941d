import { linkTo } from '../phonePage/links';
import { inLanguage, type Wording } from '../shop/wording';
import type { Consumer } from '../state/consumers';
import { deedsOf, type WayToEarn } from '../state/rewards/extraPoints';
import { loyaltyOf } from '../state/rewards/loyalty';

interface Way {
  title: Wording;
  /** What it usually brings. */
  points: number;
  path?: string;
  kind?: 'isChallenge' | 'isGroupChallenge';
}

const WAYS: Record<WayToEarn, Way> = {
  app: {
    title: ['Get the app', 'Installer l’appli', 'Scaricare l’app', 'Descargar la app'],
    points: 5,
  },
  inStore: {
    title: [
      'Pay in a shop with your card',
      'Payer en magasin avec votre carte',
      'Pagare in negozio con la tua carta',
      'Pagar en una tienda con tu tarjeta',
    ],
    points: 20,
    path: 'card',
  },
  carbon: {
    title: [
      'Offset the carbon of what you bought',
      'Compenser le carbone de vos achats',
      'Compensare il carbonio dei tuoi acquisti',
      'Compensar el carbono de tus compras',
    ],
    points: 10,
    path: 'carbon-offset',
  },
  newShops: {
    title: [
      'Buy from two shops that are new to you this month',
      'Acheter dans deux nouveaux magasins ce mois-ci',
      'Comprare in due negozi nuovi per te questo mese',
      'Comprar en dos tiendas nuevas para ti este mes',
    ],
    points: 50,
    path: 'categories/women',
    kind: 'isChallenge',
  },
  team: {
    title: [
      'Win a challenge with friends',
      'Réussir un défi entre amis',
      'Vincere una sfida con gli amici',
      'Ganar un reto con amigos',
    ],
    points: 250,
    path: 'loyalty-gpc',
    kind: 'isGroupChallenge',
  },
};

export const waysToEarnFor = (consumer: Consumer) => {
  const deeds = loyaltyOf(consumer).isEnrolled ? deedsOf(consumer) : [];
  return (Object.entries(WAYS) as [WayToEarn, Way][]).map(([name, way]) => {
    const brought = deeds
      .filter(deed => deed.way === name)
      .reduce((sum, { points }) => sum + points, 0);
    return {
      title: inLanguage(way.title, consumer.preferredLocale),
      points: brought || way.points,
      acquired: brought > 0,
      actionLink: way.path && linkTo(consumer, way.path),
      isChallenge: way.kind === 'isChallenge',
      isGroupChallenge: way.kind === 'isGroupChallenge',
    };
  });
};
