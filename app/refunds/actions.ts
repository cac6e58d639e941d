import { action, type NoFields } from '../state/actions';

export const GET_ORPHANED_REFUNDS_REQUEST = 'GET_ORPHANED_REFUNDS_REQUEST';

declare module '../state/actions' {
  interface ActionFields {
    [GET_ORPHANED_REFUNDS_REQUEST]: NoFields;
  }
}

export const getOrphanedRefunds = () => action(GET_ORPHANED_REFUNDS_REQUEST);
