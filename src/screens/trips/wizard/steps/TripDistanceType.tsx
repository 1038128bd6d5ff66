import { TRIP_DISTANCE_TYPE_ID } from '../../constants';
import { CardChoice } from '../CardChoice';
import { StepTitle } from '../StepTitle';

const question = 'Do you want to stop based on time (hours between stops) or distance (miles between stops)?';

const options = [
  { value: false, title: 'Hours' },
  { value: true, title: 'Distance' },
];

export const TripDistanceType = () => (
  <>
    <StepTitle isFirst>{question}</StepTitle>
    <CardChoice isRow id={TRIP_DISTANCE_TYPE_ID} label={question} options={options} />
  </>
);
