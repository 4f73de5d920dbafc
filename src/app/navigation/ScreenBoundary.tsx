import { Component, type ReactNode } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { queryClient } from '@/core/api/queryClient';
import { store } from '@/core/store';
import { loadedDataDropped } from '@/core/store/resets';
import { isDraft } from '@/ui/form/drafts';
import { ScreenFailure } from './ScreenFailure';

/** Whatever goes wrong while a screen is drawn costs that screen alone, and the data that it may have been drawn from. */
export class ScreenBoundary extends Component<{ children: ReactNode }> {
  state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });

  componentDidCatch(problem: unknown) {
    console.error('Screen not drawn:', describeFailure(problem));
    // Stored on the device, they would bring the failure back after every start.
    store.dispatch(loadedDataDropped());
  }

  retry = () => {
    // Also what another screen still shows may hold the fault; what the user has written does not.
    queryClient.resetQueries({ predicate: (query) => !isDraft(query) });
    this.setState({ failed: false });
  };

  render() {
    if (!this.state.failed) return this.props.children;
    return <ScreenFailure text="Something went wrong on this page." onRetry={this.retry} />;
  }
}
