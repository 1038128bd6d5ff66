export interface MapApp {
  name: string;
  /** Opens it with the way to the place. */
  url: string;
}

export interface MapTarget {
  latitude: number;
  longitude: number;
}

/** The map and navigation apps that can lead to a place from here. */
export type GetMapApps = (target: MapTarget) => Promise<MapApp[]>;
