import { requestCases, slice } from './slice';

const group = {
  REQUEST: 'GET_NOTES_REQUEST',
  SUCCESS: 'GET_NOTES_SUCCESS',
  FAILURE: 'GET_NOTES_FAILURE',
};
const notes = slice(
  { state: '', isFetching: false, error: null as unknown, data: [] as string[] },
  {
    ...requestCases(group, (data: string[]) => ({ data })),
    CLEAR_NOTES: () => ({ state: '', data: [] }),
  },
);
const start = notes(undefined, { type: '@@INIT' });

test('a request is busy, then holds its data', () => {
  const busy = notes(start, { type: group.REQUEST });
  expect(busy).toEqual({ state: group.REQUEST, isFetching: true, error: null, data: [] });
  expect(notes(busy, { type: group.SUCCESS, payload: ['a'] })).toEqual({
    state: group.SUCCESS,
    isFetching: false,
    error: null,
    data: ['a'],
  });
});

test('an action that is not handled, or changes nothing, keeps the same object', () => {
  expect(notes(start, { type: 'toString' })).toBe(start);
  const failed = notes(start, { type: group.FAILURE, payload: 'no' });
  expect(notes(failed, { type: group.FAILURE, payload: 'no' })).toBe(failed);
});

test('a patch may name its own state', () => {
  expect(notes(notes(start, { type: group.REQUEST }), { type: 'CLEAR_NOTES' }).state).toBe('');
});
