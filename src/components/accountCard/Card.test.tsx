import { render, screen } from '@testing-library/react-native';
import { Card } from './Card';

test.each([
  ['can be copied where the card only shows them', undefined, true],
  ["are no stops of their own for Android's screen reader where it is pressed", () => {}, false],
])("a card's words %s", (_, onPress, isSelectable) => {
  render(<Card topLeft="SAVINGS" bottomLeft="•••7342" onPress={onPress} />);
  for (const words of ['SAVINGS', '•••7342']) {
    expect(screen.getByText(words).props.selectable).toBe(isSelectable);
  }
});
