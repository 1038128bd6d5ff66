import type { PlaceDetails } from './useCampground';

const kinds = {
  waterStation: {
    title: 'WATER STATION',
    text: 'A water station is a facility where you can get drinking water for free or for a charge.',
  },
  dumpStation: {
    title: 'DUMP STATION',
    text: 'A dump station is a place that is designed for the safe disposal of waste from a recreational vehicle. Some dump stations may require a fee or request a donation.',
  },
  overnight: {
    title: 'Overnight parking',
    text: 'Overnight parking includes places that allow free one-night stays. Always confirm with local managers at commercial establishments. Please respect any posted overnight regulations.',
  },
  freeEstablished: {
    title: 'Free established camping',
    text: 'Enjoy camping on government land. Limited or no services at this camping area.',
  },
};

interface PlaceType {
  locationType?: string;
  isStation: boolean;
  isOvernight: boolean;
}

export function getPlaceNotes(place: PlaceDetails, { locationType, isStation, isOvernight }: PlaceType) {
  const { type, category, free, bookable, feeInfo, reservationInfo } = place;
  const isFreeEstablished = type === 'campgrounds' && free && category === 'established' && !bookable;
  return [
    locationType === 'water_station' && kinds.waterStation,
    locationType === 'dump_station' && kinds.dumpStation,
    isOvernight && kinds.overnight,
    !isStation && feeInfo && { title: 'Fee Info', text: feeInfo },
    !isStation && reservationInfo && { title: 'Reservation Info', text: reservationInfo },
    isFreeEstablished && kinds.freeEstablished,
  ].filter((note) => typeof note === 'object' && note !== null);
}
