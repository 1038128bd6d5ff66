/** A kind of site as the server offers it. */
export interface AccommodationOption {
  id: string;
  name?: string;
  price?: string;
  description?: string;
  amenities?: { name: string; value: string }[];
}
