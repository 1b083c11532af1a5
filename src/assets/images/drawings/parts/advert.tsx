import type { ComponentType } from 'react';
import { G, Polygon, Rect } from 'react-native-svg';
import { background } from '../../drawing';
import type { ImageComponent } from '../../ImageComponent';
import { ink } from '../../ink';
import { Caption } from './Caption';
import { Fade } from './Fade';

interface Words {
  from: string;
  to: string;
  /** Two short lines. */
  title: [string, string];
  text: string;
  action: string;
  color?: string;
}

/** A picture with the words that are drawn in it, for people who listen. */
export type Advert = ImageComponent & { readonly words: string };

/** Words at the left, picture at the right, and nothing that matters near the edges, which get cropped. */
export function advert(words: Words, Picture: ComponentType): Advert {
  const picture = background(
    320,
    200,
    () => (
      <G>
        <Field {...words} />
        <Picture />
        <Message {...words} />
      </G>
    ),
    'xMinYMid',
  );
  return Object.assign(picture, {
    words: `${words.title.join(' ')}. ${words.text} ${words.action}`,
  });
}

function Field({ from, to, color }: Words) {
  const shine = color === ink.white ? 0.08 : 0.38;
  return (
    <G>
      <Fade from={from} to={to}>
        {fill => <Rect width={320} height={200} fill={fill} />}
      </Fade>
      <Polygon points="176,200 242,0 308,200" fill={ink.white} opacity={shine} />
      <Polygon points="262,200 300,84 338,200" fill={ink.white} opacity={shine} />
    </G>
  );
}

function Message({ title, text, action, color = ink.navy }: Words) {
  const isOnDark = color === ink.white;
  return (
    <G>
      {title.map((line, row) => (
        <Caption
          text={line}
          key={line}
          x={18}
          y={58 + row * 22}
          size={18}
          color={color}
          weight="700"
        />
      ))}
      <Caption text={text} x={18} y={104} size={11.5} color={color} />
      <Rect x={18} y={122} width={96} height={28} rx={14} fill={isOnDark ? ink.yellow : ink.navy} />
      <Caption
        text={action}
        x={66}
        y={140.5}
        size={11.5}
        color={isOnDark ? ink.navy : ink.white}
        weight="700"
        anchor="middle"
      />
    </G>
  );
}
