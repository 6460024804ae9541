/** A feature of the app that the server's tutorials explain in steps. */
export interface TutorialFeature {
  _id: string
  /** In the language that was asked for, like the rest. */
  featureName: string
  description: string
  /** How many there are. */
  steps: number
  /** Where it works: "Common", "Personal", "Family" or "Group". */
  type: string
}

export interface TutorialStep {
  _id: string
  title?: string | null
  content?: string | null
  /** The first one is the address of the step's picture. */
  attachments?: readonly (string | null)[] | null
}
