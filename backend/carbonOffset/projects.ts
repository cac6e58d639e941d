/*
 * Holds the offset projects with their wording in four languages and turns them into the records a
 * consumer is shown. The consumer's locale decides the language, and projectsFor applies it to
 * each entry of the table, adding a picture address made from the entry's key. That key is also
 * the project's id and the source of the ProjectId type, which isProjectId tests strings against,
 * so renaming one changes all of these together. The table is constant, and each call builds fresh
 * records from it.
 */
import type { Consumer } from '../state/consumers';

/**
 * A new language takes three steps: this union, the list in languageOf, and a text for each
 * project. The compiler insists on the texts, but not on the list, and a language left out of the
 * list would never be chosen.
 */
type Language = 'en' | 'fr' | 'it' | 'es';

/**
 * Position carries the meaning. All five parts are strings, so two that are swapped still compile
 * and simply show up in the wrong place. The order must match the destructuring in projectsFor.
 */
type Words = [name: string, type: string, country: string, tagline: string, description: string];

/**
 * With satisfies, the compiler checks that each project has all four languages and five strings in
 * each, yet keeps the exact keys for ProjectId. A type annotation with Record<string, ...> would
 * widen those keys to string. The order of the entries is the order in which projectsFor lists
 * them. A key also becomes part of a picture's address without encoding, so it should be a plain
 * word that is fit for a path.
 */
const PROJECTS = {
  mangroves: {
    en: [
      'Mangrove coast restoration',
      'OCEAN',
      'Kenya',
      'Nurseries for fish, and a wall against the sea',
      'Villages on the south coast replant 600 hectares of mangroves that were cut for charcoal. The mud under their roots holds carbon for centuries, and the fish are coming back.',
    ],
    fr: [
      'Restauration des mangroves',
      'OCÉAN',
      'Kenya',
      'Un abri pour les poissons, un rempart contre la mer',
      'Des villages de la côte sud replantent 600 hectares de mangroves abattues pour le charbon de bois. La vase retient le carbone pendant des siècles, et les poissons reviennent.',
    ],
    it: [
      'Ripristino delle mangrovie',
      'OCEANO',
      'Kenya',
      'Un rifugio per i pesci, un argine contro il mare',
      'I villaggi della costa sud ripiantano 600 ettari di mangrovie abbattute per il carbone. Il fango trattiene il carbonio per secoli e i pesci stanno tornando.',
    ],
    es: [
      'Recuperación de manglares',
      'OCÉANO',
      'Kenia',
      'Un refugio para los peces y un muro frente al mar',
      'Los pueblos de la costa sur replantan 600 hectáreas de manglar taladas para hacer carbón. El fango guarda el carbono durante siglos y los peces están volviendo.',
    ],
  },
  forest: {
    en: [
      'Highland forest protection',
      'FORESTRY',
      'Canada',
      'Old trees, left standing',
      'Forty thousand hectares of spruce and cedar were marked for logging. Contributions pay the rangers who look after them now, and the yearly count of what the forest stores.',
    ],
    fr: [
      'Protection des forêts d’altitude',
      'FORÊT',
      'Canada',
      'De vieux arbres qui restent debout',
      'Quarante mille hectares d’épicéas et de cèdres étaient promis à la coupe. Les contributions financent les gardes qui veillent sur eux et la mesure annuelle du carbone stocké.',
    ],
    it: [
      'Tutela dei boschi di montagna',
      'FORESTE',
      'Canada',
      'Alberi antichi che restano in piedi',
      'Quarantamila ettari di abeti e cedri erano destinati al taglio. I contributi pagano i guardaboschi che ora li custodiscono e la misura annuale del carbonio trattenuto.',
    ],
    es: [
      'Protección de bosques de montaña',
      'BOSQUES',
      'Canadá',
      'Árboles antiguos que siguen en pie',
      'Cuarenta mil hectáreas de abetos y cedros iban a talarse. Las aportaciones pagan a los guardas que ahora las cuidan y la medición anual del carbono almacenado.',
    ],
  },
  wind: {
    en: [
      'Prairie wind farm',
      'ENERGY',
      'Uruguay',
      'Clean power for 30,000 homes',
      'Eighteen turbines on grazing land take the place of an oil-fired plant. The ranchers keep their herds, and get a rent that doesn’t depend on the rain.',
    ],
    fr: [
      'Parc éolien des prairies',
      'ÉNERGIE',
      'Uruguay',
      'Une électricité propre pour 30 000 foyers',
      'Dix-huit éoliennes installées sur des pâturages remplacent une centrale au fioul. Les éleveurs gardent leurs troupeaux et touchent un loyer qui ne dépend pas de la pluie.',
    ],
    it: [
      'Parco eolico della prateria',
      'ENERGIA',
      'Uruguay',
      'Energia pulita per 30.000 case',
      'Diciotto turbine sui pascoli sostituiscono una centrale a olio combustibile. Gli allevatori tengono le mandrie e ricevono un affitto che non dipende dalla pioggia.',
    ],
    es: [
      'Parque eólico de la pradera',
      'ENERGÍA',
      'Uruguay',
      'Electricidad limpia para 30.000 hogares',
      'Dieciocho aerogeneradores en tierras de pasto sustituyen a una central de fuel. Los ganaderos conservan sus rebaños y cobran una renta que no depende de la lluvia.',
    ],
  },
  cookers: {
    en: [
      'Clean stoves for the Andes',
      'COMMUNITY',
      'Peru',
      'Half the firewood, none of the smoke',
      'Local masons build closed stoves with chimneys in mountain villages. Each one saves two tonnes of wood a year, and the hours spent gathering it.',
    ],
    fr: [
      'Des fours propres pour les Andes',
      'SOLIDARITÉ',
      'Pérou',
      'Moitié moins de bois, et plus de fumée',
      'Des maçons de la région construisent des foyers fermés dans les villages de montagne. Chacun épargne deux tonnes de bois par an, et les heures passées à le ramasser.',
    ],
    it: [
      'Stufe pulite per le Ande',
      'COMUNITÀ',
      'Perù',
      'Metà della legna, niente fumo',
      'Muratori del posto costruiscono stufe chiuse nei villaggi di montagna. Ognuna risparmia due tonnellate di legna all’anno e le ore passate a raccoglierla.',
    ],
    es: [
      'Cocinas limpias para los Andes',
      'COMUNIDAD',
      'Perú',
      'La mitad de leña y nada de humo',
      'Albañiles de la zona construyen cocinas cerradas en los pueblos de montaña. Cada una ahorra dos toneladas de leña al año y las horas de recogerla.',
    ],
  },
  solar: {
    en: [
      'Desert solar field',
      'ENERGY',
      'Morocco',
      'Sunshine in place of diesel',
      'Panels and batteries supply twelve oasis towns that ran on generators. The pumps now water the date palms without burning anything.',
    ],
    fr: [
      'Centrale solaire du désert',
      'ÉNERGIE',
      'Maroc',
      'Le soleil à la place du diesel',
      'Des panneaux et des batteries alimentent douze oasis qui vivaient de groupes électrogènes. Les pompes arrosent désormais les palmeraies sans rien brûler.',
    ],
    it: [
      'Campo solare nel deserto',
      'ENERGIA',
      'Marocco',
      'Il sole al posto del gasolio',
      'Pannelli e batterie alimentano dodici oasi che dipendevano dai generatori. Ora le pompe irrigano i palmeti senza bruciare nulla.',
    ],
    es: [
      'Campo solar del desierto',
      'ENERGÍA',
      'Marruecos',
      'Sol en lugar de gasóleo',
      'Paneles y baterías abastecen a doce oasis que dependían de generadores. Ahora las bombas riegan los palmerales sin quemar nada.',
    ],
  },
  kelp: {
    en: [
      'Giant kelp replanting',
      'OCEAN',
      'Australia',
      'A forest under the waves',
      'Divers seed the reefs of Tasmania with kelp that can stand warmer water. It grows up to half a metre a day, and shelters lobsters and seahorses.',
    ],
    fr: [
      'Forêts de varech géant',
      'OCÉAN',
      'Australie',
      'Une forêt sous les vagues',
      'Des plongeurs ensemencent les récifs de Tasmanie avec un varech qui supporte une eau plus chaude. Il pousse d’un demi-mètre par jour et abrite langoustes et hippocampes.',
    ],
    it: [
      'Foreste di alghe giganti',
      'OCEANO',
      'Australia',
      'Una foresta sotto le onde',
      'I sub seminano le scogliere della Tasmania con alghe che sopportano acque più calde. Crescono di mezzo metro al giorno e danno riparo ad aragoste e cavallucci marini.',
    ],
    es: [
      'Bosques de algas gigantes',
      'OCÉANO',
      'Australia',
      'Un bosque bajo las olas',
      'Unos buzos siembran los arrecifes de Tasmania con algas que soportan aguas más cálidas. Crecen medio metro al día y dan cobijo a langostas y caballitos de mar.',
    ],
  },
} satisfies Record<string, Record<Language, Words>>;

