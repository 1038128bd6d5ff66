/*
 * Draws a text field bound to one of the page's parameters: typing dispatches `UPDATE_PARAMS`, and
 * the new parameter comes back as the field's value.
 */
import { BoxedInput, type IconKey, isQuarvelIcon, View } from '@/components';
import { decodeEntities } from '../fillPlaceholders';
import { useRenderer } from '../MarketingContext';
import type { TemplateProps } from './TemplateProps';

interface Config {
  id: string;
  /** The page's value that the field shows and writes. */
  target: string;
  label: string;
  placeholder: string;
  icon: IconKey;
}

/**
 * Anything but text becomes `undefined`, so the field is drawn without that label or placeholder.
 */
const read = (text: unknown) => (typeof text === 'string' ? decodeEntities(text) : undefined);

export function MarketingInput({ config = {}, style }: TemplateProps<Config>) {
  const { id, target = '', label, placeholder, icon } = config;
  // Only the page's own parameters are shown, never an inherited property; an unset or falsy one
  // shows as an empty field.
  const [{ params }, dispatch] = useRenderer();
  return (
    <View style={style}>
      <BoxedInput
        id={id}
        label={read(label)}
        placeholder={read(placeholder)}
        icon={isQuarvelIcon(icon) ? icon : undefined}
        clearButtonMode="never"
        shouldShowFocusState={false}
        autoFocus
        value={Object.hasOwn(params, target) && params[target] ? String(params[target]) : ''}
        onChangeText={(text) => dispatch({ type: 'UPDATE_PARAMS', payload: { [target]: text } })}
      />
    </View>
  );
}
