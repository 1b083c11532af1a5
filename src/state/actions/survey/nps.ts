import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import type { SurveyAnswers } from '@/shared/types/tools';
import { requestTypes } from '../../actionTypes';
import type { Thunk } from '../../thunk';
import { toggleActiveModal } from '../global/modal';
import { request } from '../request';

const manner = { loader: true, serverError: 'every' } as const;

const getSurveyStatus = request(requestTypes('CHECK_NPS'), api => api.checkNps(), manner);

/** Opens the survey for a customer who hasn't answered it yet; answers whether it did. */
export const checkNps = (): Thunk<Promise<boolean>> => async dispatch => {
  const outcome = await dispatch(getSurveyStatus());
  if (!outcome.ok) return false;

  const { surveyCompleted } = outcome.data;
  if (surveyCompleted) dispatch(toggleActiveModal('FeedbackModal'));
  else router.push(sceneNames.NPS);
  return !surveyCompleted;
};

export const submitNps = request(
  requestTypes('SUBMIT_NPS'),
  (api, answers: SurveyAnswers) => api.submitNps(answers),
  manner,
);
