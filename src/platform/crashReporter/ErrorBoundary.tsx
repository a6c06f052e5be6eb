import {Component, type ReactNode} from 'react';

type Props = {
  children: ReactNode;
  onError: (error: unknown) => void;
  fallback: (error: unknown) => ReactNode;
};

/** Shows the fallback in place of children that fail to render. */
export class ErrorBoundary extends Component<Props, {failure?: {error: unknown}}> {
  override state: {failure?: {error: unknown}} = {};

  static getDerivedStateFromError(error: unknown) {
    return {failure: {error}};
  }

  override componentDidCatch(error: unknown) {
    this.props.onError(error);
  }

  override render() {
    const {failure} = this.state;
    return failure ? this.props.fallback(failure.error) : this.props.children;
  }
}
