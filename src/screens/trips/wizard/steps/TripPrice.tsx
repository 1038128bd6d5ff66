import { CardChoice } from '../CardChoice';
import { TRIP_PRICE_ID, TRIP_PRICE_OPTIONS } from '../options';
import { StepTitle } from '../StepTitle';

const question = 'How much do you want to spend at each campground?';

const options = TRIP_PRICE_OPTIONS.map(({ value, text }) => ({ value, title: text }));

export const TripPrice = () => (
  <>
    <StepTitle isFirst>{question}</StepTitle>
    <CardChoice id={TRIP_PRICE_ID} label={question} options={options} />
  </>
);
