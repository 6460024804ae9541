import { Component, type ReactNode } from 'react'
import { animateNextLayout } from '@/core/platform/animateNextLayout'

interface LayoutMotionProps {
  /** A new value comes with a change of the layout. */
  of: unknown
  children: ReactNode
}

/**
 * Moves a change that no press announces, such as a hint that comes while somebody types. A class: only
 * there does React give notice right before it changes what is shown.
 */
export class LayoutMotion extends Component<LayoutMotionProps> {
  override getSnapshotBeforeUpdate(previous: LayoutMotionProps) {
    if (previous.of !== this.props.of) animateNextLayout()
    return null
  }

  override componentDidUpdate() {}

  override render() {
    return this.props.children
  }
}
