import { Component, type ReactNode } from 'react'
import { LoggerService } from '@/core/utils/logger'

interface MessageBoundaryProps {
  children: ReactNode
}

/** A message that cannot be drawn, because it was kept damaged, is left out: the app would end with it. */
export class MessageBoundary extends Component<MessageBoundaryProps, { hasFailed: boolean }> {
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
