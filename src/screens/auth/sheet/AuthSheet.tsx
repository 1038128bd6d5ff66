import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetModalProps,
} from '@gorhom/bottom-sheet';
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import type { RefObject } from 'react';
import { Handle } from '@/components/bottomSheet/Handle';
import { ModalSheet } from '@/components/bottomSheet/ModalSheet';
import { ScaledStyleSheet } from '@/components/theme';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppStore } from '@/store/react';
import { type AuthModalData, useAppBottomSheetModalContext } from '../AppBottomSheetModalContext';
import { SheetFlow } from './SheetFlow';

interface Props {
  appNavigationRef: RefObject<NavigationContainerRef<ParamListBase> | null>;
}

const snapPoints = ['90%'];

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    pressBehavior={0}
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
  />
);

/** The sign-in flow as a sheet over whatever screen is open. Closing it signed out leaves that screen. */
export function AuthSheet({ appNavigationRef }: Props) {
  const { bottomSheetModalRef, bottomSheetNavigationRef } = useAppBottomSheetModalContext();
  const store = useAppStore();

  const onChange: BottomSheetModalProps['onChange'] = (index) => {
    if (index !== -1 || selectCurrentUser(store.getState())) return;
    setTimeout(() => appNavigationRef.current?.navigate('Search'), 0);
  };

  const goBack = () => {
    const flow = bottomSheetNavigationRef?.current;
    if (!flow?.canGoBack()) return false;
    flow.goBack();
    return true;
  };

  return (
    <ModalSheet<AuthModalData>
      ref={bottomSheetModalRef}
      name="AppBottomSheetModal"
      index={0}
      snapPoints={snapPoints}
      enableContentPanningGesture={false}
      enablePanDownToClose
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      handleComponent={Handle}
      backdropComponent={Backdrop}
      backgroundStyle={styles.background}
      onChange={onChange}
      goBack={goBack}
    >
      {({ data }) => <SheetFlow {...data} appNavigationRef={appNavigationRef} />}
    </ModalSheet>
  );
}

const styles = ScaledStyleSheet.create({
  background: { backgroundColor: '$colors-baseWhite', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
});
