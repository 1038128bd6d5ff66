import type { PlaceRecord } from '@/map/search/useViewCampground';

/** What a card shows of a search result or a campground. */
export interface ListingRecord extends PlaceRecord {
  name?: string;
  photoUrl?: string | null;
  administrativeArea?: string | null;
  regionName?: string | null;
  city?: string | null;
  /** 0 means not rated. */
  rating?: number | null;
  reviewsCount?: number;
  photosCount?: number;
  /** Decimal texts such as "12.50". */
  priceLow?: string | null;
  priceHigh?: string | null;
  bookingMethod?: string | null;
  eligibleForScanning?: boolean;
  availabilityLabel?: string | null;
  firstComeFirstServe?: boolean;
  pinType?: string;
}
