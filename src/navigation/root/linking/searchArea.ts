import { genericInstance } from '@/api/clients';
import { convertBboxToFilter, getBoundingBox } from '@/map/geo/bounds';
import type { AppliedSearch } from '@/map/search/searchConfigSlice';
import { states } from '@/utils/usStates';
import { SEO_FILTERS } from './seoFilters';

const AREA_RADIUS_MILES = 25;
const JSON_TYPE = 'application/json';

interface PlacesAnswer {
  data: { attributes: { name: string; 'filter-params': { around: string } } }[];
}

/** The part of a search that a word of a web address stands for; undefined when nothing has that name. */
export type SearchPart = AppliedSearch | undefined;

export function getStateSearch(slug: string): SearchPart {
  const state = states.find(({ name }) => name.toLowerCase().replaceAll(' ', '-') === slug);
  return (
    state && {
      searchFilters: { region: state.id, bbox: convertBboxToFilter(state.boundingBox) },
      query: state.name,
      searchBounds: state.boundingBox,
    }
  );
}

export async function getAreaSearch(slug: string, regionSlug: string): Promise<SearchPart> {
  const query = `filter[slug]=${encodeURIComponent(slug)}&filter[parentSlug]=${encodeURIComponent(regionSlug)}`;
  const { status, data } = await genericInstance.get<PlacesAnswer>(`/places?${query}`, {
    headers: { Accept: JSON_TYPE, 'Content-Type': JSON_TYPE },
    validateStatus: () => true,
  });
  const place = status >= 200 && status < 300 ? data.data[0] : undefined;
  if (!place) return undefined;
  const { name, 'filter-params': filterParams } = place.attributes;
  const [lon, lat] = filterParams.around.split(',');
  const box = getBoundingBox({ lat, lon }, AREA_RADIUS_MILES);
  return { searchFilters: { bbox: convertBboxToFilter(box) }, query: name, searchBounds: box };
}

export function getFilterSearch(slug: string): SearchPart {
  const filter = SEO_FILTERS.find((entry) => entry.slug === slug);
  return filter && { searchFilters: { accommodations: null, features: null, [filter.type]: filter.value } };
}
