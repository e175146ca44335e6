import {Component, type ReactNode} from 'react';
import {reportCaughtError} from '@/runtime/analytics';

interface ErrorBoundaryProps {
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

  override componentDidCatch = reportCaughtError;

  reset = () => this.setState({error: null});

  override render() {
    return this.props.children(this.state, {reset: this.reset});
  }
}
