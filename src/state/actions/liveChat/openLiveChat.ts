/*
 * Takes a press to the chat screen in stages: the feature check, then a load of the topics if the
 * store has none, then the push and its log entry. A stage that fails ends the attempt, so the
 * event is logged just for a chat that is really opened.
 */
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { watchScene } from '@/routing/watchScene';
import { logEvent } from '@/shared/analytics/analytics';
import type { ChatIssue } from '@/shared/types/liveChat';
import { selectLiveChatDetails } from '../../selectors/features';
import type { Thunk } from '../../thunk';
import { getAppFeaturesDetails, requireFeature } from '../configuration/features';
import { known } from '../load';

/** For a press: opens the chat, which can't begin before the bank has told its topics. */
export const openLiveChat =
  (event: string, issue?: ChatIssue): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!(await dispatch(requireFeature('liveChat', 'LiveChatDisabled')))) return;
    const hasLeft = watchScene();
    const isTold = selectLiveChatDetails(getState()).chatTopics.length > 0;
    if (!isTold && !(await dispatch(known(getAppFeaturesDetails, { loader: true }))).ok) return;
    // Loading the topics can take a while, and a customer who has moved on meanwhile must not be
    // pulled into the chat.
    if (hasLeft()) return;
    router.push(sceneNames.LIVE_CHAT, issue && { issue });
    logEvent(event);
  };
