/*
 * Lets the customer pick a soft or a hard token, then opens the matching set-up scene. One table,
 * keyed by token type, supplies the wording, the scene and the feature name. Pressing a radio
 * button runs the feature check first, and a type that passes it is stored, which enables the next
 * button. The props of this scene travel on unchanged, so a token change keeps its own ring values
 * on the next one.
 */
import { useState } from 'react';
import { CustomRadioButton } from '@/components/forms/CustomRadioButton';
import { TextRuns } from '@/components/text/TextRuns';
import { usePassedProps } from '@/navigation/sceneContext';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { requireFeature } from '@/state/actions/configuration/features';
import { useAppDispatch } from '@/state/hooks';
import { SignUpPage } from '../frame/SignUpPage';
import { SignUpConfig } from '../signUpConfig';
import { signUpProgress } from './ringValues';
import { TokenVideoCard } from './TokenVideoCard';

/**
 * The keys also go into text built from them: the description looked up in SignUpConfig, the
 * analytics event and the header of the dialog. Renaming one changes all three.
 */
const tokenTypes = {
  Soft: {
    label: 'Soft Token on my phone',
    caption: [{ bold: 'Soft Token' }, ' on my phone'],
    scene: sceneNames.SIGN_UP_SETUP_SOFT_TOKEN,
    feature: 'softTokenSelection',
  },
  Hard: {
    label: 'Hard token in my hand',
    caption: [{ bold: 'Hard Token' }, ' in my hand'],
    scene: sceneNames.SIGN_UP_REQUEST_HARD_TOKEN,
    feature: 'hardTokenSelection',
  },
} as const;

type TokenType = keyof typeof tokenTypes;

/** An app on the phone, or a device from a branch. */
export function SelectTokenType() {
  const passed = usePassedProps(sceneNames.SIGN_UP_SELECT_TOKEN_TYPE);
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState<TokenType>();

  // A type whose feature is refused is not stored, so an earlier choice stays selected and the
  // next button keeps its state.
  async function choose(type: TokenType) {
    const isOn = requireFeature(tokenTypes[type].feature, unavailable(type));
    if (await dispatch(isOn)) setChosen(type);
  }

  const choice = (type: TokenType) => ({
    text: tokenTypes[type].label,
    customText: <TextRuns>{tokenTypes[type].caption}</TextRuns>,
    dropDownText: SignUpConfig.SelectRsaTokenType[`${type}TokenDescription`],
    onChange: () => choose(type),
  });

  // The guard also narrows the type, so the table can be read without a cast.
  function goOn() {
    if (!chosen) return;
    router.push(tokenTypes[chosen].scene, passed);
    logEvent(`Sign_Up_Select_Token_Type_${chosen}`);
  }

  return (
    <SignUpPage
      headerTitle="Select Security Token"
      headerSubTitle="Select the security token that works best for you."
      {...(passed?.progressMapping ?? signUpProgress).selectTokenType}
      isNextButtonEnabled={chosen !== undefined}
      onSubmit={goOn}
      shouldScrollToEndOnContentSizeChange={chosen !== undefined}
    >
      <TokenVideoCard />
      <CustomRadioButton
        labelText="Please Select A Token"
        stackVertically
        noSeparator
        leftButton={choice('Soft')}
        rightButton={choice('Hard')}
        value={chosen && tokenTypes[chosen].label}
      />
    </SignUpPage>
  );
}

const unavailable = (type: TokenType) => ({
  header: `Security Token (${type}) Unavailable`,
  body: 'This selection is temporarily unavailable. We apologize for the inconvenience.',
  yesButtonText: 'Okay',
});
