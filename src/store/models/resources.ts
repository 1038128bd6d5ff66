import type { Model } from './types';

/** Attributes may be missing or null: the offline database and sparse answers carry only some of them. */
type Optional<T> = { [K in keyof T]?: T[K] | null };

type Resource<Type extends string, Attributes, Required = unknown> = {
  id: string;
  type: Type;
  lastFetchedAt?: number;
  pendingSave?: boolean;
  clientId?: string;
  lastEdited?: Date | string;
  changeset?: Partial<Model>;
  markedForDelete?: boolean;
} & Required &
  Optional<Attributes>;

export type ImageSizes = { small?: string; medium?: string; large?: string };

type Address = {
  latitude: number;
  longitude: number;
  city: string;
  region: string;
  regionName: string;
};

type PlaceAttributes = Address & {
  slug: string;
  category: string;
  detailedCategory: string;
  coordinates: { type: 'Point'; coordinates: [number, number] };
  /** The place is only known approximately. */
  generalLocation: boolean;
  directions: string;
  address: string;
  administrativeArea: string;
  administrativeAreaId: string;
  operatorId: string;
  rating: number;
  reviewsCount: number;
  photosCount: number;
  videosCount: number;
  photoUrl: string;
  description: string;
  feeInfo: string;
  priceLow: string;
  priceHigh: string;
  phoneNumber: string;
  website: string;
  email: string;
  /** Month and day, such as --05-01. */
  seasonStart: string;
  seasonEnd: string;
};

export type CampgroundAttributes = PlaceAttributes & {
  aiDescription: string;
  reservationInfo: string;
  reservationPhoneNumber: string;
  reservationUrl: string;
  bookable: boolean;
  bookingMethod: string;
  partner: string;
  claimed: boolean;
  free: boolean;
  permitRequired: boolean;
  accessTypes: string[];
  accommodationTypes: string[];
  maxVehicleLengthFt: number;
  electricAmperage: number;
  eligibleForAvailability: boolean;
  eligibleForScanning: boolean;
  blockedDates: string[];
  availabilityHorizonEndDate: string;
  fiveStarReviewsCount: number;
  fourStarReviewsCount: number;
  threeStarReviewsCount: number;
  twoStarReviewsCount: number;
  oneStarReviewsCount: number;
};

export type Campground = Resource<'campgrounds', CampgroundAttributes, { name: string }>;
export type WaterStation = Resource<'waterStations', PlaceAttributes, { name: string }>;
export type DumpStation = Resource<
  'dumpStations',
  PlaceAttributes & { unregisteredPrice: string; registeredPrice: string },
  { name: string }
>;

export type User = Resource<
  'users',
  {
    name: string;
    fullName: string;
    firstName: string;
    lastName: string;
    email: string;
    phone: string;
    slug: string;
    createdAt: string;
    avatarUrl: string;
    coverUrl: string;
    bio: string;
    city: string;
    region: string;
    regionName: string;
    twitter: string;
    instagram: string;
    website: string;
    camperType: string[] | string;
    newsletter: boolean;
    capabilities: string[];
    orvo: boolean;
    manager: boolean;
    userLevelName: string;
    userLevelImages: ImageSizes;
    reviewsCount: number;
    listsCount: number;
    tripsCount: number;
    photosCount: number;
    videosCount: number;
    mediaCount: number;
    totalOrvoScans: number;
    remainingOrvoScans: number;
  }
>;

export type Badge = Resource<
  'badges',
  { title: string; description: string; imageUrl: string; level: number; nextLevel: number; total: number }
>;

/** One step of the ladder. How much is known depends on whether it is reached, next or only listed. */
export type UserLevel = Optional<{
  id: string;
  name: string;
  headline: string;
  description: string;
  progressHeadline: string;
  progressDescription: string;
  dateEarned: string;
  color: string;
  /** What it takes to reach it. */
  contributions: number;
  imageUrlSmall: string;
  imageUrlMedium: string;
  imageUrlLarge: string;
}>;

