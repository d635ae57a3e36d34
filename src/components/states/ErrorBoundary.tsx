import { Component, type ErrorInfo, type ReactNode } from 'react'

interface Props {
  children: ReactNode
  /** What stands in the place of children that could not be drawn. */
  fallback?: ReactNode
  onError: (error: Error, info: ErrorInfo) => void
}

/** Children that throw while they are drawn go alone: everything around them stands. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError = () => ({ failed: true })

  override componentDidCatch(error: Error, info: ErrorInfo) {
    this.props.onError(error, info)
  }

  override render() {
    return this.state.failed ? this.props.fallback : this.props.children
  }
}
