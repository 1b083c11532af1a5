/*
 * Builds the step groups for setting up a soft token from two sources: the store says whether the
 * token is linked, local state says whether the app is installed and whether linking failed. Both
 * local flags are refreshed on mounting and on each return to the app. Pressing the link button
 * can set the failure flag too, which adds the step for copying the link by hand.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { images } from '@/assets/images/images';
import { onAppStateChange } from '@/platform/device/appState';
import { isAppInstalled } from '@/shared/links/otherApps';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { StepGroup, StepItem } from './StepsList';
import {
  checkIfLinkFailed,
  copyLink,
  downloadAuthenticator,
  linkToken,
  watchLinkingVideo,
} from './softTokenActions';

/** The steps that the customer has reached. */
export function useSoftTokenSteps(): readonly StepGroup[] {
  const dispatch = useAppDispatch();
  // The comparison turns a missing token, and a token without the flag, into false.
  const isLinked = useAppSelector(state => state.securitySetup.token?.isLinkedToRSAApp === true);
  const { isInstalled, hasLinkFailed, handOver } = useAuthenticator();

  const download: StepItem = {
    body: 'Download The RSA SECURID APP then return to the ZAV Mobile App.',
    isCompleted: isInstalled,
    action: {
      text: 'Download',
      icon: isInstalled ? images.signUp.downloadDisabled : images.signUp.downloadEnabled,
      onPress: downloadAuthenticator,
    },
  };
  const link: StepItem = {
    body: 'Press the “Link Token” button to link your token, then return to the ZAV mobile app.',
    isCompleted: isLinked,
    hasError: hasLinkFailed,
    action: {
      text: 'Link Token',
      icon: isLinked || hasLinkFailed ? images.signUp.linkDisabled : images.signUp.linkEnabled,
      onPress: handOver,
    },
    secondaryContent: {
      body: 'Need help linking your token?',
      action: {
        text: 'Watch Video',
        icon: images.playIconBlue,
        onPress: () => dispatch(watchLinkingVideo()),
      },
    },
  };
  const copy: StepItem = {
    body: 'Press the “Copy Link” button and paste your link in the token app to manually link your token.',
    action: {
      text: 'Copy Link',
      icon: images.signUp.copyEnabled,
      onPress: () => dispatch(copyLink()),
    },
  };

  // The length of the outer array sets the numbering: copying shares the group, and so the number
  // 2, with linking.
  if (!isInstalled) return [[download]];
  return [[download], hasLinkFailed ? [link, copy] : [link]];
}

/** Finds out what the customer did in the store or in the authenticator, whenever they come back. */
function useAuthenticator() {
  const dispatch = useAppDispatch();
  const [isInstalled, setIsInstalled] = useState(false);
  const [hasLinkFailed, setHasLinkFailed] = useState(false);

  // One look answers one question. The look that first finds the app doesn't ask about the link;
  // the next return does. As an effect event it reads the latest isInstalled, though the effect
  // below subscribes just once.
  const look = useEffectEvent(async () => {
    if (!isInstalled) setIsInstalled(await isAppInstalled('rsa'));
    else if (await dispatch(checkIfLinkFailed())) setHasLinkFailed(true);
  });

  useEffect(() => {
    // Without it, a report of "active" that follows no absence would trigger another look.
    let wasAway = false;
    void look();
    return onAppStateChange(state => {
      if (state === 'active' && wasAway) void look();
      wasAway = state !== 'active';
    });
  }, []);

  // Covers a link that no app would open. If one did open, the look on the way back finds out how
  // it went.
  async function handOver() {
    if (await dispatch(linkToken())) setHasLinkFailed(true);
  }

  return { isInstalled, hasLinkFailed, handOver };
}
