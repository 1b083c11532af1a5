import { actionTypes } from '../../actionTypes';
import { auth } from './auth';

const plain = 'Invalid username or password.';
const left = (remaining: number) =>
  `${plain} You will be locked out after ${remaining} more failed login attempts.`;

test.each([
  ['the first attempt', 1, left(2)],
  ['the last one', 3, left(0)],
  ['more than were allowed', 4, left(0)],
  ['no count', undefined, plain],
  ['an unusable count', 'many', plain],
])('a wrong password after %s', (_, payload, error) => {
  expect(auth(undefined, { type: actionTypes.INVALID_PASSWORD, payload }).error).toBe(error);
});

test('a new attempt forgets the failure', () => {
  const failed = auth(undefined, { type: actionTypes.INVALID_PASSWORD_BIOMETRIC, payload: 2 });
  expect(failed.error).toBe(
    'Invalid password. You will be locked out after 1 more failed attempts.',
  );
  expect(auth(failed, { type: actionTypes.LOGIN_REQUEST }).error).toBeNull();
});
