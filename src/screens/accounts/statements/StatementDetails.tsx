/*
 * Shows a PDF that was loaded before the screen opened, so nothing is fetched to display it. The
 * same Base64 text goes to the viewer and to the e-mail, whereas a download starts from the
 * account and the statement and gets its file through getStatementFile. If the viewer reports an
 * error, a notice takes its place and both buttons stay usable.
 */
import { useState } from 'react';
import { images } from '@/assets/images/images';
import { EmptyState } from '@/components/EmptyState';
import { Page } from '@/components/Page';
import { usePassedProps } from '@/navigation/sceneContext';
import { PdfDocument } from '@/platform/documents/PdfDocument';
import { sceneNames } from '@/routing/sceneNames';
import { useAppDispatch } from '@/state/hooks';
import { downloadStatement } from './downloadStatement';
import { emailStatement } from './emailStatement';
import { StatementDetailsButton } from './StatementDetailsButton';

/** One statement to read, to e-mail and to save. */
export function StatementDetails() {
  const { account, statement, base64File } = usePassedProps(sceneNames.STATEMENT_DETAILS);
  const dispatch = useAppDispatch();
  // Goes from true to false and not back: the failed viewer is removed, and is tried again when
  // the screen is opened anew.
  const [isReadable, setIsReadable] = useState(true);

  return (
    <Page>
      {isReadable ? (
        <PdfDocument base64={base64File} onError={() => setIsReadable(false)} />
      ) : (
        <EmptyState
          image={images.errorFetchingData}
          primaryText="Unable To Show Your Statement"
          secondaryText="Please download it, or try again later."
        />
      )}
      <StatementDetailsButton
        topButton={{
          label: 'E-mail statement',
          icon: images.email,
          onPress: () => dispatch(emailStatement(account, statement, base64File)),
        }}
        bottomButton={{
          label: 'Download statement',
          icon: images.download,
          onPress: () => dispatch(downloadStatement(account, statement)),
        }}
      />
    </Page>
  );
}