export type UserLevelInfo = Resource<
  'userLevelInfo',
  {
    contributions: { total?: number; reviews?: number; photos?: number; videos?: number; edits?: number };
    currentLevel: UserLevel;
    nextLevel: UserLevel;
    levels: UserLevel[];
  }
>;

export type Subscription = Resource<
  'subscriptions',
  { userId: string; expiresOn: string; createdAt: string }
>;

export type Review = Resource<
  'reviews',
  {
    rating: number;
    title: string;
    body: string;
    month: string;
    site: string;
    createdAt: string;
    authorId: string;
    subjectId: string;
    subjectType: string;
    mediaItemsCount: number;
  }
>;

export type MediaItem = Resource<
  'mediaItems',
  {
    /** Every value other than Photo counts as a video. */
    mediaType: string;
    /** The server's record of the stored file; null until the file has been received. */
    media: Record<string, unknown>;
    /** The local file while the item is being uploaded, then the server's address. */
    mediaUrl: string;
    /** The local file of the upload. */
    path: string;
    caption: string;
    width: number;
    height: number;
    createdAt: string;
    authorId: string;
    subjectId: string;
    subjectType: string;
    reviewId: string;
    reviewMediaOrder: number;
    official: boolean;
    featured: boolean;
  }
>;

export type List = Resource<
  'lists',
  {
    title: string;
    description: string;
    slug: string;
    photoUrl: string;
    itemsCount: number;
    authorId: string;
    createdAt: string;
  }
>;

export type ListItem = Resource<
  'listItems',
  { listId: string; campgroundId: string; note: string; createdAt: string }
>;

export type TripSegment = { from?: string; to?: string; driveTime?: number; distance?: number };

export type Trip = Resource<
  'trips',
  {
    name: string;
    userId: string;
    vehicleId: string;
    startDate: string;
    endDate: string;
    /** The server adds campgrounds along the way. */
    recommendStops: boolean;
    roundTrip: boolean;
    /** Whether the distance between stops is limited in miles, not in time. */
    distanceMode: boolean;
    /** Minutes. */
    targetDriveTime: number;
    targetDistanceMiles: number;
    targetPrice: string;
    constraints: string[];
    helpGas: boolean;
    /** Encoded polyline. */
    route: string;
    routingStatus: string;
    segments: TripSegment[];
    driveTime: number;
    distance: number;
    estimatedFuelCost: number;
    filterParams: Record<string, string>;
    createdAt: string;
  }
>;

export type Waypoint = Resource<
  'waypoints',
  {
    tripId: string;
    subjectId: string;
    subjectType: string;
    waypointType: string;
    name: string;
    latitude: number;
    longitude: number;
    note: string;
    order: number;
    locked: boolean;
  }
>;

export type Vehicle = Resource<
  'vehicles',
  {
    userId: string;
    vehicleType: string;
    mpg: number;
    fuelType: string;
    length: number;
    height: number;
    trailer: boolean;
    trailerLength: number;
    trailerHeight: number;
    bigRig: boolean;
  }
>;

export type Place = Resource<'places', Address & { name: string }>;
export type FuelStation = Resource<
  'fuelStations',
  { name: string; latitude: number; longitude: number; bigRig: boolean; fuelTypes: string[] }
>;
export type Operator = Resource<'operators', { name: string }>;
export type AdministrativeArea = Resource<'administrativeAreas', { name: string; category: string }>;
export type Alert = Resource<
  'alerts',
  { campgroundId: string; alertType: string; body: string; beginAt: string; endAt: string }
>;
export type Permit = Resource<'permits', { name: string; url: string }>;
export type Collection = Resource<
  'collections',
  {
    groupName: string;
    activeSponsorName: string;
    properties: { imageUrl?: string; pageSlug?: string; [name: string]: unknown };
  }
>;

export type Contest = Resource<
  'contests',
  { name: string; regions: string[]; hasSponsors: boolean; prizeDescription: string; endTime: string }
>;
export type Sponsor = Resource<'sponsors', { adImageUrl: string }>;
export type Prize = Resource<'prizes', Record<never, never>>;

export type RankedUser = {
  rank?: number;
  score?: number;
  id?: string;
  user?: { id?: string; name?: string | null; avatarUrl?: string | null };
};

