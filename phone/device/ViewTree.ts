import { findInvalidProps } from './findInvalidProps'

/** A view that React Native has created. */
export interface View {
  name: string
  tag: number
  props: Record<string, unknown>
  /** Identifies the view in React Native when an event is sent to it. */
  handle: unknown
  children: View[]
}

type SendEvent = (handle: unknown, type: string, event: object) => void

export const WINDOW = { width: 390, height: 844 }

const FRAME = { x: 0, y: 0, ...WINDOW }

/** The space that the system bars cover. */
export const INSETS = { top: 24, bottom: 24, left: 0, right: 0 }

/**
 * Stores the views that React Native renders. It does not calculate a layout: every view has the size of the
 * window.
 */
export class ViewTree {
  /** Descriptions of the prop values that a phone would reject. */
  readonly rejectedProps = new Set<string>()
  private readonly roots = new Map<number, View[]>()
  /** The props that animations have changed, by the tag of the view. React does not know about them. */
  private readonly animatedProps = new Map<number, object>()
  private sendToApp: SendEvent = () => {}

  constructor(private readonly onError: (error: unknown) => void) {}

  send(view: View, type: string, event: object = {}) {
    try {
      this.sendToApp(view.handle, type, { target: view.tag, timeStamp: Date.now(), ...event })
    } catch (error) {
      this.onError(error)
    }
  }

  /** Returns the topmost dialog. The views behind it cannot be reached. */
  getDialog(): View | undefined {
    return this.getAllViews().findLast(({ name }) => name.endsWith('ModalHostView'))
  }

  /** Returns the views that the user can see and press. */
  getVisibleViews(): View[] {
    const dialog = this.getDialog()
    return dialog ? this.getVisibleDescendants(dialog) : this.getAllViews()
  }

  private getAllViews = () => [...this.roots.values()].flat().flatMap(this.getVisibleDescendants)

  private getVisibleDescendants = (source: View): View[] => {
    const view = { ...source, props: { ...source.props, ...this.animatedProps.get(source.tag) } }
    return isHidden(view) ? [] : [view, ...view.children.flatMap(this.getVisibleDescendants)]
  }

  private checkProps(view: View, props: object) {
    for (const description of findInvalidProps(view.name, props))
      this.rejectedProps.add(description)
  }

  private copy(view: View, changes: Partial<View>): View {
    return { ...view, children: [...view.children], ...changes }
  }

  /** The native functions that React Native calls. */
  readonly uiManager = {
    createNode: (tag: number, name: string, _: number, props: object | null, handle: unknown) => {
      const view: View = { tag, name, handle, props: { ...props }, children: [] }
      this.checkProps(view, view.props)
      setTimeout(() => {
        this.send(view, 'topLayout', { layout: FRAME })
        if (name === 'RNCSafeAreaProvider') {
          this.send(view, 'topInsetsChange', { insets: INSETS, frame: FRAME })
        }
      })
      return view
    },
    cloneNode: (view: View) => this.copy(view, {}),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => this.copy(view, { children }),
    cloneNodeWithNewProps: (view: View, props: object) => {
      this.checkProps(view, props)
      return this.copy(view, { props: { ...view.props, ...props } })
    },
    cloneNodeWithNewChildrenAndProps: (view: View, props: object) => {
      this.checkProps(view, props)
      return this.copy(view, { props: { ...view.props, ...props }, children: [] })
    },
    createChildSet: (): View[] => [],
    appendChild: (parent: View, child: View) => {
      if (child.name === 'RCTRawText' && !parent.name.includes('Text')) {
        this.rejectedProps.add(`the text "${child.props.text}" outside of a Text`)
      }
      parent.children.push(child)
      return parent
    },
    appendChildToSet: (views: View[], view: View) => void views.push(view),
    completeRoot: (root: number, views: View[]) => void this.roots.set(root, views),
    registerEventHandler: (send: SendEvent) => {
      this.sendToApp = send
    },
    measure: (_: View, callback: (...frame: number[]) => void) =>
      callback(0, 0, WINDOW.width, WINDOW.height, 0, 0),
    measureInWindow: (_: View, callback: (...frame: number[]) => void) =>
      callback(0, 0, WINDOW.width, WINDOW.height),
    measureLayout: (_: View, __: View, ___: unknown, callback: (...frame: number[]) => void) =>
      callback(0, 0, WINDOW.width, WINDOW.height),
    getBoundingClientRect: () => [0, 0, WINDOW.width, WINDOW.height],
    configureNextLayoutAnimation() {},
    sendAccessibilityEvent() {},
    setNativeProps: (view: View, props: object) => {
      this.checkProps(view, props)
      this.animatedProps.set(view.tag, { ...this.animatedProps.get(view.tag), ...props })
    },
    dispatchCommand() {},
    setIsJSResponder() {},
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_DefaultEventPriority: 32,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  }
}

/** Whether a view is hidden from the user, or only from screen readers, as icons are. */
export const isHidden = ({ props }: View) =>
  props.display === 'none' ||
  props.activityState === 0 ||
  props.importantForAccessibility === 'no-hide-descendants'
