/*
 * Draws the debit card as a gradient with a strip near its bottom, and lays a dark veil over it
 * while the status loads or the card is blocked. It keeps no state: the two flags decide what
 * shows.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Spinner } from '@/components/Spinner';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { truncateString } from '@/shared/texts/masks';
import { card, color, text } from '@/shared/theme/theme';

type Props = { readonly isBlocked: boolean; readonly isLoading: boolean };

/** The bank doesn't tell this card's number. */
const cardNumber = 'XXXXXXXXXXXX0000';

export function CardPicture({ isBlocked, isLoading }: Props) {
  // Loading goes before blocked: with both set, the veil carries the spinner and not the lock. The
  // logo is left out under a veil, since both would stand in the middle of the picture.
  const isVeiled = isLoading || isBlocked;
  // The veil comes last because later siblings are painted over earlier ones; so it dims the strip
  // as well.
  return (
    <LinearGradient
      colors={['rgb(42, 182, 243)', 'rgb(61, 112, 178)']}
      locations={[0, 0.8]}
      style={styles.picture}
    >
      {!isVeiled && <images.lumioLogo height={60} accessibilityLabel="Lumio" />}
      <View style={styles.strip}>
        <ShapeLabel style={card.text.tertiary}>{truncateString(cardNumber, true)}</ShapeLabel>
        <ShapeLabel style={card.text.tertiary}>DEBIT CARD</ShapeLabel>
      </View>
      {isVeiled && (
        <View style={styles.veil}>
          {isLoading ? (
            <Spinner size="large" color={color.light} />
          ) : (
            <>
              <images.cardLocked width={50} height={50} />
              <ShapeLabel style={styles.blocked}>CARD BLOCKED</ShapeLabel>
            </>
          )}
        </View>
      )}
    </LinearGradient>
  );
}

/**
 * The veil fills the picture edge to edge, and `overflow` cuts it to the shape of the card.
 */
const styles = StyleSheet.create({
  picture: {
    ...card.shape.roundedSquare,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: '83%',
    height: 200,
    marginVertical: 25,
    overflow: 'hidden',
  },
  strip: {
    position: 'absolute',
    bottom: 15,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 5,
    paddingHorizontal: 15,
    backgroundColor: color.light,
  },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  blocked: { ...text.body.primary.light, ...text.decoration.bold },
});
