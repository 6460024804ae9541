import { findRejected } from './findRejected'

/** A view as React Native hands it to the phone. */
export interface View {
  name: string
  tag: number
  props: Record<string, unknown>
  /** By this React Native knows whom an event is for. */
  handle: unknown
  children: View[]
}

type SendEvent = (handle: unknown, type: string, event: object) => void

export const WINDOW = { width: 390, height: 844 }

const FRAME = { x: 0, y: 0, ...WINDOW }

/** The system's bars. */
export const INSETS = { top: 24, bottom: 24, left: 0, right: 0 }

/** Takes what React Native draws. It knows no layout: every view that asks is as large as the window. */
export class Drawing {
  /** What a phone would not have drawn, each once. */
  readonly rejected = new Set<string>()
  private readonly roots = new Map<number, View[]>()
  /** What animations have changed, by the view's tag: React is not told. */
  private readonly animated = new Map<number, object>()
  private sendToApp: SendEvent = () => {}

  constructor(private readonly complain: (error: unknown) => void) {}

  send(view: View, type: string, event: object = {}) {
    try {
      this.sendToApp(view.handle, type, { target: view.tag, timeStamp: Date.now(), ...event })
    } catch (error) {
      this.complain(error)
    }
  }

  /** The topmost dialog, which alone can be reached. */
  getDialog(): View | undefined {
    return this.getAll().findLast(({ name }) => name.endsWith('ModalHostView'))
  }

  /** What somebody in front of the phone can reach. */
  getShown(): View[] {
    const dialog = this.getDialog()
    return dialog ? this.getReachable(dialog) : this.getAll()
  }

  private getAll = () => [...this.roots.values()].flat().flatMap(this.getReachable)

  private getReachable = (drawn: View): View[] => {
    const view = { ...drawn, props: { ...drawn.props, ...this.animated.get(drawn.tag) } }
    return isHidden(view) ? [] : [view, ...view.children.flatMap(this.getReachable)]
  }

  private check(view: View, props: object) {
    for (const fault of findRejected(view.name, props)) this.rejected.add(fault)
  }

  private copy(view: View, changes: Partial<View>): View {
    return { ...view, children: [...view.children], ...changes }
  }

  /** The functions that React Native calls. */
  readonly uiManager = {
    createNode: (tag: number, name: string, _: number, props: object | null, handle: unknown) => {
      const view: View = { tag, name, handle, props: { ...props }, children: [] }
      this.check(view, view.props)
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
      this.check(view, props)
      return this.copy(view, { props: { ...view.props, ...props } })
    },
    cloneNodeWithNewChildrenAndProps: (view: View, props: object) => {
      this.check(view, props)
      return this.copy(view, { props: { ...view.props, ...props }, children: [] })
    },
    createChildSet: (): View[] => [],
    appendChild: (parent: View, child: View) => {
      if (child.name === 'RCTRawText' && !parent.name.includes('Text')) {
        this.rejected.add(`the text "${child.props.text}" outside of a Text`)
      }
      parent.children.push(child)
      return parent
    },
    appendChildToSet: (views: View[], view: View) => void views.push(view),
    completeRoot: (root: number, views: View[]) => void this.roots.set(root, views),
    registerEventHandler: (send: SendEvent) => {
      this.sendToApp = send
    },
    measure: (_: View, answer: (...frame: number[]) => void) =>
      answer(0, 0, WINDOW.width, WINDOW.height, 0, 0),
    measureInWindow: (_: View, answer: (...frame: number[]) => void) =>
      answer(0, 0, WINDOW.width, WINDOW.height),
    measureLayout: (_: View, __: View, ___: unknown, answer: (...frame: number[]) => void) =>
      answer(0, 0, WINDOW.width, WINDOW.height),
    getBoundingClientRect: () => [0, 0, WINDOW.width, WINDOW.height],
    configureNextLayoutAnimation() {},
    sendAccessibilityEvent() {},
    setNativeProps: (view: View, props: object) => {
      this.check(view, props)
      this.animated.set(view.tag, { ...this.animated.get(view.tag), ...props })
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

/** Hidden from the eye, or from who hears the screen, as icons are. */
export const isHidden = ({ props }: View) =>
  props.display === 'none' ||
  props.activityState === 0 ||
  props.importantForAccessibility === 'no-hide-descendants'