/**
 * Derived from the table, so a new project extends the type by itself. Records keyed by it, such
 * as the landscapes, then fail to compile until they have an entry too.
 */
export type ProjectId = keyof typeof PROJECTS;

/**
 * Object.hasOwn looks at the table's own keys, so a word such as "constructor", which the in
 * operator would find on the prototype, is refused. Case matters: "kelp" passes and "Kelp" does
 * not. After a true result the compiler accepts the string as a ProjectId, the type drawLandscape
 * takes for its lookup.
 */
export const isProjectId = (id: string): id is ProjectId => Object.hasOwn(PROJECTS, id);

/**
 * Compares the start of the locale, so fr-CA and fr-FR both give fr, and es-MX gives es. Locales
 * that match none of the three, such as en-GB, de-DE or an empty one, fall back to English, which
 * is why en is not in the list. The comparison is case-sensitive. The as const keeps the codes as
 * literals; without it find would return a plain string, which is not a Language.
 */
export const languageOf = ({ preferredLocale }: Consumer): Language =>
  (['fr', 'it', 'es'] as const).find(language => preferredLocale.startsWith(language)) ?? 'en';

/**
 * Returns the whole table whoever asks; the consumer affects only the language. The host is joined
 * to a path that begins with a slash, so it should end without one. The checkout pages take their
 * project type from this function's result, so a field renamed here changes theirs as well.
 */
export const projectsFor = (consumer: Consumer, host: string) =>
  Object.entries(PROJECTS).map(([projectId, words]) => {
    // Unpacked by position, in the order of Words. For a consumer with it-IT, the kelp entry gives
    // the name "Foreste di alghe giganti" and the country "Australia".
    const [name, type, country, tagline, description] = words[languageOf(consumer)];
    // A list of one, whose first element the checkout page reads without a check, so it must not
    // become empty. For kelp the address ends in /carbon-offset/pictures/kelp.svg.
    const photoUrls = [`${host}/carbon-offset/pictures/${projectId}.svg`];
    // The projectId is the same in all languages, while name, type and country are translated, so
    // code that has to recognise a project should compare the id.
    return { projectId, name, type, tagline, description, photoUrls, country, state: '' };
  });
