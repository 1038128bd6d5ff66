import { Icon, ScaledStyleSheet, Text, View } from '@/components';
import { Checkbox } from '@/components/form/fields/Checkbox';
import { useForm } from '@/components/form/useForm';
import { CAMPER_TYPE_ID, type CamperType } from './camperTypes';

const without = (names: string[], name: string) => names.filter((other) => other !== name);

/** One way to camp, as a tile to tick. */
export function CamperTypeItem({ name, label, icon }: CamperType) {
  const { value: names = [], setValue } = useForm<string[]>(CAMPER_TYPE_ID);
  const isChosen = names.includes(name);
  return (
    <Checkbox
      id={name}
      value={isChosen ? 1 : 0}
      setValue={() => setValue(isChosen ? without(names, name) : [...names, name])}
      style={styles.item}
    >
      <View.Column flex={1} alignItems="center">
        <View style={[styles.tile, isChosen && styles.chosen]}>
          <Icon icon={icon} size="large" />
          <View style={styles.mark}>
            <Checkbox.CheckboxIcon circleStyle />
          </View>
        </View>
        <Text.BodySemiBold textAlign="center" marginTop="base">
          {label}
        </Text.BodySemiBold>
      </View.Column>
    </Checkbox>
  );
}

const styles = ScaledStyleSheet.create({
  item: { width: '45%' },
  tile: {
    width: '100%',
    height: '96@vs',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: '@borderWidth',
    borderColor: '$colors-baseGrayLight',
    borderRadius: '@borderRadiusLarge',
  },
  chosen: { borderColor: '$colors-interactionActive' },
  mark: { position: 'absolute', right: '@base', bottom: '@base' },
});
