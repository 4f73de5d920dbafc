import { useLoad } from '@/core/api/useLoad';
import { classOption } from '@/core/text/classes';
import { ChipsField } from '@/ui/form/ChipsField';
import { SwitchRow } from '@/ui/form/SwitchRow';
import { TextField } from '@/ui/form/TextField';
import { getAssemblyByClass } from '../api';
import type { NewsletterConfig } from '../records';
import type { Offers } from '../useOffers';
import { choicesOf } from './choices';
import { isCountText } from './errorsOf';
import type { NewsletterForm } from './useNewsletterForm';

type AudienceFieldsProps = {
  form: NewsletterForm;
  config: NewsletterConfig | null;
  locked: boolean;
  instituteId: string;
  offers: Offers;
};

const classChoice = (value: string) => ({ value, label: classOption(value) });
const categoryChoice = (value: string) => ({ value, label: value.charAt(0) + value.slice(1).toLowerCase() });
const emailChoice = (value: string) => ({ value, label: value });

/** Who gets the newsletter, and what is in it. */
export function AudienceFields({ form, config, locked, instituteId, offers }: AudienceFieldsProps) {
  const { values, errors, change } = form;
  const { classes, categories, emails, frequency } = values;
  const { switches } = offers;
  // How many articles were chosen for a custom newsletter stays as it was stored.
  const countLocked = config !== null && frequency === 'CUSTOM';
  const offered = useLoad(['newsletter categories', instituteId, classes], () =>
    getAssemblyByClass({ instituteId, studentClass: classes }),
  );

  return (
    <>
      <ChipsField
        label="Class"
        required
        placeholder="Select Class"
        searchPlaceholder="Search..."
        {...choicesOf(offers.classes, classChoice, 'classes')}
        known={classes.map(classChoice)}
        selected={classes}
        locked={config !== null}
        error={errors.classes}
        onChange={(chosen) => change({ classes: chosen })}
      />
      <ChipsField
        label="Category"
        required
        placeholder="Select Category"
        searchPlaceholder="Search..."
        {...choicesOf(offered, categoryChoice, 'categories')}
        known={categories.map(categoryChoice)}
        selected={categories}
        locked={locked}
        error={errors.categories}
        onChange={(chosen) => change({ categories: chosen })}
      />
      <ChipsField
        label="Email"
        required
        placeholder="Select Emails"
        searchPlaceholder="Search..."
        {...choicesOf(offers.emails, emailChoice, 'e-mail addresses')}
        selected={emails}
        locked={locked}
        error={errors.emails}
        onChange={(chosen) => change({ emails: chosen })}
      />
      <TextField
        label="Article Count"
        required
        placeholder="Enter Article Count"
        inputMode="numeric"
        readOnly={countLocked}
        value={values.articleCount}
        error={errors.articleCount}
        onChangeText={(text) => isCountText(text) && change({ articleCount: text })}
      />
      {switches.qna && <SwitchRow label="QNA" on={values.qna} disabled={locked} onChange={(qna) => change({ qna })} />}
      {switches.listenNews && (
        <SwitchRow
          label="Listen News"
          on={values.listenNews}
          disabled={countLocked}
          onChange={(listenNews) => change({ listenNews })}
        />
      )}
    </>
  );
}
