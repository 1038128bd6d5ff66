/** What each provider's sign-in hands to the server. */
export const assertionGrantTypes = {
  apple: 'urn:ietf:params:oauth:grant-type:apple:assertion:authorization-code',
  facebook: 'urn:ietf:params:oauth:grant-type:facebook:assertion:access-token',
  google: 'urn:ietf:params:oauth:grant-type:google:assertion:id-token',
} as const;

interface PasswordCredentials {
  grantType: 'password';
  username: string;
  password: string;
}

/** What Apple, Facebook or Google vouch for. */
interface AssertionCredentials {
  grantType: (typeof assertionGrantTypes)[keyof typeof assertionGrantTypes];
  assertion: string;
  /** JSON text of the name that Apple tells only once. */
  userInfo?: string;
}

interface RenewalCredentials {
  grantType: 'refresh_token';
  refreshToken: string;
}

export type Credentials = PasswordCredentials | AssertionCredentials | RenewalCredentials;

export interface TokenAnswer {
  access_token: string;
  refresh_token?: string;
  id: string | number;
  slug: string;
  email: string;
}
