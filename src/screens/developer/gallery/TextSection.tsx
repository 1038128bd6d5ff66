/*
 * Renders a line of text for each text style, then a text that can be pressed and a Markdown
 * sample. A style added to the theme shows up by itself.
 */
import { styles, Text, type TextMember, View } from '@/components';
import { Section } from './Section';

/**
 * Only the first letter changes, so a key bodyBold would give BodyBold. The cast skips the
 * compiler's check: each style needs a member of Text under that name, or its line can't render.
 */
const members = Object.keys(styles).map((name) => (name[0].toUpperCase() + name.slice(1)) as TextMember);

const markdown = `# Before you go
Bring **two** gallons of water a day, and *leave no trace*.

1. Check the fire rules
2. Fill up in town

- Cell service ends at the gate
- Read [the rules](https://example.com) first

> Quiet hours start at ten.

---
### The road in
The last mile is gravel.`;

export function TextSection() {
  return (
    <Section title="Text">
      {members.map((member) => {
        const Member = Text[member];
        return (
          <Member key={member} textAlign="left">
            {member} by the lake
          </Member>
        );
      })}
      <Text.Body fontColor="$colors-interactionPrimary" testID="gallery_text" onPress={() => undefined}>
        A text that can be pressed
      </Text.Body>
      <View.Divider />
      <Text.Markdown>{markdown}</Text.Markdown>
    </Section>
  );
}
