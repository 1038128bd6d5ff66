/** A record as the backend keeps it: camel-case attributes beside id and type (kebab-case plural). */
export interface Resource {
  id: string;
  type: string;
}

export type Values = Record<string, unknown>;
export type AnyResource = Resource & Values;

export interface User extends Resource {
  password: string;
  email: string;
  name: string;
  fullName: string;
  firstName: string;
  lastName: string;
  slug: string;
  createdAt: string;
  avatarUrl: string | null;
  city?: string;
  region?: string;
  regionName?: string;
  camperType?: string[];
  capabilities: string[];
  orvo: boolean;
  totalOrvoScans: number;
  remainingOrvoScans: number;
  reviewsCount: number;
  listsCount: number;
  tripsCount: number;
  photosCount: number;
  videosCount: number;
  mediaCount: number;
  editsCount: number;
}

export type LocationType = 'campgrounds' | 'water-stations' | 'dump-stations';

/** A campground, water station or dump station. Amenities are further boolean attributes. */
export interface Place extends Resource {
  type: LocationType;
  name: string;
  slug: string;
  latitude: number;
  longitude: number;
  city: string;
  region: string;
  regionName: string;
  administrativeArea: string | null;
  administrativeAreaId: string | null;
  category: string;
  detailedCategory: string;
  rating: number;
  reviewsCount: number;
  photosCount: number;
  videosCount: number;
  photoUrl: string | null;
  priceLow: string | null;
  priceHigh: string | null;
  bookingMethod: string | null;
  eligibleForScanning: boolean;
  blockedDates: string[] | null;
  accessTypes: string[];
  accommodationTypes: string[];
  maxVehicleLengthFt: number | null;
  [amenity: string]: unknown;
}

export interface Review extends Resource {
  rating: number;
  title: string;
  body: string;
  month: number | null;
  site: string | null;
  createdAt: string;
  authorId: string;
  subjectId: string;
  subjectType: string;
}

export interface MediaItem extends Resource {
  mediaType: 'Photo' | 'Video';
  mediaUrl: string | null;
  media: Values | null;
  caption: string | null;
  width: number;
  height: number;
  createdAt: string;
  authorId: string;
  subjectId: string;
  subjectType: string;
  reviewId: string | null;
  reviewMediaOrder: number | null;
  official: boolean;
  featured: boolean;
}

export interface List extends Resource {
  title: string;
  description: string | null;
  slug: string;
  photoUrl: string | null;
  itemsCount: number;
  authorId: string;
  createdAt: string;
}

export interface ListItem extends Resource {
  listId: string;
  campgroundId: string;
  note: string | null;
  createdAt: string;
}

export interface Waypoint extends Resource {
  tripId: string;
  order: number;
  name: string;
  latitude: number;
  longitude: number;
  waypointType: string;
  subjectType: string | null;
  subjectId: string | null;
  note: string | null;
  locked: boolean;
}

export interface Trip extends Resource {
  name: string;
  userId: string;
  vehicleId: string | null;
  recommendStops: boolean;
  roundTrip: boolean;
  distanceMode: boolean;
  /** Minutes. */
  targetDriveTime: number | string | null;
  targetDistanceMiles: number | string | null;
  targetPrice: string;
  constraints: string[] | null;
  createdAt: string;
  route: string | null;
  routingStatus: string;
  segments: { from: string; to: string; driveTime: number; distance: number }[];
  driveTime: number;
  distance: number;
  estimatedFuelCost: number;
  filterParams: Record<string, string>;
}

export interface Scan extends Resource {
  userId: string;
  status: string;
  active: boolean;
  startDate: string;
  minimumNights: string | number;
  phone: string;
  confirmationCode: string;
  createdAt: string;
  planId: string;
  campgroundIds: string[];
  searchLocation: Resource | null;
}
