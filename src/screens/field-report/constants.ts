/** A camper is at a campground when nearer to it than this. */
export const FIELD_REPORT_MAX_DISTANCE_METERS = 500;

/** The pictures of the steps, in design units. */
export const FIELD_REPORT_COVER_WIDTH = 280;
export const FIELD_REPORT_COVER_HEIGHT = 228;
