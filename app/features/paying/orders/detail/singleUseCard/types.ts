import type { BodyOf } from '#/core/requests/kestro/call';
import type { getSingleUseCardOrderDetails } from '#/core/requests/kestro/calls/singleUseCardCalls';

export type GhostCardOrderDetails = BodyOf<typeof getSingleUseCardOrderDetails>;
