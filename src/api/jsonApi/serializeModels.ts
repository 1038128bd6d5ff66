import { kebabCase } from '@/utils/words';

type Relationship = { data: { type: string; id: string } };
type RelationshipRow = [attribute: string, relationship: string, type: string];

const POLYMORPHIC = 'polymorphic';

const mediaRows: RelationshipRow[] = [
  ['reviewId', 'review', 'reviews'],
  ['subjectId', 'subject', POLYMORPHIC],
  ['authorId', 'author', 'users'],
];

const relationshipRows: Record<string, RelationshipRow[]> = {
  autopopulateTrips: [['tripId', 'trip', 'trips']],
  campgrounds: [['operatorId', 'operator', 'operators']],
  flags: [['subjectId', 'subject', POLYMORPHIC]],
  listItems: [
    ['campgroundId', 'campground', 'campgrounds'],
    ['listId', 'list', 'lists'],
  ],
  lists: [['authorId', 'author', 'users']],
  networkReports: [
    ['authorId', 'author', 'users'],
    ['campgroundId', 'campground', 'campgrounds'],
  ],
  photos: mediaRows,
  reservationRequests: [['reservationId', 'reservation', 'reservations']],
  reservations: [
    ['campgroundId', 'campground', 'campgrounds'],
    ['campgroundAccommodationId', 'campgroundAccommodation', 'campgroundAccommodations'],
    ['campsiteId', 'campsite', 'campsites'],
    ['userId', 'user', 'users'],
  ],
  reviews: [
    ['subjectId', 'subject', POLYMORPHIC],
    ['authorId', 'author', 'users'],
  ],
  trips: [
    ['vehicleId', 'vehicle', 'vehicles'],
    ['userId', 'user', 'users'],
  ],
  vehicles: [['userId', 'user', 'users']],
  videos: mediaRows,
  waypoints: [
    ['tripId', 'trip', 'trips'],
    ['subjectId', 'subject', POLYMORPHIC],
  ],
};

function getWireType({ type = '', mediaType }: Record<string, unknown>): string {
  if (type !== 'mediaItems') return String(type);
  return mediaType === 'Photo' ? 'photos' : 'videos';
}

function takeSubjectType(attributes: Record<string, unknown>, relationship: string): string {
  const name = `${relationship}Type`;
  const value = attributes[name];
  delete attributes[name];
  if (typeof value !== 'string') return POLYMORPHIC;
  const type = value.toLowerCase();
  return type.endsWith('s') ? type : `${type}s`;
}

/** The JSON:API document that sends a model. */
export function serializeModels(model?: Record<string, unknown> | null) {
  if (!model) return undefined;
  const { clientRelationships, relationships: _relationships, links, type, id, ...attributes } = model;
  const wireType = getWireType(model);
  const relationships: Record<string, Relationship> = {};
  for (const [attribute, relationship, fixedType] of relationshipRows[wireType] ?? []) {
    const relatedId = attributes[attribute];
    if (!relatedId) continue;
    const relatedType = fixedType === POLYMORPHIC ? takeSubjectType(attributes, relationship) : fixedType;
    relationships[relationship] = { data: { type: relatedType, id: String(relatedId) } };
    delete attributes[attribute];
  }
  return { data: { attributes, id, relationships, type: kebabCase(wireType) } };
}
