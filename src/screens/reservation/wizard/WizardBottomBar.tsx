import type { ReactNode } from 'react';
import { BottomAction } from '@/components/form/BottomAction';
import type { LayoutHandler } from '@/components/form/types';
import { useFormActions } from '@/components/form/useForm';

interface WizardBottomBarProps {
  back(): void;
  leftText?: string;
  /** In place of going back. */
  leftAction?(): void;
  rightText: string;
  loading: boolean;
  skipValidation?: boolean;
  rightDisabled?: boolean;
  onLayout: LayoutHandler;
  children?: ReactNode;
}

export function WizardBottomBar({
  back,
  leftText,
  leftAction = back,
  rightText,
  loading,
  skipValidation,
  rightDisabled,
  onLayout,
  children,
}: WizardBottomBarProps) {
  const { onSubmit } = useFormActions();
  return (
    <BottomAction
      screenID="wizard"
      leftText={leftText}
      leftAction={() => leftAction()}
      rightText={rightText}
      rightAction={() => onSubmit?.(skipValidation)}
      rightLoading={loading}
      rightDisabled={rightDisabled}
      onLayout={onLayout}
    >
      {children}
    </BottomAction>
  );
}
