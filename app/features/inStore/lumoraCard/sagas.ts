import { navigateToRouteRoutine } from '#/core/navigation/actions';
import { fork, takeLatest, takeLeading } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import { deviceActions } from '#/features/service/device/actions';
import { GET_FEED_SUCCESS } from '#/features/shopping/feed/actions';
import { LIST_FEATURED_CATEGORIES_SUCCESS } from '#/features/shopping/stores/categories/actions';
import * as actions from './actions';
import { removeCardCache } from './flows/cardCache';
import { doCreateLumoraCard } from './flows/createCard';
import { fetchAhead } from './flows/fetchAhead';
import {
  doGetLumoraCard,
  doGetLumoraCardOnForeground,
  doGetLumoraCardRequest,
} from './flows/getCard';
import { watchLoadLumoraCardTab } from './flows/loadTab';
import {
  doHideInStoreSoftNotification,
  doHideOrderInfotip,
  doShouldShowInStoretip,
  doShowInStoreSoftNotification,
} from './flows/tipAndTabDot';
import { watchPin } from './pin/sagas';
import { releaseSignUp } from './setUp/releaseSignUp';
import { watchWallet } from './wallet/sagas';

export function* lumoraCardRoot(): Saga {
  yield* fork(watchLoadLumoraCardTab);
  yield* takeLeading(
    [GET_FEED_SUCCESS, LIST_FEATURED_CATEGORIES_SUCCESS],
    untilSignOut(fetchAhead),
  );
  yield* takeLeading(actions.getLumoraCardRoutine.TRIGGER, untilSignOut(doGetLumoraCard));
  yield* takeLeading(actions.getLumoraCardRoutine.REQUEST, doGetLumoraCardRequest);
  yield* takeLeading(
    deviceActions.APP_DID_ENTER_FOREGROUND,
    untilSignOut(doGetLumoraCardOnForeground),
  );
  yield* takeLeading(actions.CREATE_LUMORA_CARD_REQUEST, doCreateLumoraCard);
  yield* takeLatest(actions.REMOVE_CARD_CACHE, removeCardCache);

  yield* fork(watchWallet);
  yield* fork(watchPin);
  yield* takeLeading(navigateToRouteRoutine.TRIGGER, releaseSignUp);

  yield* takeLatest(actions.SHOULD_SHOW_INSTORE_TOOL_TIP, doShouldShowInStoretip);
  yield* takeLatest(actions.SHOULD_HIDE_INSTORE_TOOL_TIP, doHideOrderInfotip);
  yield* takeLatest(actions.SHOULD_SHOW_INSTORE_SOFT_NOTIFICATION, doShowInStoreSoftNotification);
  yield* takeLatest(actions.SHOULD_HIDE_INSTORE_SOFT_NOTIFICATION, doHideInStoreSoftNotification);
}
