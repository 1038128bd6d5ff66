interface PasswordCredentials {
  grantType: 'password';
  username: string;
  password: string;
}

/** What Apple, Facebook or Google vouch for. */
interface AssertionCredentials {
  grantType: string;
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
