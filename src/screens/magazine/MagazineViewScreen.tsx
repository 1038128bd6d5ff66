import { useContext, useEffect } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { getMagazine } from '@/actions/magazine';
import { useInsets, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAppDispatch } from '@/store/react';
import { isAndroid } from '@/utils/platform';
import { sentenceCase } from '@/utils/strings';
import { MagazineScreenContext, useMagazineLink } from './MagazineScreenContext';
import { loadsInViewer } from './viewerLinks';
import { WebView } from './WebView';

/** A legal page from the store, or a page of the web under the app's own header. */
export function MagazineViewScreen() {
  const { headerTitle, title, type } = useRouteParams<'MagazineView'>();
  const { link = '' } = useContext(MagazineScreenContext);
  const { content } = useMagazineLink();
  const dispatch = useAppDispatch();
  const { header } = useInsets();
  const { height } = useSafeAreaFrame();

  useAnimatedHeader({ leftBack: true, title: headerTitle || sentenceCase(title) });

  useEffect(() => {
    if (type !== 'article' && !content && link) dispatch(getMagazine(link));
  }, [dispatch, link, type, content]);

  // The web site's own header and footer lie outside the screen.
  const [top, bottom] = [-header, -height / 2];
  return (
    <View.Column flex={1} backgroundColor="$colors-baseWhite" style={{ paddingTop: header }}>
      {content ? (
        <WebView html={String(content.html ?? '')} onShouldStartLoadWithRequest={loadsInViewer} />
      ) : (
        <WebView
          source={{ uri: link }}
          onShouldStartLoadWithRequest={loadsInViewer}
          onNavigationStateChange={undefined}
          bounces={false}
          contentInset={{ top, bottom }}
          containerStyle={isAndroid && { marginTop: top, marginBottom: bottom }}
        />
      )}
    </View.Column>
  );
}
