/*
 * Picks a panel by the kind of field and lets it keep a draft of the value until the user is done.
 * Each panel passes its draft to EditFieldPanel as value, and says through isReady whether it may
 * be returned. The drafts start from the saved value, except for the jars, whose split is reported
 * by their setup form.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { TransactionStepPanelProps } from '@/components/BottomSheetProvider/featurePanels'
import { Form } from '@/components/Form/Form'
import { SCALEHEIGHT, SPACING } from '@/core/constants'
import type { CategoryEdit, JarsEdit, NoteEdit, TagsEdit } from '@/core/types/editedField'
import type { JarShare } from '@/core/types/transaction'
import { deepEqual } from '@/core/utils/deepEqual'
import { AddTags } from '@/feature/shared/AddTags/AddTags'
import { addTypedTag } from '@/feature/shared/AddTags/tagRules'
import { JarBudgetingSetup } from '@/feature/shared/JarBudgetingSetup/JarBudgetingSetup'
import { NoteField } from '@/feature/shared/NoteField/NoteField'
import { SelectCategory } from '@/feature/shared/SelectCategory/SelectCategory'
import { EditFieldPanel } from '@/feature/TransactionStep/widget/EditFieldPanel'

/** Lets the user edit one field of a recorded transaction. The caller saves the new value. */
export function TransactionStep({ transaction: edit, ...panel }: TransactionStepPanelProps) {
  // The checks look for the key and not its value, so a category that is undefined still opens its
  // own panel. An edit with none of the three keys is treated as a note.
  if ('category' in edit) return <CategoryPanel edit={edit} {...panel} />
  if ('tagsAdded' in edit) return <TagsPanel edit={edit} {...panel} />
  if ('budgets' in edit) return <JarsPanel edit={edit} {...panel} />
  return <NotePanel edit={edit} {...panel} />
}

interface FieldProps<Edit> extends Pick<TransactionStepPanelProps, 'label' | 'hide'> {
  edit: Edit
}

/**
 * The draft is set from the edit only on mount, so a later change of the prop does not replace
 * what the user has picked.
 */
function CategoryPanel({ edit, ...panel }: FieldProps<CategoryEdit>) {
  const [category, setCategory] = useState(edit.category)

  return (
    <EditFieldPanel {...panel} value={category} isReady={category !== edit.category}>
      <SelectCategory isIncome={edit.isIncome} category={category} onSelectCategory={setCategory} />
    </EditFieldPanel>
  )
}

function TagsPanel({ edit, ...panel }: FieldProps<TagsEdit>) {
  const [tagsAdded, setTags] = useState(edit.tagsAdded)
  const [typedTag, setTypedTag] = useState('')
  // Text still in the input counts as a tag, so "Done" does not lose it: lunch with a typed "Work"
  // gives lunch and work. AddTags keeps getting only the confirmed tags, since the typed one is
  // still being edited.
  const { tags, tagError } = addTypedTag(tagsAdded, typedTag)

  return (
    <EditFieldPanel
      {...panel}
      value={tags}
      isReady={!deepEqual(tags, edit.tagsAdded)}
      error={tagError}
    >
      <AddTags
        isIncome={edit.isIncome}
        isSendMoney={edit.isSendMoney}
        tagsAdded={tagsAdded}
        onAddTags={setTags}
        onTypeTag={setTypedTag}
      />
    </EditFieldPanel>
  )
}

function JarsPanel({ edit, ...panel }: FieldProps<JarsEdit>) {
  const { _id, amount, currency, budgets: savedBudgets } = edit.budgets
  // Empty and invalid until the setup form reports a split, so the panel is not ready before that.
  const [budgets, setBudgets] = useState<readonly JarShare[]>([])
  const [isValid, setIsValid] = useState(false)
  const [footer, setFooter] = useState<'SHOW' | 'HIDE'>('SHOW')

  return (
    <EditFieldPanel
      {...panel}
      value={budgets}
      isReady={isValid && !deepEqual(budgets, savedBudgets)}
      isFooterShown={footer === 'SHOW'}
    >
      <JarBudgetingSetup
        isLoadBudget
        id={_id}
        amount={amount}
        currencyCode={currency}
        getBudgets={(split, error) => {
          // Both values come from the same report, so the validity always belongs to the split
          // that is stored with it. Any error other than null blocks the panel, and so does a
          // split equal to the saved one.
          setBudgets(split)
          setIsValid(error === null)
        }}
        setFooterButtonStatus={setFooter}
      />
    </EditFieldPanel>
  )
}

function NotePanel({ edit, ...panel }: FieldProps<NoteEdit>) {
  const savedNote = edit.description ?? ''
  const [note, setNote] = useState(savedNote)
  // Compares with the saved note, so typing the old text again counts as no change. Deleting
  // "Coffee" is a change and returns an empty string, while an untouched note has the value
  // undefined.
  const isChanged = note !== savedNote

  return (
    // If there is no note, the user can press "Done" without adding one.
    <EditFieldPanel
      {...panel}
      value={isChanged ? note : undefined}
      isReady={isChanged || !savedNote}
    >
      <Form style={styles.note}>
        <NoteField note={note} onChangeNote={setNote} style={styles.area} />
      </Form>
    </EditFieldPanel>
  )
}

const styles = StyleSheet.create({
  note: { paddingVertical: SPACING.SPACING_16 },
  area: { height: SCALEHEIGHT(30) },
})
