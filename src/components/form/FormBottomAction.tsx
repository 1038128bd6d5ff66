import { BottomAction, type BottomActionProps } from './BottomAction';
import { useFormActions } from './useForm';

/** A bottom bar whose one action submits the form around it. */
export function FormBottomAction(props: BottomActionProps) {
  const { onSubmit } = useFormActions();
  return <BottomAction action={() => onSubmit?.()} {...props} />;
}
