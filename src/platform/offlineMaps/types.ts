import type { MapPosition } from '@/platform/map/types';

/** [north-east, south-west] */
export type PackBounds = [MapPosition, MapPosition];

export interface PackOptions {
  name: string;
  styleURL: string;
  minZoom: number;
  maxZoom: number;
  bounds: PackBounds;
}

export interface PackDescription {
  name: string;
  /** As the SDK holds them. */
  bounds?: unknown;
}

export interface PackProgress {
  name: string;
  /** 0 to 100 */
  percentage: number;
  /** In bytes. */
  completedResourceSize: number;
}

export interface PackError {
  name?: string;
  message: string;
}

export interface PackListener {
  onProgress(pack: PackDescription, progress: PackProgress): void;
  onError(pack: PackDescription, error: PackError): void;
}

export interface OfflinePack extends PackDescription {
  pause(): Promise<void>;
  resume(): Promise<void>;
}

/** Areas of the map that are kept on the device. Each is a pack of its own, with at most one listener. */
export interface OfflineMaps {
  /** Of all packs together; a download that would exceed it fails with "Mapbox tile limit exceeded". */
  setTileCountLimit(limit: number): void;
  /** Settles when the download has begun. */
  createPack(options: PackOptions, listener: PackListener): Promise<void>;
  getPack(name: string): Promise<OfflinePack | undefined>;
  deletePack(name: string): Promise<void>;
  subscribe(name: string, listener: PackListener): Promise<void>;
  unsubscribe(name: string): void;
}
