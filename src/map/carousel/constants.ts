export const CAMPGROUND_CARD_HEIGHT = '118@mvs';
/** Width of a pin on the map, as it is. */
export const CAMPGROUND_SPRITE_WIDTH = 24;

export const PinTypeLabels: Record<string, string | undefined> = {
  public: 'Public Campground',
  private: 'Private Property',
  rv_park: 'RV Park',
  dispersed: 'Free Dispersed Camping',
  overnight_parking: 'Free Overnight Parking',
  dump: 'Dump Station',
  water: 'Water Station',
  instant: 'Instant Book',
};
