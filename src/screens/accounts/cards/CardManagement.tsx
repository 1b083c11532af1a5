/*
 * Shows the debit card and a bar that blocks or unblocks it. On mount the status is asked for, and
 * the scene closes itself if that fails. Picture, words and switch are all drawn from the
 * blockCard state. A press hands the opposite status to changeStatus, which asks the customer,
 * sends the change and tells of success.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text } from 'react-native';
import { BlockSwitch } from '@/components/accountCard/BlockSwitch';
import { Touchable } from '@/components/buttons/Touchable';
import { Page } from '@/components/Page';
import { router } from '@/routing/router';
import { watchScene } from '@/routing/watchScene';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { palette } from '@/shared/theme/palette';
import { text } from '@/shared/theme/theme';
import type { LumioCardState } from '@/shared/types/cards';
import { getLumioCardStatus, updateLumioCardStatus } from '@/state/actions/cards/lumioCard';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { Thunk } from '@/state/thunk';
import { CardPicture } from './CardPicture';

/** The bank's own-brand debit card, and its block. */
export function CardManagement() {
  const dispatch = useAppDispatch();
  const { lumioCardStatus, isLoadingLumioStatus } = useAppSelector(state => state.blockCard);
  // An unknown status counts as unblocked too; the loading flag is what disables the bar and the
  // switch.
  const isBlocked = lumioCardStatus === 'BLOCKED';

  const load = useEffectEvent(async () => {
    // Taken before the request, while this scene is still the one on top. Without it, a customer
    // who went back during a failing request would lose the next scene as well.
    const hasLeft = watchScene();
    const { ok } = await dispatch(getLumioCardStatus());
    if (!ok && !hasLeft()) router.pop();
  });
  useEffect(() => void load(), []);

  const toggle = () => void dispatch(changeStatus(isBlocked ? 'ACTIVE' : 'BLOCKED'));

  // The whole bar can be tapped, but it is kept from screen readers and the tab order, so that
  // they meet one control, the switch, and not two that do the same.
  return (
    <Page>
      <CardPicture isBlocked={isBlocked} isLoading={isLoadingLumioStatus} />
      <Touchable
        accessible={false}
        tabIndex={-1}
        disabled={isLoadingLumioStatus}
        onPress={toggle}
        style={styles.bar}
      >
        <Text style={styles.instruction}>
          {isBlocked ? 'TAP TO UNBLOCK CARD' : 'TAP TO BLOCK CARD'}
        </Text>
        <BlockSwitch isBlocked={isBlocked} isDisabled={isLoadingLumioStatus} onPress={toggle} />
      </Touchable>
    </Page>
  );
}

/**
 * Keyed by the status asked for, not the present one: ACTIVE holds the words for lifting a block.
 */
const questions = {
  ACTIVE: {
    header: 'Confirm UnBlock',
    body: 'Are you sure you want to unblock your lumio card?',
    yesButtonText: 'UnBlock Card',
  },
  BLOCKED: {
    header: 'Confirm Block',
    body: 'Are you sure you want to block your lumio card?\nPlease note that once the card is blocked it cannot be used.',
    yesButtonText: 'Block Card',
  },
};

const changeStatus =
  (status: LumioCardState): Thunk<Promise<void>> =>
  async dispatch => {
    // A dismissed question ends here, before anything is sent.
    if (!(await PopupModal.confirm({ ...questions[status], noButtonText: 'Dismiss' }))) return;
    const { ok } = await dispatch(updateLumioCardStatus(status));
    if (!ok) return;
    const done = status === 'BLOCKED' ? 'blocked' : 'unblocked';
    PopupSnackbar.show(`Your lumio card was ${done} successfully`, PopupSnackbar.Duration.MEDIUM);
  };

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    padding: 15,
    backgroundColor: palette.blue['00aeef'],
  },
  instruction: { ...text.body.secondary.dark, ...text.decoration.bold, flexShrink: 1 },
});
