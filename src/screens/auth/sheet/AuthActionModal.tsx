import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetModal,
  type BottomSheetModalProps,
} from '@gorhom/bottom-sheet';
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { type RefObject, Suspense } from 'react';
import { Handle } from '@/components/bottomSheet/Handle';
import { lazyComponent } from '@/components/lazyComponent';
import { ScaledStyleSheet } from '@/components/theme';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppStore } from '@/store/react';
import { type AuthModalData, useAppBottomSheetModalContext } from '../AppBottomSheetModalContext';

const SheetFlow = lazyComponent(() => import('../flow'), 'SheetFlow');

interface Props {
  appNavigationRef: RefObject<NavigationContainerRef<ParamListBase> | null>;
}

const snapPoints = ['90%'];

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} pressBehavior={0} />
);

/** The sign-in flow as a sheet over whatever screen is open. Closing it signed out leaves that screen. */
export function AuthActionModal({ appNavigationRef }: Props) {
  const { bottomSheetModalRef } = useAppBottomSheetModalContext();
  const store = useAppStore();

  const onChange: BottomSheetModalProps['onChange'] = (index) => {
    if (index !== -1 || selectCurrentUser(store.getState())) return;
    setTimeout(() => appNavigationRef.current?.navigate('Search'), 0);
  };

  return (
    <BottomSheetModal<AuthModalData>
      ref={bottomSheetModalRef}
      name="AppBottomSheetModal"
      index={0}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      enableContentPanningGesture={false}
      enablePanDownToClose
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      handleComponent={Handle}
      backdropComponent={Backdrop}
      backgroundStyle={styles.background}
      // A sheet that is one accessible element would hide its content from screen readers.
      accessible={false}
      onChange={onChange}
    >
      {({ data }) => (
        <Suspense>
          <SheetFlow {...data} appNavigationRef={appNavigationRef} />
        </Suspense>
      )}
    </BottomSheetModal>
  );
}

const styles = ScaledStyleSheet.create({
  background: { backgroundColor: '$colors-baseWhite', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
});
