import { CardChoice } from '../CardChoice';
import { TRIP_TYPE_ID } from '../options';
import { StepTitle } from '../StepTitle';

const question = 'What kind of trip do you want to build?';

const options = [
  {
    value: true,
    title: 'Recommended Trip',
    body: 'Create a route and leave it to us! We’ll combine our best campgrounds with all of your stops.',
  },
  {
    value: false,
    title: 'Blank Trip',
    body: 'Create a route. Then customize it with campgrounds and stops.',
  },
];

export const TripType = () => (
  <>
    <StepTitle isFirst>{question}</StepTitle>
    <CardChoice id={TRIP_TYPE_ID} label={question} options={options} />
  </>
);
