import { Component, type ReactNode } from 'react'
import { animateNextLayout } from '@/core/platform/animateNextLayout'

interface LayoutAnimatorProps {
  /** When this value changes, the following layout change is animated. */
  trigger: unknown
  children: ReactNode
}

/**
 * Animates a layout change, for example when a hint appears while the user types. This must be a class
 * component, because function components cannot run code right before React updates the view.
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
