import type { LocationMode } from '../../locationTypeOptions';

interface SearchTexts {
  title: string;
  description: string;
  placeholder: string;
  /** Stations are named, campgrounds are looked up among the listed ones first. */
  isPlainName?: boolean;
}

const search = (example: string): SearchTexts => ({
  title: 'Start By Searching',
  description: 'Other campers may have already added this place. Search to add a new location.',
  placeholder: `i.e. ‘${example}’`,
});

const name = (kind: string, example: string): SearchTexts => ({
  title: 'Add Name',
  description: `Enter the name to add a new ${kind} station.`,
  placeholder: `i.e. ‘${example}’`,
  isPlainName: true,
});

const established = search('Melon Lake Campground');

export const searchTexts: Record<LocationMode, SearchTexts> = {
  public: established,
  private: established,
  rv_park: established,
  dispersed: search('Reddington Pass Dispersed Campsite'),
  overnight_parking: search('Moon Lake Overnight Parking'),
  dump: name('dump', 'Burgess RV Dump Station'),
  water: name('water', 'Water Street Station'),
};
