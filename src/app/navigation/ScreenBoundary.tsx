import { Component, type ReactNode } from 'react';

import { lazyScreen } from '#/app/navigation/lazyScreen';
import { reportMessage } from '#/platform/crashReports';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

const ScreenFailure = lazyScreen(async () => (await import('#/app/navigation/ScreenFailure')).ScreenFailure);

type ScreenBoundaryProps = { children: ReactNode; navigation: AppNavigation; name: string };

/** A screen that can't draw its record would end the whole app. The others go on, and there is a way back. */
export class ScreenBoundary extends Component<ScreenBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    reportMessage(`${this.props.name}: ${error.message}`, { stack: error.stack });
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <ScreenFailure navigation={this.props.navigation} onRetry={() => this.setState({ hasFailed: false })} />
    );
  }
}
