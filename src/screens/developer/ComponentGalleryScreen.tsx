/*
 * Gives the gallery a titled header with a back button and pads the top by the header inset, so
 * the content starts below it.
 */
import { useInsets, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { ComponentGallery } from './ComponentGallery';

export function ComponentGalleryScreen() {
  useAnimatedHeader({ title: 'Component Gallery', leftBack: true });
  const { header } = useInsets();
  return (
    <View style={{ flex: 1, paddingTop: header }}>
      <ComponentGallery />
    </View>
  );
}
