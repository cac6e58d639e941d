import { useState } from 'react';

import { t } from '#/core/i18n/I18n';
import { useDocumentFields } from '../../fields/useDocumentFields';

interface Options<Field extends string, Document> {
  record: Document;
  onChange: (record: Document) => void;
  /** For the fields that the profile has too: the texts that agree with it. */
  inProfile: Partial<Record<Field, string[]>>;
  /** A message goes when its field is edited, in place of when its check passes. */
  clearsOnEdit?: boolean;
}

const NAME_NOTE = 'idCheck.auCreditHeader.nameMismatch';
const DOB_NOTE = 'idCheck.auCreditHeader.dobMismatch';

/** A document's fields. One that is left with another text than the profile's gets a note. */
export const useFieldsWithNotes = <
  Field extends string,
  Document extends Partial<Record<Field, string>>,
>({
  record,
  onChange,
  inProfile,
  clearsOnEdit,
}: Options<Field, Document>) => {
  const { text, date, focus, validate } = useDocumentFields<Field>(
    record,
    changed => onChange({ ...record, ...changed }),
    { clearsOnEdit },
  );
  const [differs, setDiffers] = useState<Partial<Record<Field, boolean>>>({});

  const noteOn = (field: Field) => ({
    note: differs[field] ? t(field === 'dob' ? DOB_NOTE : NAME_NOTE) : undefined,
    onBlur: () => {
      const agreeing = inProfile[field];
      if (!agreeing) return;
      setDiffers(held => ({ ...held, [field]: !agreeing.includes(record[field] ?? '') }));
    },
  });

  return {
    text: (field: Field, next?: Field) => ({ ...text(field, next), ...noteOn(field) }),
    date: (field: Field) => ({ ...date(field), ...noteOn(field) }),
    areFilled: (...fields: Field[]) => fields.every(field => record[field]),
    focus,
    validate,
  };
};

export type Fields<Field extends string = string> = Pick<
  ReturnType<typeof useFieldsWithNotes<Field, Partial<Record<Field, string>>>>,
  'text' | 'date'
>;
