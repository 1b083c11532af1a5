import { useState } from 'react';
import { useTools } from '@/components/tools';
import { JSONViewer } from './JSONViewer';
import { MenuItem } from './MenuItem';

export const StoreViewer = () => (
  <MenuItem isRoot header="Store Viewer">
    <CurrentState />
  </MenuItem>
);

/** What the store held when the section was opened. */
function CurrentState() {
  const { getState } = useTools();
  const [state] = useState(getState);
  return <JSONViewer data={state} />;
}
