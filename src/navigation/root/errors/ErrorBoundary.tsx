import { Component, type ErrorInfo, type PropsWithChildren } from 'react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { describeRenderError } from './describeRenderError';
import { ErrorScreen } from './ErrorScreen';

interface State {
  error: Error | null;
}

/** Puts the error screen in place of the whole interface. Only a restart leads back. */
export class ErrorBoundary extends Component<PropsWithChildren, State> {
  override state: State = { error: null };

  static getDerivedStateFromError(error: Error): State {
    return { error: error || new Error() };
  }

  override componentDidCatch(error: Error, info: ErrorInfo) {
    AnalyticsService.exception('global-error-catch', error, describeRenderError(error, info?.componentStack));
  }

  override render() {
    return this.state.error ? <ErrorScreen error={this.state.error} /> : this.props.children;
  }
}
