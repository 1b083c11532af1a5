import { greet } from './greeting';

test.each([
  [0, 'MARY-ANN', 'Good Morning, Mary-Ann'],
  [11, 'ANNA MARIE', 'Good Morning, Anna marie'],
  [12, '', 'Good Afternoon'],
  [16, 'jane.brown', 'Good Afternoon, Jane.brown'],
  [17, '', 'Good Evening'],
  [23, '', 'Good Evening'],
])('at %i o’clock', (hour, name, greeting) => expect(greet(hour, name)).toBe(greeting));
