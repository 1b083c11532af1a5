/*
 * Follows the survey from the question whether it is due to the thanks at the end. The bank's API
 * is replaced by two mocks, while the store, the actions and the components are the real ones.
 * What counts is what the customer would notice: the scene that opens, a modal, a server error, or
 * answers still in place after a failure.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { openScenes } from '@tests/openScenes';
import { Provider } from 'react-redux';
import { sceneNames } from '@/routing/sceneNames';
import { checkNps } from '@/state/actions/survey/nps';
import { createAppStore } from '@/state/store';
import { Nps } from './Nps';

/**
 * Jest hoists jest.mock above the imports and lets its factory refer to outside variables only if
 * their names begin with "mock". The object is read when openApi is called, by which time it has
 * been set.
 */
const mockBank = { checkNps: jest.fn(), submitNps: jest.fn() };
jest.mock('@/state/actions/openApi', () => ({ openApi: async () => mockBank }));

/**
 * The async act waits for the promises a press sets off, so a submission has settled before the
 * next line looks at the screen.
 */
const press = (label: string) => act(async () => fireEvent.press(screen.getByLabelText(label)));
/**
 * Looked up anew at each call, since the field comes and goes with the score.
 */
const reasonField = () => screen.getByPlaceholderText('Enter your comments here…');

function open() {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <Nps />
    </Provider>,
  );
  return store;
}

// biome-ignore format: a table
test.each([
  ['not yet answered', async () => ({ surveyCompleted: false }), [sceneNames.NPS]],
  ['answered before', async () => ({ surveyCompleted: true }), ['FeedbackModal']],
  ['not known', () => Promise.reject({ status: 500 }), ['server error']],
])('a survey that is %s', async (_, answer, shown) => {
  const scenes = openScenes(sceneNames.ACCOUNT_LISTING);
  const { dispatch, getState } = createAppStore();
  mockBank.checkNps.mockImplementation(answer);
  await dispatch(checkNps());
  const { modal, global } = getState();
  // The second scene is the one opened over the account listing. Whatever did not happen is falsy
  // and gets filtered out, so each case also proves that nothing else was shown.
  const told = [scenes.names()[1], modal.activeModal, global.serverError && 'server error'];
  expect(told.filter(Boolean)).toEqual(shown);
});

// The scores sit on both sides of each change: 6 and 7, then 8 and 9. At 9 there is no title to
// find, and the optional chain gives undefined.
test.each([
  [6, 'Oh no!', 'Tell us how we can improve.'],
  [7, 'Awe thanks!', 'What could we do differently to make your score a 9 or 10?'],
  [8, 'Awe thanks!', 'What could we do differently to make your score a 9 or 10?'],
  [9, 'Awesome', undefined],
])('a score of %i is met with "%s"', async (score, message, question) => {
  open();
  expect(screen.getByLabelText('Submit Button')).toBeDisabled();
  await press(`Score: ${score}`);
  screen.getByText(message);
  expect(screen.queryByTestId('npsFeedBackFormTitle')?.props.children).toBe(question);
});

test('answers that could not be sent stay, and only sent ones are thanked for', async () => {
  const scenes = openScenes(sceneNames.NPS);
  const store = open();
  // Fails only once; the second submission gets the plain mock again and goes through.
  mockBank.submitNps.mockRejectedValueOnce({ status: 500 });
  await press('Score: 5');
  fireEvent.changeText(reasonField(), 'Too slow');
  await press('Submit Button');
  expect(store.getState().global.serverError).toBe(true);
  expect(scenes.names()).toEqual([sceneNames.NPS]);
  expect(reasonField()).toHaveDisplayValue('Too slow');

  // A 10 hides the reason field, but the text typed for the 5 is kept and sent along.
  await press('Score: 10');
  await press('Submit Button');
  expect(mockBank.submitNps).toHaveBeenLastCalledWith({ score: 10, reason: 'Too slow' });
  expect(scenes.names()).toEqual([sceneNames.NPS, sceneNames.NPS_SUCCESS]);
});
