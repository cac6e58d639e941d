import type { BodyOf } from '../../../requests/kestro/call';
import type { getSingleUseCardOrderDetails } from '../../../requests/kestro/calls/singleUseCardCalls';

export type GhostCardOrderDetails = BodyOf<typeof getSingleUseCardOrderDetails>;
