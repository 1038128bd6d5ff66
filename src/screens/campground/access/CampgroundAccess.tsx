import { Button, Icon, ScaledStyleSheet, Text, View } from '@/components';
import { DetailsSection } from '../details/DetailsSection';
import { useCampground } from '../details/useCampground';
import { describeAccess } from './accessKinds';

function AccessKind({ kind }: { kind: string }) {
  const { icon, name, caption } = describeAccess(kind);
  return (
    <View.Row gap="medium" alignItems="center">
      <Icon icon={icon} size="largeSmall" containerStyle={styles.icon} />
      <View.Column flex>
        <Text.TitleSmall textAlign="left">{name}</Text.TitleSmall>
        {caption && <Text.Body>{caption}</Text.Body>}
      </View.Column>
    </View.Row>
  );
}

/** How campers reach their sites. */
export function CampgroundAccess({ navigateToEdit }: { navigateToEdit(): void }) {
  const { accessTypes, claimed } = useCampground();
  return (
    <DetailsSection title="Access">
      {accessTypes?.map((kind) => (
        <AccessKind key={kind} kind={kind} />
      ))}
      {!accessTypes?.length && !claimed && (
        <Button.Outline
          id="campground_access_type_add"
          eventID="campground_access_type_add"
          onPress={navigateToEdit}
          style={styles.add}
        >
          <Text.CtaButton fontColor="$colors-interactionPrimary">Add Access Type</Text.CtaButton>
        </Button.Outline>
      )}
    </DetailsSection>
  );
}

const styles = ScaledStyleSheet.create({
  icon: { width: '36@mvs0.8', alignItems: 'center' },
  add: { alignSelf: 'flex-start' },
});
