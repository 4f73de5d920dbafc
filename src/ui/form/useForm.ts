import { useCallback, useState } from 'react';
import { useExpiring } from '../useExpiring';
import { useTask } from '../useTask';

/** What a text field is given by its form. */
export type TextState = { value: string; onChangeText: (text: string) => void; error?: string };

/** The fields that hold a text. */
type TextName<Values> = { [Name in keyof Values]: Values[Name] extends string ? Name : never }[keyof Values];

type FormRules<Values, Errors, Result> = {
  /** What the form starts with: nothing, or the record that is edited. */
  empty: Values;
  /** What is wrong, by field, in any shape that suits it; the form is sent when there is no text anywhere in it. */
  errorsOf: (values: Values) => Errors;
  /**
   * Sends the form, and throws when that failed: a `Refusal` with the reason where there is one for the user.
   * What has to follow even if the user has left belongs in here.
   */
  send: (values: Values) => Promise<Result>;
  /** Goes on after that, unless the user has left or closed the form meanwhile. */
  onSent: (result: Result) => void | Promise<void>;
  /** Tells a failure in another way than by `failure`. */
  onFailure?: (reason: string) => void;
  /** How long errors are shown, in milliseconds. */
  errorTime?: number;
};

const hasNoErrors = (errors: unknown): boolean =>
  typeof errors === 'object' && errors !== null ? Object.values(errors).every(hasNoErrors) : !errors;

/**
 * A form from its first letter to the reply. It keeps what was typed until its owner changes or resets it.
 *
 *     <EmailField label="Email ID" {...form.text('email')} />
 *     <FormError>{form.failure}</FormError>
 *     <RoundedButton label="Submit" onPress={form.submit} busy={form.busy} />
 *
 * `useFocusEffect(form.reset)` starts it anew at each visit.
 */
export function useForm<Values extends object, Errors extends { [Name in keyof Values]?: unknown }, Result>({
  empty,
  errorsOf,
  send,
  onSent,
  onFailure,
  errorTime,
}: FormRules<Values, Errors, Result>) {
  const [initial] = useState(empty);
  const [values, setValues] = useState(empty);
  const [problems, setProblems] = useExpiring<{ errors: Partial<Errors>; failure: string }>(
    { errors: {}, failure: '' },
    errorTime,
  );
  const showFailure = (failure: string) => setProblems((current) => ({ ...current, failure }));
  const { busy, run, drop } = useTask(onFailure ?? showFailure);

  const setErrors = useCallback((errors: Partial<Errors>) => setProblems({ errors, failure: '' }), [setProblems]);

  return {
    values,
    /** A function gets the newest values, for changes that come later than the press they belong to. */
    change: useCallback((part: Partial<Values> | ((current: Values) => Partial<Values>)) => {
      setValues((current) => ({ ...current, ...(typeof part === 'function' ? part(current) : part) }));
    }, []),
    /** What a text field of the form is given; `clean` takes out what does not belong in it. */
    text(name: TextName<Values>, clean = (text: string) => text): TextState {
      const error: unknown = problems.errors[name];
      return {
        value: String(values[name]),
        onChangeText: (text) => setValues((current) => ({ ...current, [name]: clean(text) })),
        error: typeof error === 'string' ? error : undefined,
      };
    },
    /** By field. */
    errors: problems.errors,
    setErrors,
    /** Why the form could not be sent. */
    failure: problems.failure,
    busy,
    submit() {
      const errors = errorsOf(values);
      setErrors(errors);
      if (hasNoErrors(errors)) run(() => send(values), onSent);
    },
    /** Another step of the same form. */
    run,
    /** Closes the form as it is: a reply that is still to come changes nothing. */
    drop,
    /** Closes it, or starts it anew, with what it began with. */
    reset: useCallback(() => {
      drop();
      setValues(initial);
      setErrors({});
    }, [drop, initial, setErrors]),
  };
}
