import type { Credentials } from '@/platform/storage/credentialStore';
import { PopupModal } from '@/shared/overlays';
import { CredentialsQuestion, type CredentialsQuestionProps } from './CredentialsQuestion';

const wordings = {
  enable: {
    header: 'Enable Quick Send',
    request: 'Enter your username and password to enable Quick Send.',
  },
  verify: { header: 'Verify Quick Send', request: 'Enter your password to verify Quick Send' },
};

export function askForCredentials(
  purpose: keyof typeof wordings,
  given: Pick<CredentialsQuestionProps, 'knownUsername' | 'error'>,
) {
  const { header, request } = wordings[purpose];
  return PopupModal.askForFields<Credentials>(
    { header, yesButtonText: 'Verify', noButtonText: 'Cancel' },
    submit => <CredentialsQuestion {...given} request={request} onSubmit={submit} />,
  );
}