export type Leaderboard = Resource<
  'leaderboards',
  {
    contestId: string;
    participants: number;
    rankedUserInfo: RankedUser[];
    userPosition: { rank?: number; score?: number };
  }
>;

export type DrivingLink = Resource<
  'drivingLinks',
  {
    originId: string;
    originType: string;
    destinationId: string;
    destinationLabel: string;
    role: string;
    durationSeconds: number;
    formattedDuration: string;
  }
>;

export type CampgroundAmenitiesQuestion = Resource<
  'campgroundAmenitiesQuestions',
  { key: string; question: string; icon: string; name: string; value: boolean }
>;

export type CampgroundNetworkConnectivity = Resource<
  'campgroundNetworkConnectivities',
  {
    campgroundId: string;
    network: string;
    qualityScore: number;
    generation: string;
    userVerificationCount: number;
    lastVerifiedOn: string;
  }
>;

export type Reservation = Resource<
  'reservations',
  {
    campgroundId: string;
    userId: string;
    campgroundAccommodationId: string;
    campgroundAccommodationInfo: { name?: string; description?: string; category?: string };
    campsiteId: string;
    campgroundInfo: { name?: string };
    startDate: string;
    endDate: string;
    /** The steps of the booking, as descriptions of form fields. */
    informationFields: { name: string }[];
    pricingInformation: Record<string, unknown>;
    subtotal: string | number;
    total: string | number;
    pendingChargeSecrets: string[];
    cancellationTitle: string;
    cancellationDescription: string;
    confirmationCode: string;
    confirmationText: string;
    faqText: string;
    name: string;
    email: string;
    phone: string;
  }
>;

export type ReservationItem = Resource<
  'reservationItems',
  {
    reservationId: string;
    category: string;
    description: string;
    amount: string | number;
    formattedAmount: string;
  }
>;

export type BrandDiscount = Resource<'brandDiscounts', Record<never, never>>;
export type InstagramPost = Resource<'instagramPosts', Record<never, never>>;
export type ForumTopic = Resource<'forumTopics', { displayGroup: string }>;
export type NetworkReport = Resource<
  'networkReports',
  {
    wifiStatus: boolean;
    cellGeneration: string;
    cellNetwork: string;
    latitude: number;
    longitude: number;
    computedSpeed: number;
    authorId: string;
    campgroundId: string;
  }
>;
export type Flag = Resource<'flags', { reason: string; subjectId: string; subjectType: string }>;
export type NpsSurvey = Resource<
  'npsSurveys',
  { responseRating: number; responseFeedback: string; deviceId: string; userId: string }
>;
export type OfflineDbLink = Resource<'offlineDbLinks', { signedUrl: string; sha256: string; size: number }>;

/** The resource of each model type that the app reads or writes by name. */
export type Resources = {
  administrativeAreas: AdministrativeArea;
  alerts: Alert;
  badges: Badge;
  brandDiscounts: BrandDiscount;
  campgroundAmenitiesQuestions: CampgroundAmenitiesQuestion;
  campgroundNetworkConnectivities: CampgroundNetworkConnectivity;
  campgrounds: Campground;
  collections: Collection;
  contests: Contest;
  drivingLinks: DrivingLink;
  dumpStations: DumpStation;
  flags: Flag;
  forumTopics: ForumTopic;
  fuelStations: FuelStation;
  instagramPosts: InstagramPost;
  leaderboards: Leaderboard;
  listItems: ListItem;
  lists: List;
  mediaItems: MediaItem;
  networkReports: NetworkReport;
  npsSurveys: NpsSurvey;
  offlineDbLinks: OfflineDbLink;
  operators: Operator;
  permits: Permit;
  places: Place;
  prizes: Prize;
  reservationItems: ReservationItem;
  reservations: Reservation;
  reviews: Review;
  sponsors: Sponsor;
  subscriptions: Subscription;
  trips: Trip;
  userLevelInfo: UserLevelInfo;
  users: User;
  vehicles: Vehicle;
  waterStations: WaterStation;
  waypoints: Waypoint;
};
