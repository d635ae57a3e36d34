import { Component, type ErrorInfo, type ReactNode } from 'react'

interface Props {
  children: ReactNode
  /** What stands in the place of children that could not be drawn. `retry` makes them anew. */
  fallback?: (retry: () => void) => ReactNode
  /** The record that the children show. Another one gets a try of its own. */
  subject?: unknown
  onError: (error: Error, info: ErrorInfo) => void
}

interface State {
  failed: boolean
  subject: unknown
}

/** When its children throw while they are drawn, only they are missing: everything around them stays. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { failed: false, subject: this.props.subject }

  static getDerivedStateFromError = () => ({ failed: true })

  static getDerivedStateFromProps = ({ subject }: Props, state: State) =>
    subject === state.subject ? null : { failed: false, subject }

  private retry = () => this.setState({ failed: false })

  override componentDidCatch(error: Error, info: ErrorInfo) {
    this.props.onError(error, info)
  }

  override render() {
    return this.state.failed ? this.props.fallback?.(this.retry) : this.props.children
  }
}
