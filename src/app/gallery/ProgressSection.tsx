import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CurrencyConverter } from '@/components/currency/CurrencyConverter';
import { ProgressBar } from '@/components/progress/ProgressBar';
import { text } from '@/shared/theme/theme';
import type { FxRate } from '@/shared/types/tools';
import { longText } from './longText';
import { Sample } from './Sample';

export function ProgressSection() {
  return (
    <>
      <ProgressSample name="Answered after five seconds" answers={[5]} />
      <ProgressSample name="Two requests, the first one late" answers={[15, 20]} />
      <ProgressSample name="Failed after three seconds, a long name" answers={[3]} fails />
      <Sample name="A sum in the other currency, for an account in JMD and one in USD">
        <CurrencyConverter {...exchange} sourceCurrency="JMD" transferCurrency="USD" />
        <CurrencyConverter {...exchange} sourceCurrency="USD" transferCurrency="JMD" />
      </Sample>
    </>
  );
}

const rate = (rateCode: string, units: number): FxRate => ({
  baseCurrency: 'USD',
  counterCurrency: 'JMD',
  date: '2026-01-05',
  rateCode,
  units,
});
const exchange = {
  amount: 11_970,
  currencies: ['JMD', 'USD'],
  rates: [rate('CNS', 124.7), rate('CNB', 119.7)],
};

type SampleProps = {
  readonly name: string;
  /** The seconds after which each request is answered. */
  readonly answers: readonly number[];
  readonly fails?: boolean;
};

function ProgressSample({ name, answers, fails = false }: SampleProps) {
  const [seconds, setSeconds] = useState<number>();
  const [successes, setSuccesses] = useState(0);
  const isRunning = seconds !== undefined;

  useEffect(() => {
    if (!isRunning) return;
    const clock = setInterval(() => setSeconds(passed => (passed ?? 0) + 1), 1000);
    return () => clearInterval(clock);
  }, [isRunning]);

  const isAnswered = (answer: number) => isRunning && seconds >= answer;
  return (
    <Sample name={name}>
      <Button text="Start" width="100%" onPress={() => setSeconds(0)} />
      <Text style={text.caption.primary.dark}>Successes: {successes}</Text>
      <ProgressBar
        isVisible={isRunning && !(fails && answers.some(isAnswered))}
        endpointData={answers.map(answer => ({
          completionTime: 10,
          hasSucceeded: isAnswered(answer),
        }))}
        message={{
          beginning: 'Making sure',
          middle: fails ? longText : 'MARLON',
          end: 'gets their $500 credit...',
        }}
        handleSuccess={() => {
          setSuccesses(count => count + 1);
          setSeconds(undefined);
        }}
      />
    </Sample>
  );
}
