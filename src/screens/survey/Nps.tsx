/*
 * Takes a score and a reason, sends them to the bank and opens the page of thanks if that worked.
 * Both answers are kept in this component: ScoreSelector sets the score, ScoreResponse shows and
 * edits the reason, and submit reads the two. Until a score is chosen there is no response to see
 * and the button is disabled.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { Container } from '@/components/Container';
import { RadialGradientContainer } from '@/components/grounds/RadialGradientContainer';
import { LongPage } from '@/components/scrolling/LongPage';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { color, headerBackground, PAGE_MARGIN, text, triangle } from '@/shared/theme/theme';
import { submitNps } from '@/state/actions/survey/nps';
import { useAppDispatch } from '@/state/hooks';
import { ScoreResponse } from './ScoreResponse';
import { ScoreSelector } from './ScoreSelector';

/** Asks how likely the customer is to recommend the app, and why. */
export function Nps() {
  const dispatch = useAppDispatch();
  const [score, setScore] = useState<number>();
  // Kept here rather than in ScoreResponse, so it outlives the text field, which disappears for a
  // score of 9 or 10. A reason typed for a 5 is still sent if the customer then settles on 10.
  const [reason, setReason] = useState('');

  async function submit() {
    // Narrows the type to a number for the call below. The scores start at 1, so falsy can only
    // mean that none is chosen; a 0 would be taken for no answer here, and in the markup below
    // too.
    if (!score) return;
    const { ok } = await dispatch(submitNps({ score, reason }));
    // After a failure nothing is reset, so score and reason stay on screen for another try.
    if (ok) router.push(sceneNames.NPS_SUCCESS);
  }

  return (
    <Container style={styles.screen}>
      <RadialGradientContainer style={styles.ground}>
        <LongPage groundColor={color.light}>
          <Text role="heading" style={styles.question}>
            {'How likely are you\nto tell a friend to get this App?'}
          </Text>
          <ScoreSelector selectedScore={score} onSelect={setScore} />
          <Pointer hasScore={score !== undefined} />
          <View style={styles.sheet}>
            <View style={styles.response}>
              {score && <ScoreResponse score={score} reason={reason} onReasonChange={setReason} />}
            </View>
            <NextPageButton text="Submit" isDisabled={!score} onSubmit={submit} />
          </View>
        </LongPage>
      </RadialGradientContainer>
    </Container>
  );
}

/**
 * Height of the coloured strip along the top of the sheet, and so also how far the inner triangle
 * is moved down.
 */
const rim = 6;

/** The sheet's top edge points at the scores, and gets a blue rim once one is chosen. */
function Pointer({ hasScore }: { readonly hasScore: boolean }) {
  const { width, height } = triangle;
  const tint = hasScore ? color.special.blue : color.light;
  // Bottom left, tip, bottom right: a triangle 20 wide and 10 high would give "0,10 10,0 20,10".
  // It is drawn twice, first in the tint, then in the sheet's colour and 7 lower, which leaves a
  // tinted edge along both slopes. Without a score both have the same colour and no edge is seen.
  const corners = `0,${height} ${width / 2},0 ${width},${height}`;
  return (
    <View aria-hidden style={styles.pointer}>
      <View style={[styles.rim, { backgroundColor: tint }]} />
      <Svg width={width} height={height + rim} style={styles.triangles}>
        <Polygon points={corners} fill={tint} />
        <Polygon points={corners} fill={color.light} transform={`translate(0 ${rim + 1})`} />
      </Svg>
    </View>
  );
}

/**
 * The sheet fills what is left of the page and spreads its content, which puts the button at the
 * bottom even while there is no response above it.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: color.light },
  ground: { paddingTop: headerBackground.height },
  question: {
    ...text.subtitle.light,
    marginBottom: 25,
    paddingHorizontal: 15,
    textAlign: 'center',
  },
  pointer: { alignItems: 'center' },
  rim: { position: 'absolute', left: 0, right: 0, bottom: 0, height: rim },
  // Else a browser draws it under the rim.
  triangles: { position: 'relative' },
  response: { paddingHorizontal: PAGE_MARGIN },
  sheet: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: 20,
    paddingTop: 20,
    backgroundColor: color.light,
  },
});
