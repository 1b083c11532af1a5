import { useState } from 'react';
import { useAppTools } from '@/components/appTools';
import { JSONViewer } from './JSONViewer';
import { MenuItem } from './MenuItem';

export const StoreViewer = () => (
  <MenuItem isRoot header="Store Viewer">
    <CurrentState />
  </MenuItem>
);

/** What the store held when the section was opened. */
function CurrentState() {
  const { getState } = useAppTools();
  const [state] = useState(getState);
  return <JSONViewer data={state} />;
}
