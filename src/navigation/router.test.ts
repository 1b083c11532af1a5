import { router } from './router';
import { sceneNames } from './sceneNames';

const { LOGIN, ACCOUNT_LISTING, ACCOUNT_DETAILS, BILL_PAYMENT, BILL_PAYMENT_NO_BACK } = sceneNames;
let routes: string[] = [];
let detach: () => void;

beforeEach(() => {
  detach = router.attach({
    routes: () => routes.map(name => ({ name })),
    push: name => routes.push(name),
    replace: name => routes.splice(-1, 1, name),
    pop: count => routes.splice(-count, count),
    reset: name => {
      routes = [name];
    },
  });
});
afterEach(() => detach());

test.each([
  ['back over two scenes', [LOGIN, ACCOUNT_LISTING, ACCOUNT_DETAILS, LOGIN], [ACCOUNT_LISTING], 2],
  [
    'the lower of two names',
    [LOGIN, BILL_PAYMENT_NO_BACK, BILL_PAYMENT],
    [BILL_PAYMENT, BILL_PAYMENT_NO_BACK],
    2,
  ],
  ['a name that is not there', [LOGIN, ACCOUNT_LISTING], [ACCOUNT_DETAILS], 2],
  ['the scene on top', [LOGIN, ACCOUNT_LISTING], [ACCOUNT_LISTING], 2],
] as const)('popTo: %s', (_, before, [name, other], left) => {
  routes = [...before];
  router.popTo(name, other);
  expect(routes).toEqual(before.slice(0, left));
});

test('pops never remove the first scene', () => {
  routes = [LOGIN, ACCOUNT_LISTING, ACCOUNT_DETAILS];
  router.popToIndex(4);
  expect(routes).toEqual([LOGIN]);
  router.pop();
  expect(routes).toEqual([LOGIN]);
});

test('without a stack nothing moves and nothing fails', () => {
  detach();
  router.push(ACCOUNT_LISTING);
  router.popTo(LOGIN);
  expect(router.getCurrentRoute()).toBeUndefined();
});
