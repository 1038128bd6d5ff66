/*
 * Offers buttons that push awkward failures into error reporting by two routes. Some hand a value
 * straight to AnalyticsService.exception: a plain Error, a record that refers to itself, a record
 * whose conversions fail, an Error with troublesome params, and a thrown object that is no Error.
 * The others request a chosen HTTP status from a test service, so the failure arises in the
 * request code instead.
 */
import { get } from '@/api/requests';
import { ScrollView, Text, useInsetsPadding, View } from '@/components';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { useAppDispatch } from '@/store/react';
import { DeveloperButton } from './DeveloperButton';
import { statusTestService } from './developerSettings';
import {
  makeProblematicParameters,
  makeRecordWithFailingConversions,
  makeSelfReferringRecord,
} from './testRecords';

/**
 * Throws and catches within itself, so the value reaches the report the way a caught one does in
 * ordinary code. The object has a message and a code but no stack, and it fails an instanceof
 * Error test, which is the case being tried.
 */
function raiseRecord() {
  try {
    throw { message: 'Not an Error instance', code: 'TEST_001' };
  } catch (error) {
    AnalyticsService.exception('non_error_object_test', error);
  }
}

/** Raises test failures on their way to the crash reports. */
export function SentryDevActionsScreen() {
  const dispatch = useAppDispatch();
  // The header's height is applied as padding on the inner column, so the column's white
  // background also fills the space behind the header.
  const { header } = useInsetsPadding();
  // Builds one button from a status and its name: 503 and 'Service Unavailable' give the label
  // "Trigger 503 Service Unavailable", the event dev_sentry_test_503_error and a GET on the
  // service's /503 path. The catch writes to the console and keeps the rejection from going
  // unhandled; it sends no report, so any report has to come from the request code.
  const statusButton = (status: number, name: string) => (
    <DeveloperButton
      label={`Trigger ${status} ${name}`}
      eventID={`dev_sentry_test_${status}_error`}
      onPress={() =>
        dispatch(get(`${statusTestService}/${status}`)).catch((error) =>
          console.log(`${status} error triggered:`, error),
        )
      }
    />
  );
  // The test in developer.test.tsx finds four of these buttons by their label text and checks the
  // names they report, so a change to either has to be made there too.
  return (
    <ScrollView bottomInset="bottom">
      <View.Column
        gap="base"
        marginHorizontal="mediumLarge"
        backgroundColor="$colors-baseWhite"
        style={{ paddingTop: header }}
      >
        <DeveloperButton
          label="Trigger Basic Sentry Error"
          eventID="dev_sentry_test_basic_error"
          onPress={() => AnalyticsService.exception('Sentry Test Error', new Error('Sentry Test Error'))}
        />
        <DeveloperButton
          label="Trigger Circular Reference Error"
          eventID="dev_sentry_test_circular_error"
          onPress={() => AnalyticsService.exception('circular_reference_test', makeSelfReferringRecord())}
        />
        <DeveloperButton
          label="Trigger Sentry.withScope$argument_0 Error"
          eventID="trigger_withscope_error"
          onPress={() =>
            AnalyticsService.exception('test_sentry_withscope_error', makeRecordWithFailingConversions(), {
              description: 'Artificially created circular reference error with throwing methods',
              testType: 'circular_reference_with_throwing_methods',
            })
          }
        />
        <DeveloperButton
          label="Trigger Sentry Error with Problematic Params"
          eventID="trigger_adjust_like_error"
          onPress={() =>
            AnalyticsService.exception(
              'test_adjust_like_error',
              new Error('Test error with problematic params'),
              makeProblematicParameters(),
            )
          }
        />
        <Text.SubHeader>HTTP Error Testing</Text.SubHeader>
        {statusButton(503, 'Service Unavailable')}
        {statusButton(408, 'Request Timeout')}
        {statusButton(502, 'Bad Gateway')}
        {statusButton(504, 'Gateway Timeout')}
        <Text.SubHeader>Other Error Types</Text.SubHeader>
        {statusButton(404, 'Not Found')}
        {statusButton(401, 'Unauthorized')}
        <DeveloperButton
          label="Trigger Non-Error Object"
          eventID="dev_sentry_test_non_error"
          onPress={raiseRecord}
        />
      </View.Column>
    </ScrollView>
  );
}
