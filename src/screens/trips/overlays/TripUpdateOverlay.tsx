/*
 * Draws a veil with the trip animation and a label while `isVisible` is true, and nothing
 * otherwise. The label is both printed and given to screen readers, along with a busy state, so it
 * has to make sense when read aloud.
 */
import { StyleSheet } from 'react-native';
import { Text, Veil, View } from '@/components';
import { TripAnimation } from './TripAnimation';

interface Props {
  isVisible: boolean;
  label: string;
}

/** Covers the screen while the server works on a trip. */
export const TripUpdateOverlay = ({ isVisible, label }: Props) =>
  isVisible && (
    <Veil>
      <View.Column
        alignItems="center"
        justifyContent="center"
        backgroundColor="$colors-baseWhiteOverlay"
        accessibilityLabel={label}
        accessibilityState={{ busy: true }}
        style={styles.fill}
      >
        <TripAnimation />
        <View.Column maxWidth="60%">
          <Text.CtaButton textAlign="center">{label}</Text.CtaButton>
        </View.Column>
      </View.Column>
    </Veil>
  );

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
