import {Component, type ReactNode} from 'react';
import {reportCaughtError} from '@/runtime/analytics';

interface ErrorBoundaryProps {
  /** What the part shows. Another one is given a try of its own. */
  about?: unknown;
  onError?: () => void;
  /** Draws the part while there is no `error`, and what stands in for it afterwards. */
  children: (state: ErrorBoundaryState, actions: {reset: () => void}) => ReactNode;
}

interface ErrorBoundaryState {
  error: unknown;
}

/** Keeps a part that fails from taking the whole screen down, and reports what was wrong with it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  static getDerivedStateFromError = (error: unknown): ErrorBoundaryState => ({error});

  override state: ErrorBoundaryState = {error: null};

  override componentDidCatch(error: unknown) {
    reportCaughtError(error);
    this.props.onError?.();
  }

  override componentDidUpdate({about}: ErrorBoundaryProps) {
    if (this.state.error && about !== this.props.about) this.reset();
  }

  reset = () => this.setState({error: null});

  override render() {
    return this.props.children(this.state, {reset: this.reset});
  }
}
