import { Text, View } from '@/components';
import { FormRequestError } from '@/components/form';
import { type FormRequestErrorProps, getShownErrors } from '@/components/form/FormRequestError';
import { useAppSelector } from '@/store/react';
import { selectRequestForFormSubmitUrl } from '@/store/requests/requestsSelectors';
import { getSubmitUrl, type SavedPlace } from './getSubmitUrl';
import { useLocationModel } from './useLocationModel';

interface Props extends Pick<FormRequestErrorProps, 'getErrors'> {
  place: SavedPlace;
  /** The last save was kept for want of a connection. */
  isKept: boolean;
}

/** What became of a save that does not lead on: it waits for a connection, or it was refused. */
export function SaveOutcome({ place, isKept, getErrors }: Props) {
  const model = useLocationModel({ locationId: place.id ?? place.clientId, locationType: place.type });
  // An edit of a place that the phone no longer knows is kept nowhere.
  const canWait = !place.id || Boolean(model);
  const isRefused = getShownErrors(useAppSelector(selectRequestForFormSubmitUrl), canWait).length > 0;
  return (
    <>
      {isKept && !isRefused && (
        <View.Column
          backgroundColor="$colors-baseNeutral"
          marginBottom="medium"
          padding="mediumSmall"
          borderRadius="borderRadiusSmall"
          aria-live="polite"
        >
          <Text.BodySmall textAlign="center">
            {model?.pendingSave
              ? 'What you entered is kept on your phone and will be sent when you are back online.'
              : 'What you entered has been sent.'}
          </Text.BodySmall>
        </View.Column>
      )}
      <FormRequestError
        formSubmitUrl={getSubmitUrl(place)}
        canCommitOffline={canWait}
        getErrors={getErrors}
      />
    </>
  );
}
