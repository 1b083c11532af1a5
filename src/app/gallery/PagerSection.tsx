import { type ComponentProps, useState } from 'react';
import { Card } from '@/components/accountCard/Card';
import { Button } from '@/components/buttons/Button';
import { Pager } from '@/components/pager/Pager';
import { dimensions } from '@/platform/display/dimensions';
import { Sample } from './Sample';

const names = ['FIRST', 'SECOND', 'THIRD', 'FOURTH'];
const width = dimensions.width - 40;

export const PagerSection = () => (
  <>
    <Sample name="Turns by itself until it is touched">
      <Pages turnsEvery={3000} />
    </Sample>
    <Sample name="With neighbours that peep in">
      <Pages pageWidth={width / 1.4} />
    </Sample>
    <Sample name="Turned only by its owner">
      <Pages scrollEnabled={false} />
    </Sample>
  </>
);

function Pages(props: Partial<ComponentProps<typeof Pager>>) {
  const [index, setIndex] = useState(0);
  return (
    <>
      <Pager pageName="Card" width={width} index={index} onIndexChange={setIndex} {...props}>
        {names.map(name => (
          <Card key={name} topLeft={name} bottomLeft="404815162342" />
        ))}
      </Pager>
      {props.scrollEnabled === false && (
        <Button text="Next" width="100%" onPress={() => setIndex((index + 1) % names.length)} />
      )}
    </>
  );
}
