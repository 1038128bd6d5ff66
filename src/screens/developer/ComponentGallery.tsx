/*
 * Stacks the kit's sections in one scroll view, with a footer, a keyboard panel and a drawer as
 * its siblings. Two measured heights tie the parts together: the root's height goes to the
 * keyboard panel and the drawer, and the footer's height becomes bottom padding of the scrolled
 * column. The sheet section opens the drawer through a ref, since the two have no closer link.
 */
import { useRef, useState } from 'react';
import { AboveKeyboard, Button, Footer, ScrollView, Text, View } from '@/components';
import type { DraggableListRef } from '@/components/draggableList';
import { ButtonSection } from './gallery/ButtonSection';
import { FormSection } from './gallery/FormSection';
import { GalleryDrawer } from './gallery/GalleryDrawer';
import { IconSection } from './gallery/IconSection';
import { ImageSection } from './gallery/ImageSection';
import { InputSection } from './gallery/InputSection';
import { RatingSection } from './gallery/RatingSection';
import { SheetSection } from './gallery/SheetSection';
import { TextSection } from './gallery/TextSection';
import { ThemeSection } from './gallery/ThemeSection';

/** Every member of the UI kit in its states, side by side. */
export function ComponentGallery() {
  // Null until the drawer attaches its handle, hence the optional call in openDrawer, which does
  // nothing before then.
  const drawer = useRef<DraggableListRef>(null);
  // Zero until the first layout pass. Later size changes, such as a rotation, set it again and
  // re-render the panel and the drawer.
  const [height, setHeight] = useState(0);
  // A footer measured at 80 gives the column a bottom padding of 80, so the last section can be
  // scrolled clear of it.
  const [footerHeight, setFooterHeight] = useState(0);
  return (
    <View style={{ flex: 1 }} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <ScrollView isKeyboardAvoiding keyboardShouldPersistTaps="handled">
        <View.Column
          padding="medium"
          limitWidthForTablets
          alignSelf="center"
          style={{ width: '100%', paddingBottom: footerHeight }}
        >
          <ButtonSection />
          <SheetSection openDrawer={() => drawer.current?.snapToTop()} />
          <InputSection />
          <FormSection />
          <RatingSection />
          <ImageSection />
          <TextSection />
          <IconSection />
          <ThemeSection />
        </View.Column>
      </ScrollView>
      <Footer onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>
        <Button.Primary id="gallery_footer" onPress={() => undefined}>
          <Text.CtaButton fontColor="$colors-baseWhite">The footer</Text.CtaButton>
        </Button.Primary>
      </Footer>
      <AboveKeyboard containerHeight={height}>
        <View.Row backgroundColor="$colors-baseNeutral" padding="base" justifyContent="center">
          <Text.BodySmall>This panel lies on the keyboard</Text.BodySmall>
        </View.Row>
      </AboveKeyboard>
      <GalleryDrawer listRef={drawer} height={height} />
    </View>
  );
}
