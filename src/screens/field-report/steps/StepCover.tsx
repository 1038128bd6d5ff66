/*
 * Draws a step's picture, by one of the names allowed here, at the common cover size, so that
 * steps keep the same layout.
 */
import { Image } from '@/components';
import { FIELD_REPORT_COVER_HEIGHT, FIELD_REPORT_COVER_WIDTH } from '../constants';

interface Props {
  name: 'field_report_intro' | 'field_report_test' | 'field_report_test_success';
}

export const StepCover = ({ name }: Props) => (
  <Image
    uri={name}
    width={FIELD_REPORT_COVER_WIDTH}
    height={FIELD_REPORT_COVER_HEIGHT}
    scaleVertically
    resizeMode="contain"
    alignSelf="center"
    marginVertical="medium"
  />
);
