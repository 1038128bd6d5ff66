import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { getWriteResult, patchUser } from '@/actions/write';
import {
  Footer,
  ScrollView,
  standardsParser,
  Text,
  useComponentDimensions,
  useDisableAndroidBack,
  useInsetsPadding,
  View,
} from '@/components';
import { Form, FormButton, FormHeaderTypes, FormRequestError } from '@/components/form';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { AuthActionContext } from '../AuthActionContext';
import { useAuthExit } from '../exits/useAuthExit';
import { CamperTypeItem } from './CamperTypeItem';
import { CAMPER_TYPE_CONFIG, CAMPER_TYPE_ID } from './camperTypes';

interface Values {
  camperType?: string[];
}

const hasNoChoice = ({ camperType }: Values) => !camperType?.length;

/** Asks how the user likes to camp, once, after joining. */
export function CamperTypeScreen() {
  const user = useAppSelector(selectCurrentUser);
  const { isModal } = useContext(AuthActionContext);
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const leave = useAuthExit();
  const { top } = useInsetsPadding();
  const [footer, onFooterLayout] = useComponentDimensions();
  const [isSaving, setIsSaving] = useState(false);
  useDisableAndroidBack();

  const hasUser = Boolean(user);
  useEffect(() => {
    if (!hasUser) navigation.goBack();
  }, [hasUser, navigation]);
  if (!user) return null;

  const save = async ({ camperType }: Values) => {
    setIsSaving(true);
    const result = await dispatch(getWriteResult(patchUser({ id: user.id, type: 'users', camperType })));
    setIsSaving(false);
    if (result.status === 'stored' && result.model) leave('camperType');
  };

  return (
    <View.Column flex={1} backgroundColor="$colors-baseWhite" style={{ paddingTop: isModal ? 0 : top }}>
      <Form
        initialValues={{ [CAMPER_TYPE_ID]: user.camperType ?? [] }}
        headerType={FormHeaderTypes.None}
        onSubmit={save}
      >
        <ScrollView testID="camperTypeForm" contentContainerStyle={{ paddingBottom: footer.height }}>
          <View.Column paddingHorizontal="mediumLarge" paddingTop="large">
            <Text.SubHeader accessibilityRole="header">How do you like to camp?</Text.SubHeader>
            <Text.Body textAlign="center" marginTop="base" marginBottom="mediumLarge">
              Select all that apply.
            </Text.Body>
            <View.Row
              justifyContent="space-evenly"
              style={{ flexWrap: 'wrap', rowGap: standardsParser('base', true) }}
            >
              {CAMPER_TYPE_CONFIG.map((type) => (
                <CamperTypeItem key={type.name} {...type} />
              ))}
            </View.Row>
          </View.Column>
        </ScrollView>
        <Footer onLayout={onFooterLayout}>
          <FormRequestError formSubmitUrl={`PATCH-users/${user.id}`} />
          <FormButton
            label="Find a Campsite"
            eventID="camper_type_submit"
            disabled={isSaving || hasNoChoice}
          />
        </Footer>
      </Form>
    </View.Column>
  );
}
