import { useMemo } from 'react';
import { Spinner } from '../spinner';
import { type ColorToken, ScaledStyleSheet } from '../theme';
import { EventedTouchableOpacity, type EventedTouchableProps } from '../touchable';
import { View } from '../view';

export interface ButtonProps extends EventedTouchableProps {
  /** Shows a spinner in place of the content; presses still count. */
  loading?: boolean;
  fullWidth?: boolean;
  spinnerColor?: ColorToken;
}

const eventData = { control: 'button' };

export function BaseButton({
  children,
  style,
  id,
  eventID,
  testID,
  loading,
  disabled,
  fullWidth,
  spinnerColor = '$colors-baseWhite',
  ...props
}: ButtonProps) {
  const buttonStyle = useMemo(
    () => [styles.button, style, fullWidth && styles.fullWidth],
    [style, fullWidth],
  );
  return (
    <EventedTouchableOpacity
      id={id}
      eventID={eventID}
      testID={testID || id || eventID}
      disabled={disabled}
      eventData={eventData}
      accessibilityState={{ disabled: Boolean(disabled), busy: Boolean(loading) }}
      style={buttonStyle}
      {...props}
    >
      {loading ? (
        <View.Column alignItems="center" justifyContent="center">
          <View style={styles.hidden}>{children}</View>
          <View.Column alignItems="center" justifyContent="center" style={styles.spinner}>
            <Spinner aria-hidden color={spinnerColor} />
          </View.Column>
        </View.Column>
      ) : (
        children
      )}
      {disabled && <View style={styles.veil} />}
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  button: {
    borderRadius: '@borderRadiusMedium',
    paddingVertical: '@base',
    paddingHorizontal: '@medium',
    alignItems: 'center',
  },
  fullWidth: { width: '100%' },
  hidden: { opacity: 0 },
  spinner: { position: 'absolute', width: '100%', height: '100%' },
  veil: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    borderRadius: '@borderRadiusMedium',
    backgroundColor: '$colors-disabledWhiteOverlay',
  },
});
