export interface CarbonOffsetProject {
  projectId: string;
  name: string;
  type: string;
  tagline: string;
  description: string;
  photoUrls: string[];
  country: string;
  state: string;
}

/** Amounts of money in the consumer's currency, in major units. */
export interface CarbonOffsetFigures {
  carbonFootprint: number;
  totalContribution: number;
  totalUserContribution: number;
}

/** The partner's data is passed on as it comes: any field may be missing or of another type. */
type Unchecked<Fields> = Partial<Record<keyof Fields, unknown>> | null;

export type ProjectsAnswer = { projects?: Unchecked<CarbonOffsetProject>[] } | null;

export type StatusAnswer = Unchecked<CarbonOffsetFigures>;

interface Fetching {
  isFetching: boolean;
  errorMessage: string | null;
  errorKey: string | null;
}

export interface CarbonOffsetState {
  showCarbonOffsetInfoBottomSheet: boolean;
  projects: Fetching & { projects: CarbonOffsetProject[] };
  status: Fetching & CarbonOffsetFigures;
}
