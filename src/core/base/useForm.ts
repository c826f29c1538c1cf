import { useRef, useState } from 'react'

type Texts<Values> = Partial<Record<keyof Values, string>>

type FormOptions<Values> = {
  initialValues: Values
  /** The message of the first broken rule of each field that breaks one. */
  validate: (values: Values) => Texts<Values>
  onSubmit: (values: Values) => unknown
}

/** The state of a form. Errors show from the first change, blur or submit on. */
export function useForm<Values extends object>({ initialValues, validate, onSubmit }: FormOptions<Values>) {
  type Field = keyof Values & string
  const [values, setValues] = useState(initialValues)
  const [touched, setTouched] = useState<Partial<Record<Field, boolean>>>({})
  const [isValidated, setIsValidated] = useState(false)
  const [isSubmitting, setIsSubmitting] = useState(false)
  const isRunning = useRef(false)
  const broken = validate(values)

  function setFieldValue<Name extends Field>(field: Name, value: Values[Name]) {
    setValues(current => ({ ...current, [field]: value }))
    setIsValidated(true)
  }
  function setFieldTouched(field: Field, isTouched = true) {
    setTouched(current => ({ ...current, [field]: isTouched }))
    setIsValidated(true)
  }

  async function handleSubmit() {
    setIsValidated(true)
    setTouched(Object.fromEntries(Object.keys(values).map(field => [field, true])) as typeof touched)
    // A second tap may come before the first one is drawn.
    if (isRunning.current || Object.values(broken).some(Boolean)) return
    isRunning.current = true
    setIsSubmitting(true)
    await Promise.resolve(onSubmit(values)).finally(() => {
      isRunning.current = false
      setIsSubmitting(false)
    })
  }

  function resetForm(newValues = initialValues) {
    setValues(newValues)
    setTouched({})
    setIsValidated(false)
  }

  return {
    values,
    touched,
    isSubmitting,
    errors: isValidated ? broken : ({} as Texts<Values>),
    setFieldValue,
    setFieldTouched,
    handleChange: (field: Field) => (text: string) => setFieldValue(field, text as Values[typeof field]),
    handleBlur: (field: Field) => () => setFieldTouched(field),
    handleSubmit,
    resetForm,
  }
}
