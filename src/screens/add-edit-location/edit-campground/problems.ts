export const problems = [
  { label: 'This campground is closed', value: 'closed' },
  { label: 'This campground is a duplicate', value: 'duplicate' },
  { label: 'This is not a campground', value: 'notCampground' },
  { label: 'Other', value: 'other' },
];

/** What a report gives as its reason. */
export function getFlagReason(problem: string, comments?: string) {
  if (problem !== 'other') return problem;
  return comments ? `Other: ${comments}` : 'Other';
}
