export interface FirebaseMessaging {
  /** The registration token of this installation; empty where push does not exist. */
  getToken(): Promise<string>;
}
