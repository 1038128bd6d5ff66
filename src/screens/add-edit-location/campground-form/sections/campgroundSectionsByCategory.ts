/*
 * Decides which sections each category of place gets, and in what order. The configs are built
 * once, when the module loads, and sections that don't vary are the same objects in each category.
 */
import type { CampgroundCategory } from '../categories';
import { accessTypes, accommodationsSection } from './boxes';
import { contactInformation } from './contactInformation';
import { checkInOut, season } from './dates';
import { generalSection } from './general';
import { nameAndLocation } from './nameAndLocation';
import { operator } from './operator';
import { pricing } from './pricing';
import { amenitiesSection, rvSection } from './questions';
import type { SectionConfig } from './SectionConfig';

/**
 * The order of the keys is the order of the form, so a new section belongs where it should appear.
 * Parking, for example, keeps four of the eleven: name and location, general, amenities and RV.
 */
const getSections = (category: CampgroundCategory): Record<string, SectionConfig | null> => {
  const isEstablished = category === 'established';
  return {
    nameAndLocation,
    general: generalSection(category),
    contactInformation: isEstablished ? contactInformation : null,
    operator: isEstablished ? operator : null,
    pricing: category === 'parking' ? null : pricing,
    season: isEstablished ? season : null,
    checkInOut: isEstablished ? checkInOut : null,
    accessTypes: isEstablished ? accessTypes : null,
    accommodations: accommodationsSection(category),
    amenities: amenitiesSection(category),
    rv: rvSection(category),
  };
};

/** What each kind of place is asked for, in the order of the form; null where it isn't asked. */
export const campgroundSectionsByCategory = {
  established: getSections('established'),
  dispersed: getSections('dispersed'),
  parking: getSections('parking'),
};
