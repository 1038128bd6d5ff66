import { useCallback, useEffect, useRef } from 'react';
import type { ScrollView as PlatformScrollView } from 'react-native';
import { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { ScrollView, standardsParser, useComponentDimensions, useInsets, View } from '@/components';
import { FormGroup } from '@/components/form';
import { BottomAction } from '@/components/form/BottomAction';
import { type FieldOverride, FormFieldContext } from '@/components/form/FormFieldContext';
import { useFormActions } from '@/components/form/useForm';
import { FrameWidth, useColumn } from '@/components/scroll/column';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppDispatch } from '@/store/react';
import { CampgroundTitle } from '../CampgroundTitle';
import { nameAndLocation } from '../sections/nameAndLocation';
import { useChosenCategory } from '../useChosenCategory';
import { useFlowHeader } from '../useFlowHeader';
import { useLocationFields } from './useLocationFields';

const OPENING_MS = 350;
const FADE = { duration: 200 };

const needsLocation = { title: 'A Location must be provided', rightButtonConfig: { label: 'Okay' } };

/** Comes in once the screen has opened. */
function useLateFade() {
  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(withDelay(OPENING_MS, withTiming(1, FADE))), [opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}

/** What the new campground is called, and where it is. */
export function CampgroundNameAndLocation() {
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  const { validate } = useFormActions();
  const category = useChosenCategory();
  const [onScroll, , onTitleLayout] = useFlowHeader(category);
  const [{ height: barHeight }, onBarLayout] = useComponentDimensions();
  // The groups stand in from the sides twice: by themselves, and by their gutters.
  const { width: columnWidth } = useColumn();
  const textStyle = useLateFade();
  const fields = useLocationFields();
  const drawField = useCallback<FieldOverride>((field) => fields[field.type]?.(field), [fields]);

  const scrollView = useRef<PlatformScrollView>(null);
  const nameTop = useRef(0);
  const { header } = useInsets();
  const goOn = () => {
    const errors = validate?.(['name', 'latitude', 'longitude']);
    if (errors?.name) scrollView.current?.scrollTo({ y: nameTop.current - header });
    if (errors?.latitude || errors?.longitude) dispatch(showPrompt(needsLocation));
    if (!errors) navigation.navigate('CampgroundForm');
  };

  if (!category) return null;
  return (
    <View.Column flex={1} backgroundColor="$colors-baseWhite">
      <ScrollView
        isAnimated
        isKeyboardAvoiding
        scrollViewRef={scrollView}
        fullWidth
        keyboardShouldPersistTaps="handled"
        onScroll={onScroll}
        contentContainerStyle={{ paddingBottom: barHeight + standardsParser('mediumLarge') }}
      >
        <CampgroundTitle category={category} textStyle={textStyle} onLayout={onTitleLayout} />
        <FormFieldContext value={drawField}>
          <FrameWidth width={columnWidth + 2 * standardsParser('mediumLarge')}>
            {nameAndLocation.formConfig.children.map((group) => (
              <View.Column
                key={group.name}
                marginTop="mediumLarge"
                onLayout={({ nativeEvent }) => {
                  if (group.name === 'name') nameTop.current = nativeEvent.layout.y;
                }}
              >
                <FormGroup field={group} depth={1} />
              </View.Column>
            ))}
          </FrameWidth>
        </FormFieldContext>
      </ScrollView>
      <BottomAction
        text="Continue"
        action={goOn}
        screenID="add_campground_name_location"
        onLayout={onBarLayout}
      />
    </View.Column>
  );
}
