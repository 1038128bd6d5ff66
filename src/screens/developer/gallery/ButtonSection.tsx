/*
 * Draws several kinds of button and wires all of them to one press counter, so that a tap on an
 * enabled one shows in the line at the top. The list of states is spread over the primary and the
 * outline buttons alike, while the sign-in, icon and close buttons are written out singly.
 */
import { useState } from 'react';
import { ActionButton, Button, type ButtonProps, Text, View } from '@/components';
import { Section } from './Section';

/**
 * One element serves all four primary buttons: a React element is only a description and can be
 * placed in more than one spot.
 */
const white = <Text.CtaButton fontColor="$colors-baseWhite">Book this site</Text.CtaButton>;
const green = <Text.CtaButton fontColor="$colors-interactionPrimary">See all reviews</Text.CtaButton>;

/**
 * Each entry yields one primary and one outline button, and its index ends their ids: { disabled:
 * true } at index 2 gives gallery_primary_2 and gallery_outline_2. An entry is spread after id and
 * onPress, so one that held either name would replace it.
 */
const states: ButtonProps[] = [{}, { loading: true }, { disabled: true }, { fullWidth: true }];

export function ButtonSection() {
  const [presses, setPresses] = useState(0);
  // The updater form counts from the latest value, so two presses before a render still add two.
  const press = () => setPresses((count) => count + 1);
  return (
    <Section title="Buttons">
      <Text.BodySmall>Pressed {presses} times</Text.BodySmall>
      <View.Row flexWrap="wrap" gap="mediumSmall">
        {states.map((state, index) => (
          <Button.Primary key={index} id={`gallery_primary_${index}`} onPress={press} {...state}>
            {white}
          </Button.Primary>
        ))}
        {states.map((state, index) => (
          <Button.Outline key={index} id={`gallery_outline_${index}`} onPress={press} {...state}>
            {green}
          </Button.Outline>
        ))}
        <Button.Unstyled id="gallery_unstyled" onPress={press}>
          {green}
        </Button.Unstyled>
      </View.Row>
      <View.Column>
        <Button.Auth
          border
          title="Continue with Apple"
          uri="icon_apple"
          tintColor="$colors-baseBlack"
          onPress={press}
        />
        <Button.Auth border title="Continue with Facebook" uri="icon_facebook" onPress={press} />
        <Button.Auth border title="Continue with Google" uri="google_icon" onPress={press} />
      </View.Column>
      <View.Row flexWrap="wrap" gap="mediumLarge" alignItems="center">
        <ActionButton icon="share" label="Share" onPress={press} />
        <ActionButton icon="heart" size="large" label="Save" subLabel="To a list" onPress={press} />
        <ActionButton icon="camera" size="large" columnView label="Add photo" onPress={press} />
        <ActionButton icon="edit" onPress={press} />
        <ActionButton icon="flag" label="Report" disabled onPress={press} />
      </View.Row>
      <View style={{ height: 40 }}>
        <Button.Close id="gallery_close" onPress={press} />
      </View>
    </Section>
  );
}
