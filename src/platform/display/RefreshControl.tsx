import { RefreshControl as PhonesControl, type RefreshControlProps } from 'react-native';

/** The phones' own pull to refresh. */
export const RefreshControl = (props: RefreshControlProps) => <PhonesControl {...props} />;
