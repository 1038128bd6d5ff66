/*
 * Chooses which sections of the details form appear, by the kind of place and by whether an
 * existing place is edited. The outer component reads the kind from the form or from the wizard's
 * context and passes it to a memoized inner one. That split keeps context updates away from the
 * fields, as long as the three props stay the same.
 */
import { memo } from 'react';
import type { LocationModel } from '../LocationRecord';
import { useAddEditWizardContext } from '../wizard/AddEditWizardContext';
import { getLocationType, isEstablished, useFormLocationType } from './locationType';
import {
  FormSectionAgeRequirements,
  FormSectionAmenities,
  FormSectionNearbyActivities,
  FormSectionRecreationAmenities,
  FormSectionRvAndTrailers,
  FormSectionSiteTypes,
} from './sections/AttributeSections';
import { FormSectionAccess } from './sections/FormSectionAccess';
import { FormSectionContact } from './sections/FormSectionContact';
import { FormSectionDetailedCategory } from './sections/FormSectionDetailedCategory';
import { FormSectionLocationFeatures } from './sections/FormSectionLocationFeatures';
import { FormSectionNameAndLocation } from './sections/FormSectionNameAndLocation';
import { FormSectionPriceRange } from './sections/FormSectionPriceRange';
import { FormSectionSeasonOpenClose } from './sections/FormSectionSeasonOpenClose';

interface Props {
  /** The place that is edited. A new one is known from the wizard. */
  edit?: boolean;
  /**
   * Needed as well as `edit` for the sections that only an existing place has. The season section
   * gets it in either mode.
   */
  location?: LocationModel;
}

interface SectionsProps extends Props {
  /**
   * Worked out by the outer component. Reading the context inside Sections would make it render
   * with each context change in spite of memo.
   */
  locationType: ReturnType<typeof getLocationType>;
}

/** A hundred fields: what the wizard learns of a save must not draw them again. */
const Sections = memo(function Sections({ edit, location, locationType }: SectionsProps) {
  const established = isEstablished(locationType);
  // Stations have price and season like established places, but no detailed category, access,
  // location features or nearby activities.
  const isStation = locationType === 'dump' || locationType === 'water';
  // Overnight parking is no station, so it still gets nearby activities; it gets access and
  // location features only if this holds. 'dispersed' passes by name.
  const isCampsite = established || locationType === 'dispersed';
  return (
    <>
      {edit && location && <FormSectionNameAndLocation location={location} locationType={locationType} />}
      {edit && location && !isStation && <FormSectionDetailedCategory />}
      <FormSectionContact locationType={locationType} />
      {(established || isStation) && <FormSectionPriceRange locationType={locationType} />}
      {(established || isStation) && <FormSectionSeasonOpenClose location={location} />}
      {established && <FormSectionSiteTypes />}
      {established && <FormSectionAgeRequirements />}
      <FormSectionAmenities locationType={locationType} />
      <FormSectionRvAndTrailers locationType={locationType} />
      {isCampsite && <FormSectionAccess />}
      {isCampsite && <FormSectionLocationFeatures />}
      {!isStation && <FormSectionNearbyActivities />}
      {established && <FormSectionRecreationAmenities />}
    </>
  );
});

/** The sections of the details form that fit the kind of place. */
export function DetailsFormSections({ edit = false, location }: Props) {
  const { formValues } = useAddEditWizardContext();
  // Called for new places too, since a hook may not depend on `edit`.
  const formType = useFormLocationType();
  // When editing, the kind follows the form, so the sections can change while the user edits; a
  // new place takes it from the wizard's values.
  const locationType = edit ? formType : getLocationType(formValues);
  return <Sections edit={edit} location={location} locationType={locationType} />;
}
