import { useContext } from 'react';
import { FormContext } from '@/components/form/FormContext';
import type { TripValues } from '../types';
import { TRIP_PRICE_LABEL_MAPPING } from '../wizard/options';
import { TripFeatures } from '../wizard/steps/TripFeatures';
import { TripPrice } from '../wizard/steps/TripPrice';
import { TripShape } from '../wizard/steps/TripShape';
import { VehicleDetails } from '../wizard/steps/VehicleDetails';
import { SettingsRow } from './SettingsRow';
import { getRouteOptionsSummary, getVehicleSummary } from './summaries';
import { TripDistanceSettings } from './TripDistanceSettings';

/** What can be changed about a trip, and how it is set now. */
export function TripSettings() {
  const { trip, vehicle, waypoints } = useContext(FormContext).values as unknown as TripValues;
  return (
    <>
      <SettingsRow
        header="Stops"
        label={`${waypoints.length} Stops`}
        Editor={TripShape}
        sheetTitle="Edit Stops"
      />
      {trip.recommendStops && (
        <>
          <SettingsRow header="Drive Time" Editor={TripDistanceSettings} sheetTitle="Edit Drive Time" />
          <SettingsRow
            header="Price Range"
            label={TRIP_PRICE_LABEL_MAPPING[trip.targetPrice ?? '']}
            Editor={TripPrice}
            sheetTitle="Edit Price Range"
          />
        </>
      )}
      <SettingsRow
        header="Vehicle Details"
        label={getVehicleSummary(vehicle)}
        Editor={VehicleDetails}
        sheetTitle="Vehicle Details"
      />
      <SettingsRow
        header="Route Options"
        label={getRouteOptionsSummary(trip.constraints)}
        Editor={TripFeatures}
        sheetTitle="Route Options"
      />
    </>
  );
}
