import { straightenApostrophes } from '#/core/helpers/straightenApostrophes';
import { s } from '#/core/styles/tachyons';
import { useFieldChecks } from './useFieldChecks';

const NAME_FIELDS = ['givenNames', 'otherGivenNames', 'surname', 'name'];

/** Ties inputs to the form's record. With `clearsOnEdit` a message goes when its field is edited, and by nothing else. */
export const useDocumentFields = <Field extends string>(
  record: Partial<Record<Field, string>>,
  onChange: (record: Partial<Record<Field, string>>) => void,
  { clearsOnEdit = false } = {},
) => {
  const { errors, setError, refOf, focus, validate } = useFieldChecks<Field>({
    clearsPassed: !clearsOnEdit,
  });

  const change = (field: Field) => (value: string) => {
    if (clearsOnEdit) setError(field, null);
    onChange({ ...record, [field]: value });
  };
  const bind = (field: Field) => ({
    ref: refOf(field),
    value: record[field] ?? '',
    error: errors[field],
    testID: field as string,
  });

  const date = (field: Field) => ({ ...bind(field), onChange: change(field) });

  /** The return key leads to `next`. */
  const text = (field: Field, next?: Field) => {
    const isName = NAME_FIELDS.includes(field);
    return {
      ...bind(field),
      // Cards print their numbers in groups, whose blanks would take the place of digits.
      onChangeText: (value: string) =>
        change(field)(isName ? straightenApostrophes(value) : value.replace(/\s/g, '')),
      autoCapitalize: isName ? ('words' as const) : ('characters' as const),
      autoCorrect: false,
      ...(next && {
        returnKeyType: 'next' as const,
        submitBehavior: 'submit' as const,
        onSubmitEditing: () => focus(next),
      }),
    };
  };

  /** The same for the older input, whose usual margin is too wide for so long a form. */
  const line = (field: Field, next?: Field) => ({ ...text(field, next), wrapperStyle: s.mt2 });

  return { text, line, date, focus, validate };
};
