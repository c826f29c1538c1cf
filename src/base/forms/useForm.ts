import { useRef, useState } from 'react'

type Texts<Values> = Partial<Record<keyof Values, string>>
/** Texts for under the fields; none where all went well or the player has been told in another way. */
type Outcome<Values> = Texts<Values> | void

type FormOptions<Values> = {
  initialValues: Values
  /** The message of the first broken rule of each field that breaks one. */
  validate: (values: Values) => Texts<Values>
  /** Checks that need an answer run here too. What it says of a field stands until the player changes that field. */
  onSubmit: (values: Values) => Outcome<Values> | Promise<Outcome<Values>>
}

/** The state of a form. Errors show from the first change, blur or submit on. */
export function useForm<Values extends object>({ initialValues, validate, onSubmit }: FormOptions<Values>) {
  type Field = keyof Values & string
  const [values, setValues] = useState(initialValues)
  const [touched, setTouched] = useState<Partial<Record<Field, boolean>>>({})
  const [isValidated, setIsValidated] = useState(false)
  const [refusals, setRefusals] = useState<Texts<Values>>({})
  const [isSubmitting, setIsSubmitting] = useState(false)
  const isRunning = useRef(false)
  // A press may come before the last change is drawn, and must send that change too.
  const latest = useRef(initialValues)
  const broken = validate(values)
  const errors: Texts<Values> = isValidated ? { ...refusals } : {}
  if (isValidated) for (const field of Object.keys(broken) as Field[]) errors[field] = broken[field] ?? errors[field]

  function changeValues(changed: Values) {
    latest.current = changed
    setValues(changed)
  }
  function setFieldValue<Name extends Field>(field: Name, value: Values[Name]) {
    changeValues({ ...latest.current, [field]: value })
    setRefusals(current => ({ ...current, [field]: undefined }))
    setIsValidated(true)
  }
  function setFieldTouched(field: Field, isTouched = true) {
    setTouched(current => ({ ...current, [field]: isTouched }))
    setIsValidated(true)
  }

  async function handleSubmit() {
    const entered = latest.current
    setIsValidated(true)
    setTouched(Object.fromEntries(Object.keys(entered).map(field => [field, true])) as typeof touched)
    // A second tap may come before the first one is drawn.
    if (isRunning.current || Object.values(validate(entered)).some(Boolean)) return
    isRunning.current = true
    setIsSubmitting(true)
    setRefusals({})
    await Promise.resolve(onSubmit(entered))
      .then(outcome => setRefusals(outcome ?? {}))
      .finally(() => {
        isRunning.current = false
        setIsSubmitting(false)
      })
  }

  function resetForm(newValues = initialValues) {
    changeValues(newValues)
    setTouched({})
    setRefusals({})
    setIsValidated(false)
  }

  const handleChange = (field: Field) => (text: string) => setFieldValue(field, text as Values[typeof field])
  const handleBlur = (field: Field) => () => setFieldTouched(field)

  /** What a text field of the design system takes: `<TextInput {...getFieldProps('iban')} />`. */
  function getFieldProps<Name extends Field>(field: Name) {
    const message = touched[field] ? errors[field] : undefined
    return {
      value: values[field],
      onChangeText: handleChange(field),
      onBlur: handleBlur(field),
      error: message,
      helperText: message,
    }
  }

  return {
    values,
    touched,
    isSubmitting,
    errors,
    getFieldProps,
    setFieldValue,
    setFieldTouched,
    handleChange,
    handleBlur,
    handleSubmit,
    resetForm,
  }
}
