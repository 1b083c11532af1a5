import { capitalizeFirstLetter } from '@/shared/texts/strings';

function setGreeting(hour: number): string {
  if (hour < 12) return 'Good Morning';
  return hour < 17 ? 'Good Afternoon' : 'Good Evening';
}

/** "MARY-ANN" as "Mary-Ann". */
const formatName = (name: string) =>
  name.toLowerCase().split('-').map(capitalizeFirstLetter).join('-');

export const greet = (hour: number, name: string): string =>
  [setGreeting(hour), name && formatName(name)].filter(Boolean).join(', ');
