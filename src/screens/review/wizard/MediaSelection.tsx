import { type RefObject, useCallback, useContext, useRef, useState } from 'react';
import { View as PlatformView, type TextInput } from 'react-native';
import { moveUpload } from '@/actions/uploads/moveUpload';
import {
  ActionButton,
  ScaledStyleSheet,
  Spinner,
  standardsParser,
  Text,
  useGuardedCallback,
  View,
} from '@/components';
import { FormHeaderTypes } from '@/components/form/header/FormHeaderTypes';
import { FlatListScreen } from '@/components/scroll/FlatListScreen';
import { usePermissions } from '@/map/permissions';
import type { PickedMedia } from '@/screens/media/MediaPicker';
import { useMediaPicker } from '@/screens/media/useMediaPicker';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectMediaItemState, selectReviewState } from '../reviewUISelectors';
import { addMediaCaptionForReviewUI, type DraftMedia, deleteMediaForReviewUI } from '../reviewUISlice';
import { BottomActionContext } from './BottomActionContext';
import { CaptionPanel } from './CaptionPanel';
import { ContestPointsCard } from './ContestPointsCard';
import { MediaCard } from './MediaCard';
import { useWizard } from './ReviewWizardContext';
import { sendLateMedia } from './saveReviewMedia';
import { useReviewHeader } from './useReviewHeader';

function MediaHeader() {
  const dispatch = useAppDispatch();
  const { draft, isSaving, prepare, isPreparing } = useWizard();
  const { id } = useAppSelector(selectReviewState);
  const { requestPermission } = usePermissions();
  const { openPicker } = useMediaPicker();
  const add = useGuardedCallback(
    (picking: Promise<PickedMedia[]>) =>
      prepare(async () => {
        const picked = await picking;
        // Now, as it takes a while: the app may be closed the moment the review is saved.
        const moved = await Promise.all(picked.map((item) => dispatch(moveUpload(item))));
        // The picker may take longer than the user stays: another wizard may be in front by now.
        draft.addMedia(moved);
        await dispatch(sendLateMedia(draft));
      }),
    [draft, prepare, dispatch],
  );
  const addMedia = useGuardedCallback(async () => {
    if (await requestPermission('media')) await openPicker({ onChosen: add });
  }, [requestPermission, openPicker, add]);
  return (
    <View.Column marginBottom="mediumLarge">
      {!id && <ContestPointsCard />}
      <Text.SubHeader textAlign="left" accessibilityRole="header" marginTop="mediumLarge">
        Add Photos & Videos
      </Text.SubHeader>
      <Text.Body textAlign="left" marginBottom="medium">
        {'Earn '}
        <Text.BodySemiBold>+3 points</Text.BodySemiBold>
        {' per photo, '}
        <Text.BodySemiBold>+8 points</Text.BodySemiBold>
        {' per video'}
      </Text.Body>
      <View.Row>
        <ActionButton
          id="addMedia"
          label="Add Media"
          icon="plus"
          eventID="add_media"
          disabled={isSaving}
          onPress={addMedia}
        />
        {isPreparing && <Spinner color="$colors-interactionPrimary" style={styles.ring} />}
      </View.Row>
    </View.Column>
  );
}

/** What is typed counts at once, however the panel is left; only "Cancel" brings the caption of before back. */
function useCaption(media: DraftMedia[], input: RefObject<TextInput | null>) {
  const dispatch = useAppDispatch();
  const [before, setBefore] = useState<DraftMedia>();
  const [isOpen, setIsOpen] = useState(false);
  const change = (caption: string) => {
    if (before?.mediaUrl) dispatch(addMediaCaptionForReviewUI(before.mediaUrl, caption));
  };
  const close = useCallback(() => {
    input.current?.blur();
    setIsOpen(false);
  }, [input]);
  const target = before && media.find(({ mediaUrl }) => mediaUrl === before.mediaUrl);
  return {
    target,
    isOpen: isOpen && Boolean(target),
    showInput: useCallback(
      (item: DraftMedia) => {
        setBefore(item);
        setIsOpen(true);
        input.current?.focus();
      },
      [input],
    ),
    change,
    close,
    cancel() {
      change(before?.caption ?? '');
      close();
    },
  };
}

/** The third step: photos and videos, each with a caption. */
export function MediaSelection({ addEditMode }: { addEditMode: boolean }) {
  const dispatch = useAppDispatch();
  const { onScroll } = useReviewHeader(addEditMode ? FormHeaderTypes.AddEdit : FormHeaderTypes.Wizard, true);
  const media = useAppSelector(selectMediaItemState);
  const bar = useContext(BottomActionContext).bottomActionDimensions;
  const [height, setHeight] = useState(0);
  const input = useRef<TextInput>(null);
  const { target, isOpen, showInput, change, close, cancel } = useCaption(media, input);

  const onDeleteMedia = useCallback(
    ({ mediaUrl }: DraftMedia) => {
      if (mediaUrl) dispatch(deleteMediaForReviewUI(mediaUrl));
    },
    [dispatch],
  );
  const renderItem = useCallback(
    ({ item }: { item: DraftMedia }) => (
      <MediaCard mediaItem={item} onDeleteMedia={onDeleteMedia} showInput={showInput} />
    ),
    [onDeleteMedia, showInput],
  );
  return (
    <>
      <PlatformView style={styles.step} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <FlatListScreen
          data={media}
          keyExtractor={({ mediaUrl }, index) => mediaUrl ?? String(index)}
          renderItem={renderItem}
          ListHeaderComponent={MediaHeader}
          topInset="header"
          onScroll={onScroll}
          contentContainerStyle={{
            paddingHorizontal: standardsParser('mediumLarge'),
            paddingBottom: bar.height,
          }}
        />
      </PlatformView>
      {height > 0 && (
        <CaptionPanel
          restingHeight={height}
          target={target}
          isOpen={isOpen}
          inputRef={input}
          onChange={change}
          onCancel={cancel}
          onSave={close}
        />
      )}
    </>
  );
}

const styles = ScaledStyleSheet.create({
  step: { flex: 1 },
  ring: { marginLeft: '@medium' },
});
