/*
 * Shows an offer as a notification card with two numbered steps: copy the code, then open the page
 * on which it is accepted. The texts and the link come from offerTexts, and the caller decides
 * which card is expanded. The card itself remembers only whether its code was just copied, which
 * changes the label and icon of the first button.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Button } from '@/components/buttons/Button';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { clipboard } from '@/platform/otherApps/clipboard';
import { logEvent } from '@/shared/analytics/analytics';
import { type FormattedOffer, offerTypes } from '@/shared/products/offers';
import { color, iconSize, text } from '@/shared/theme/theme';
import { showWebLink } from '@/state/actions/webView/webView';
import { useAppDispatch } from '@/state/hooks';
import { NotificationCard } from '../NotificationCard';
import { offerBody, offerPage, offerTitle } from './offerTexts';

type Props = {
  readonly offer: FormattedOffer;
  readonly isSelected: boolean;
  readonly onSelection: (offer: FormattedOffer) => void;
};

/** An offer, and the two steps to accept it: copy its code, then open the bank's page. */
export function OfferCard({ offer, isSelected, onSelection }: Props) {
  const dispatch = useAppDispatch();
  const [isCopied, setIsCopied] = useState(false);
  // The capital letter matters: JSX takes a lower-case name for a built-in element, not for a
  // variable that holds a component.
  const Icon = images[offerTypes[offer.offerType].icon];

  async function copyCode() {
    logEvent('Offer_Code_Copied');
    // copy turns a refusal into false instead of rejecting, so no catch is needed here. The button
    // says "CODE COPIED" only after the clipboard has taken the code.
    setIsCopied(await copy(offer.token));
  }

  function viewOffer() {
    logEvent('Offer_Viewed');
    // Copies again for a customer who went straight to the second step or has copied something
    // else since. It isn't awaited, so a slow or refusing clipboard doesn't hold up the page.
    void copy(offer.token);
    // Puts the code itself back on the button, so that a customer who returns from the page can
    // read it or copy it once more.
    setIsCopied(false);
    dispatch(showWebLink(offerPage(offer)));
  }

  return (
    <NotificationCard
      icon={<Icon width={iconSize.large} height={iconSize.large} />}
      title={offerTitle(offer)}
      body={offerBody(offer)}
      since={offer.createDate}
      isRead={offer.read}
      isSelected={isSelected}
      onSelection={() => onSelection(offer)}
    >
      <Step number={1}>
        <Button
          text={isCopied ? 'CODE COPIED' : `COPY CODE  •  ${offer.token}`}
          keepsCase
          variant="secondary"
          rightIcon={isCopied ? images.tickBlue : undefined}
          onPress={copyCode}
        />
      </Step>
      <Step number={2}>
        <Button text="View Offer" onPress={viewOffer} />
      </Step>
    </NotificationCard>
  );
}

/** False when the phone refuses: the code then stays in sight, to be typed. */
const copy = (code: string) =>
  clipboard.setText(code).then(
    () => true,
    () => false,
  );

/**
 * The number stands in a disc to the left, and the button given as children fills the rest of the
 * step.
 */
function Step({ number, children }: { readonly number: number; readonly children: ReactNode }) {
  return (
    <View style={styles.step}>
      <View style={styles.disc}>
        <ShapeLabel style={styles.number}>{number}</ShapeLabel>
      </View>
      {children}
    </View>
  );
}

/**
 * A minimum size, so the disc can grow with enlarged text. The margins make its column as wide as
 * the card's icon: with an icon of 40, each side would get (40 - 28) / 2 = 6. The radius of half
 * the size makes it round.
 */
const disc = 28;

const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disc: {
    minWidth: disc,
    minHeight: disc,
    marginHorizontal: (iconSize.large - disc) / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: disc / 2,
    backgroundColor: color.special.lightGrey,
  },
  number: { ...text.body.secondary.dark, ...text.decoration.bold },
});
