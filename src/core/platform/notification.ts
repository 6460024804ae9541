export interface NotificationContent {
  title: string
  body: string
  /** What a press hands on; nobody sees it. */
  data?: Record<string, unknown>
}
