import { Animation, Icon, ScaledStyleSheet, Text, View } from '@/components';
import { BottomAction } from '@/components/form/BottomAction';
import { useAuthExit } from '../exits/useAuthExit';

export function Celebration() {
  const leave = useAuthExit();
  return (
    <>
      <Icon icon="quarvel" tintColor="$colors-baseTerracotta" size="xxLarge" />
      <View.Row marginTop="medium" marginBottom="mediumLarge">
        <Text.Header style={styles.header}>{"You're\u00a0"}</Text.Header>
        <Text.Header style={styles.header}>In!</Text.Header>
      </View.Row>
      <Text.Body textAlign="center">Now help us personalize</Text.Body>
      <Text.Body textAlign="center">your experience.</Text.Body>
      <View pointerEvents="none" style={styles.overlay}>
        <Animation name="joined" resizeMode="cover" style={styles.animation} />
      </View>
      <BottomAction text="Continue" action={() => leave('confirmation')} screenID="orvo_success" />
    </>
  );
}

const styles = ScaledStyleSheet.create({
  header: { fontSize: 30 },
  overlay: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  animation: { width: '100%', height: '100%' },
});
