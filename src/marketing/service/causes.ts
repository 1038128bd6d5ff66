import { AnalyticsService } from '@/services/analytics/AnalyticsService';

/** The pages in whose wake a message was sent: none of them may be triggered by it. */
export type Causes = readonly string[];

/** A symbol travels with the parameters through the pipeline, and no outlet reports it. */
const causedBy = Symbol('causedBy');

export const getCauses = (params: object): Causes => (params as { [causedBy]?: Causes })[causedBy] ?? [];

export const reportEvent = (name: string, params: object, causes: Causes) =>
  AnalyticsService.event(name, { ...params, [causedBy]: causes });

export const reportException = (name: string, error: unknown, params: object, causes: Causes) =>
  AnalyticsService.exception(name, error, { ...params, [causedBy]: causes });
