import { challengesIn, hasEnded } from '../groupChallenges/challenges';
import { isCompleted, ownTeamOf } from '../groupChallenges/teams';
import { linkTo } from '../phonePage/links';
import { inLanguage, type Wording } from '../shop/wording';
import type { Consumer } from '../state/consumers';

interface Way {
  title: Wording;
  points: number;
  path?: string;
  isDone?: (consumer: Consumer) => boolean;
  kind?: 'isChallenge' | 'isGroupChallenge';
}

const hasWonChallenge = (consumer: Consumer) =>
  challengesIn(consumer.countryCode).some(challenge => {
    const team = ownTeamOf(consumer, challenge);
    return !!team && hasEnded(challenge) && isCompleted(team);
  });

const WAYS: Way[] = [
  {
    title: ['Get the app', 'Installer l’appli', 'Scaricare l’app', 'Descargar la app'],
    points: 5,
    isDone: () => true,
  },
  {
    title: [
      'Pay in a shop with your card',
      'Payer en magasin avec votre carte',
      'Pagare in negozio con la tua carta',
      'Pagar en una tienda con tu tarjeta',
    ],
    points: 20,
    path: 'card',
    isDone: ({ hasHistory }) => hasHistory,
  },
  {
    title: [
      'Offset the carbon of what you bought',
      'Compenser le carbone de vos achats',
      'Compensare il carbonio dei tuoi acquisti',
      'Compensar el carbono de tus compras',
    ],
    points: 10,
    path: 'carbon-offset',
  },
  {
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
  {
    title: [
      'Win a challenge with friends',
      'Réussir un défi entre amis',
      'Vincere una sfida con gli amici',
      'Ganar un reto con amigos',
    ],
    points: 100,
    path: 'loyalty-gpc',
    isDone: hasWonChallenge,
    kind: 'isGroupChallenge',
  },
];

/** What was earned this way is among the consumer's `points`. */
export const waysToEarnFor = (consumer: Consumer, points: number) => {
  let rest = points;
  return WAYS.map(way => {
    const acquired = way.points <= rest && (way.isDone?.(consumer) ?? false);
    if (acquired) rest -= way.points;
    return {
      title: inLanguage(way.title, consumer.preferredLocale),
      points: way.points,
      acquired,
      actionLink: way.path && linkTo(consumer, way.path),
      isChallenge: way.kind === 'isChallenge',
      isGroupChallenge: way.kind === 'isGroupChallenge',
    };
  });
};
