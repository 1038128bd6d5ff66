import { startCase } from '@/utils/words';
import type { TripAttributes, VehicleAttributes } from '../types';

export function getVehicleSummary(vehicle?: VehicleAttributes): string | undefined {
  if (!vehicle) return undefined;
  const { vehicleType, trailer, fuelType } = vehicle;
  const parts = [
    startCase(vehicleType ?? ''),
    trailer === true ? 'Trailer' : 'No Trailer',
    startCase(fuelType ?? ''),
  ];
  return parts.filter(Boolean).join(', ');
}

export function getRouteOptionsSummary(constraints: TripAttributes['constraints']): string | undefined {
  const names = typeof constraints === 'string' ? constraints.split(',') : (constraints ?? []);
  return names.map(startCase).join(', ') || undefined;
}
