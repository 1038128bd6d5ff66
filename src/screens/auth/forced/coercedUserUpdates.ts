import type { User } from '@/store/models/resources';

interface Values {
  camperType?: unknown;
  region?: unknown;
}

type Updates = Pick<User, 'camperType' | 'city' | 'region'>;

/** What a form's camper types and picked city mean on the user record; without them the user's own stay. */
export function coercedUserUpdates(user: Updates | null | undefined, values: Values) {
  const { camperType } = values;
  const picked = values.region as { name?: string; region?: string } | null | undefined;
  return {
    camperType: typeof camperType === 'string' && camperType ? camperType.split(',') : user?.camperType,
    city: picked ? picked.name : user?.city,
    region: picked ? picked.region : user?.region,
  };
}
