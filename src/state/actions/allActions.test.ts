import { actionTypes } from '../actionTypes';
import { createAppStore } from '../store';
import { getAllActions } from './allActions';

test('a bound action is dispatched at once and answers with what the dispatch returns', () => {
  const { dispatch, getState } = createAppStore();
  const actions = getAllActions(dispatch);

  expect(actions.toggleActiveModal('Logout')).toMatchObject({
    type: actionTypes.TOGGLE_ACTIVE_MODAL,
  });
  expect(getState().modal.activeModal).toBe('Logout');
});
