/** A feature of the app that a tutorial explains. Its texts are in the requested language. */
export interface TutorialFeature {
  _id: string
  featureName: string
  description: string
  /** The number of steps. */
  steps: number
  /** The type of profile that has the feature: "Common", "Personal", "Family" or "Group". */
  type: string
}

export interface TutorialStep {
  _id: string
  title?: string | null
  content?: string | null
  /** The first entry is the URL of the step's image. */
  attachments?: readonly (string | null)[] | null
}
