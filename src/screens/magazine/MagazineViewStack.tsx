import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackProps } from '@/navigation/stackProps';
import { useRouteParams } from '@/navigation/useRouteParams';
import { buildSettings } from '@/utils/buildSettings';
import { MagazineScreenProvider } from './MagazineScreenContext';
import { MagazineViewScreen } from './MagazineViewScreen';

export interface MagazineParams {
  /** A page of the content system, or any page of the web. */
  link?: string;
  type?: 'legal' | 'article';
  headerTitle?: string;
  /** The slug of an article; with its category it stands for the link. */
  title?: string;
  category?: string;
}

const Stack = createNativeStackNavigator<ParamListBase>();

function withArticleLink(params: MagazineParams): MagazineParams {
  const { link, category, title } = params;
  if (link || !category || !title) return params;
  return { ...params, type: 'article', link: `${buildSettings.API_HOST}/magazine/${category}/${title}` };
}

/** The web content viewer. */
export function MagazineViewStack() {
  const params = withArticleLink(useRouteParams<'MagazineView'>());
  return (
    <MagazineScreenProvider link={params.link}>
      <Stack.Navigator {...stackProps}>
        <Stack.Screen name="MagazineView" component={MagazineViewScreen} initialParams={params} />
      </Stack.Navigator>
    </MagazineScreenProvider>
  );
}
