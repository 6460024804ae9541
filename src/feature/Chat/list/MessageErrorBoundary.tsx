import { Component, type ReactNode } from 'react'
import { LoggerService } from '@/core/utils/logger'

interface MessageErrorBoundaryProps {
  children: ReactNode
}

/**
 * Hides a message that cannot be rendered, for example because its stored data is damaged. Without
 * this, the whole app would crash.
 */
export class MessageErrorBoundary extends Component<
  MessageErrorBoundaryProps,
  { hasFailed: boolean }
> {
  override state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidCatch(error: unknown) {
    LoggerService({ funcName: 'MessageBoundary', text: error })
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
