import type { FastifyInstance } from 'fastify';

import {
  checkCreditHeader,
  checkLastFourDigits,
  checkPaper,
  checkProfile,
  identitiesRecord,
  type PaperType,
  submitScan,
} from '../../state/account/identities';
import type { Consumer } from '../../state/consumers';
import { consumerOf } from '../../state/sessions';

const BASE = '/v1/consumers/identities';

const countryNames = new Intl.DisplayNames('en', { type: 'region' });

const PASSPORT_COUNTRIES = Object.fromEntries(
  'AR AU AT BE BR KH CA CL CN CO DK EG FJ FI FR DE GR IN ID IE IT JP KE MY MX NP NL NZ NG NO PK PG PH PL PT WS SG ZA KR ES LK SE CH TH TO GB US VU VN'
    .split(' ')
    .map(code => [code, countryNames.of(code)]),
);

const PAPERS: [path: string, type: PaperType, numberField: string][] = [
  ['drivers-licence', 'DRIVERS_LICENCE', 'licenceNumber'],
  ['medicare', 'MEDICARE', 'medicareNumber'],
  ['passport', 'PASSPORT', 'number'],
];

interface WithTexts {
  Body: Partial<Record<string, string>>;
}

type Names = Partial<Pick<Consumer, 'givenNames' | 'otherGivenNames' | 'surname'>>;

/** A licence has its names in `name`, a passport beside its number. */
interface Holder extends Names {
  name?: Names | string;
  dob?: string;
  nzPolicyV2Applied?: unknown;
}

/** Under New Zealand's second policy a verified document rewrites the profile. */
const takeOverHolder = (consumer: Consumer, paper: Holder) => {
  if (!paper.nzPolicyV2Applied) return;
  const { givenNames, otherGivenNames, surname } =
    typeof paper.name === 'object' ? paper.name : paper;
  Object.assign(consumer, { givenNames, otherGivenNames, surname, dob: paper.dob });
};

export const identities = async (server: FastifyInstance) => {
  server.get(BASE, async request => identitiesRecord(consumerOf(request)));

  server.get(`${BASE}/passport/countries`, async request => {
    consumerOf(request);
    return PASSPORT_COUNTRIES;
  });

  server.post(`${BASE}/profile`, async request => checkProfile(consumerOf(request)));

  server.post(`${BASE}/profile-credit-header`, async request =>
    checkCreditHeader(consumerOf(request)),
  );

  for (const [path, type, numberField] of PAPERS) {
    server.post<WithTexts>(`${BASE}/${path}`, async request => {
      const consumer = consumerOf(request);
      const answer = checkPaper(consumer, type, request.body[numberField]);
      if (answer.status === 'VERIFIED') takeOverHolder(consumer, request.body);
      return answer;
    });
  }

  server.post(`${BASE}/biometric/applicants`, async request => {
    const { id } = consumerOf(request);
    return { applicantId: `applicant-${id}`, sdkToken: `capture-${id}` };
  });

  server.post(`${BASE}/biometric/checks`, async request => {
    submitScan(consumerOf(request));
    return {};
  });

  server.post<WithTexts>(`${BASE}/national-id-number`, async request =>
    checkLastFourDigits(consumerOf(request), request.body.partialNationalIdNumber),
  );
};
