export { FetchPlaceholder, type FetchPlaceholderProps, LoadingRing } from './FetchPlaceholder';
export { ListSection, type ListSectionProps } from './ListSection';
export { LoadFailure, LoadFailureLine, type LoadFailureProps } from './LoadFailure';
export { type Fetched, useFetched } from './useFetched';
