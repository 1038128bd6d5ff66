import type { ScaledStyle } from '@/components/theme/ScaledStyleSheet';
import { action, container, font, marketingImage, row, scroll, template, text, withConfig } from './items';

const button = (route: string, label: string, color: string, look: ScaledStyle) =>
  action('push', { stack: route, screen: route }, [
    container(
      {
        borderRadius: '6@vs',
        width: '100%',
        maxWidth: 700,
        alignSelf: 'center',
        alignItems: 'center',
        paddingVertical: '8@vs',
        marginBottom: '16@vs',
        ...look,
      },
      row(
        {},
        text(label, {
          ...font('16@ms0.3', '24@mvs0.3', 'Montserrat-SemiBold', color),
          textAlign: 'center',
          marginRight: '8@s',
        }),
      ),
    ),
  ]);

const startScreen = template('startScreen', [
  scroll(
    { topInset: 'top' },
    { paddingTop: '16@vs', paddingBottom: '100@vs', backgroundColor: '#F8F6F4' },
    marketingImage('the_quarvel_logo.png', [158, 44, '115@s'], { alignSelf: 'center' }),
    container(
      { alignItems: 'center', marginHorizontal: '@large', marginBottom: '16@vs' },
      withConfig(
        { isTitle: true },
        container(
          { marginTop: '48@vs' },
          container(
            { alignItems: 'center', width: '250@s', marginBottom: '16@vs' },
            text('Camping Starts Here', {
              ...font('36@ms0.3', '50@mvs0.3', 'CooperLtBT-Bold', '#3d3b3b'),
              textAlign: 'center',
            }),
          ),
        ),
      ),
      text(
        'Get personalized campground recommendations, save your favorites, and join the largest camping community.',
        {
          ...font('16@ms0.3', '20@mvs0.3', 'Montserrat-Medium', '$colors-baseBrown'),
          textAlign: 'center',
        },
      ),
    ),
    marketingImage('camping_starts_here.png', [1500, 800, '375@s'], {
      alignSelf: 'center',
      marginTop: '28@vs',
    }),
  ),
  container(
    {
      position: 'absolute',
      bottom: 0,
      width: '100%',
      backgroundColor: '#ffffff',
      paddingVertical: '16@vs',
      paddingHorizontal: '24@vs',
    },
    button('ForcedAuthActions', "I'm New Here", '#ffffff', { backgroundColor: '$colors-interactionPrimary' }),
    button('ForcedSignIn', 'Sign In', '$colors-interactionPrimary', {
      backgroundColor: '$colors-baseWhite',
      borderWidth: '1@s',
      borderColor: '$colors-interactionPrimary',
    }),
  ),
]);

const tourScreen = template(
  'tourScreen',
  [
    scroll(
      {},
      { marginHorizontal: '@mediumLarge', marginTop: '8@s', paddingBottom: '225@s' },
      container(
        { backgroundColor: '$colors-baseNeutral', width: '100%' },
        text('Tour, yay', {
          fontSize: 16,
          lineHeight: 60,
          fontFamily: 'Montserrat-Medium',
          textAlign: 'center',
          color: '$colors-baseGrayLight',
        }),
      ),
    ),
    container(
      {
        position: 'absolute',
        bottom: 0,
        width: '100%',
        backgroundColor: '#2B665B',
        paddingTop: '24@s',
        paddingHorizontal: '24@s',
        paddingBottom: '20@s',
      },
      action('replace', { stack: 'Marketing', screen: 'Marketing', params: { pageID: 'orvoTourScreen1' } }, [
        container(
          {
            backgroundColor: 'white',
            borderRadius: '6@s',
            width: '100%',
            paddingVertical: '8@s',
            marginBottom: '16@s',
          },
          text('Continue', { ...font(16, 24, 'Montserrat-Medium', '#2B665B'), textAlign: 'center' }),
        ),
      ]),
    ),
  ],
  { header: { title: 'Feature 1!', leftBack: false } },
);

/** Full pages of a camper's first steps. */
export const startScreens = [startScreen, tourScreen];
