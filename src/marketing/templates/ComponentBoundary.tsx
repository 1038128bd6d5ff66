import { Component, type PropsWithChildren } from 'react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';

/** Leaves out a component that can't be drawn: documents come from outside. */
export class ComponentBoundary extends Component<
  PropsWithChildren<{ name: unknown }>,
  { hasFailed: boolean }
> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    AnalyticsService.exception('marketing_component_failed', error, { name: this.props.name });
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
