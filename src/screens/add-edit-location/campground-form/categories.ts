export type CampgroundCategory = 'established' | 'dispersed' | 'parking';

export interface CampgroundCard {
  image: string;
  title: string;
  eventId: string;
  subtitle: string;
  /** Also the sub-header of the screens that follow. */
  buttonText: string;
}

export const CampgroundCardData: Record<CampgroundCategory, CampgroundCard> = {
  established: {
    image: 'established',
    title: 'Established Camping',
    eventId: 'add_overnight_camping',
    subtitle:
      'includes campgrounds, RV parks, cabins, and privately owned property. Usually, there’s a fee to stay overnight.',
    buttonText: 'Add Established Camping',
  },
  dispersed: {
    image: 'dispersed',
    title: 'Dispersed Camping',
    eventId: 'add_dispersed_camping',
    subtitle:
      'is often on public lands and not private campgrounds. There are few or no amenities, and fees or permits may be required.',
    buttonText: 'Add Dispersed Camping',
  },
  parking: {
    image: 'overnight',
    title: 'Overnight Parking',
    eventId: 'add_overnight_camping',
    subtitle:
      'includes highway rest areas and commercial parking lots. Usually, there’s no fee to stay overnight.',
    buttonText: 'Add Overnight Parking',
  },
};

export const campgroundCategories = Object.keys(CampgroundCardData) as CampgroundCategory[];

export const isCampgroundCategory = (value: unknown): value is CampgroundCategory =>
  campgroundCategories.includes(value as CampgroundCategory);
