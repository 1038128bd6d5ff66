/*
 * Shows a modal on how to place the pin, and only while the trip is in customStop mode. Two things
 * can open it: local state, which starts from the stored setting and stands for the first showing,
 * and the parent's shouldShow. One close function ends whichever is in force. The box that stores
 * the wish not to see it again belongs to the first showing.
 */
import { useState } from 'react';
import { Modal } from 'react-native';
import { Button, readableColumn, ScaledStyleSheet, shadows, Text, View } from '@/components';
import { Checkbox } from '@/components/form/fields/Checkbox';
import { selectShouldHideCustomStopInfo } from '@/store/orvo/orvoSelectors';
import { updateOrvoSettings } from '@/store/orvo/orvoSlice';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectTripActiveMode } from '../state/tripUISelectors';

interface Props {
  /** The user has asked for it. */
  shouldShow: boolean;
  /**
   * Called with false on closing, if the parent had asked for the modal; the parent has to put
   * that into shouldShow, or the modal stays.
   */
  setShouldShow(show: boolean): void;
}

/** Tells how to place the pin: at the first time, and whenever asked. */
export function CustomStopInfo({ shouldShow, setShouldShow }: Props) {
  const dispatch = useAppDispatch();
  const isPlacingStop = useAppSelector(selectTripActiveMode) === 'customStop';
  const isHiddenForGood = useAppSelector(selectShouldHideCustomStopInfo);
  // The setting is read once, at mount. A later change of it neither opens nor closes the modal.
  const [isDue, setIsDue] = useState(!isHiddenForGood);
  const [isTicked, setIsTicked] = useState(false);
  // Stands after the hooks, which React needs to run in the same order on every render. The state
  // outlives the null: a first showing cut short by a change of mode comes back with that mode.
  if (!isPlacingStop || !(isDue || shouldShow)) return null;

  const close = () => {
    // A modal that was asked for has no box, so this returns before the setting could be written.
    if (shouldShow) return setShouldShow(false);
    // An unticked box stores nothing, so the first showing is due again at the next mount.
    if (isTicked) dispatch(updateOrvoSettings({ key: 'hideCustomStopInfoPrompt', value: true }));
    setIsDue(false);
  };
  return (
    <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={close}>
      <View.Column flex={1} alignItems="center" justifyContent="center" padding="mediumLarge">
        <View.Column gap="medium" style={styles.card}>
          <Text.BodySemiBold textAlign="center" accessibilityRole="header">
            Use The Map
          </Text.BodySemiBold>
          <Text.Body textAlign="center">Pan and zoom the map to position the pin.</Text.Body>
          {!shouldShow && (
            <View.Row>
              <Checkbox.LeftAligned id="shouldUpdateOrvoSettingsFlag" value={isTicked} setValue={setIsTicked}>
                <Checkbox.CheckboxIcon />
                <View.Column marginLeft="mediumSmall">
                  <Checkbox.Label label="Don't show me this again" />
                </View.Column>
              </Checkbox.LeftAligned>
            </View.Row>
          )}
          <View.Divider />
          <Button.Unstyled eventID="custom_stop_info_got_it" testID="got_it" onPress={close}>
            <Text.CtaButton fontColor="$colors-interactionPrimary">Got It</Text.CtaButton>
          </Button.Unstyled>
        </View.Column>
      </View.Column>
    </Modal>
  );
}

const styles = ScaledStyleSheet.create({
  card: {
    ...readableColumn,
    padding: '@mediumLarge',
    borderRadius: '@borderRadiusLarge',
    backgroundColor: '$colors-baseWhite',
    ...shadows.quarvelBoxShadow,
  },
});
