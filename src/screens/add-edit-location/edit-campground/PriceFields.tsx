import { StyleSheet } from 'react-native';
import { View } from '@/components';
import { FormCheckbox, FormInput } from '@/components/form';

export const PriceFields = () => (
  <>
    <FormCheckbox.LeftAligned id="free">
      <View.Column marginRight="base">
        <FormCheckbox.CheckboxIcon />
      </View.Column>
      <View.Column flex={1}>
        <FormCheckbox.Label label="Free" />
      </View.Column>
    </FormCheckbox.LeftAligned>
    <View.Row justifyContent="space-between">
      <View style={styles.half}>
        <FormInput id="priceLow" label="Price (Low)" placeholder="Price (Low)" keyboardType="numeric" />
      </View>
      <View style={styles.half}>
        <FormInput id="priceHigh" label="Price (High)" placeholder="Price (High)" keyboardType="numeric" />
      </View>
    </View.Row>
  </>
);

const styles = StyleSheet.create({ half: { width: '49%' } });
