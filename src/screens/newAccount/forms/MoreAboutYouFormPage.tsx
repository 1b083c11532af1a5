/*
 * Asks for the customer's country of birth and answers to three tax questions. The chosen product
 * supplies the country fields, whose values live in the entry form, while the yes-or-no answers
 * live in a local record. Next needs a valid form and an answer to each question; pressing it
 * copies both sources into the application in the store, and then opens the terms.
 */
import { useState } from 'react';
import { EntryForm } from '@/components/forms/EntryForm';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { formConstants } from '@/shared/formConstants';
import {
  setNewBankAccountCountryOfBirth,
  setNewBankAccountForeignCountryTaxResident,
  setNewBankAccountSpecifiedUsPerson,
  setNewBankAccountTaxResidentOfJamaica,
} from '@/state/actions/newAccount/newAccount';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectChosenProduct } from '@/state/selectors/newAccount';
import { NewAccountOpeningPage } from '../NewAccountOpeningPage';
import { type FormValues, moreAboutYouFields } from './productFields';
import { YesOrNo } from './YesOrNo';

/**
 * Pairs each question with the action creator that stores its answer. The wording is also the
 * React key and the key in `answers`, so two entries must not share it.
 */
const taxQuestions = [
  { question: 'Are you a Jamaica tax resident?', keep: setNewBankAccountTaxResidentOfJamaica },
  {
    question: 'Are you a tax resident of another country?',
    keep: setNewBankAccountForeignCountryTaxResident,
  },
  { question: 'Are you a specified U.S. Person? *', keep: setNewBankAccountSpecifiedUsPerson },
];

/** Step 3: where the customer was born and pays tax. */
export function MoreAboutYouFormPage() {
  const dispatch = useAppDispatch();
  const product = useAppSelector(selectChosenProduct);
  const form = useEntryForm<FormValues>(formConstants.newAccountMoreAboutYou, {
    initialValues: {},
  });
  const [answers, setAnswers] = useState<Partial<Record<string, boolean>>>({});
  // Tests for presence, not for truth: a "No" is kept as false and still counts as answered.
  const isAnswered = taxQuestions.every(({ question }) => question in answers);

  function onSubmit() {
    dispatch(setNewBankAccountCountryOfBirth(form.values.countryOfBirth ?? ''));
    // The comparison turns an absent answer into false, so the action creators get a plain
    // boolean.
    for (const { question, keep } of taxQuestions) dispatch(keep(answers[question] === true));
    router.push(sceneNames.NEW_ACCOUNT_TERMS_AND_AGREEMENT_PAGE);
    logEvent('Open_Account_More_About_You_Next_Tapped');
  }

  return (
    <NewAccountOpeningPage isNextButtonEnabled={form.isValid && isAnswered} onSubmit={onSubmit}>
      <EntryForm form={form}>
        <TextFieldSet textFields={moreAboutYouFields(product)} />
      </EntryForm>
      {taxQuestions.map(({ question }) => (
        <YesOrNo
          key={question}
          question={question}
          answer={answers[question]}
          onAnswer={answer => setAnswers(given => ({ ...given, [question]: answer }))}
        />
      ))}
    </NewAccountOpeningPage>
  );
}
