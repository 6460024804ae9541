import { Component, type ReactNode } from 'react'
import { animateNextLayout } from '@/core/platform/animateNextLayout'

interface LayoutAnimatorProps {
  /** The next layout change is animated when this value changes. */
  trigger: unknown
  children: ReactNode
}

/**
 * Animates a layout change that does not follow from a press, such as a hint that appears while the user
 * types. Only class components have a method that runs right before React updates the view.
 */
export class LayoutAnimator extends Component<LayoutAnimatorProps> {
  override getSnapshotBeforeUpdate(previous: LayoutAnimatorProps) {
    if (previous.trigger !== this.props.trigger) animateNextLayout()
    return null
  }

  override componentDidUpdate() {}

  override render() {
    return this.props.children
  }
}
