import { useCallback, useEffect, useRef, useState } from 'react';
import { isSame } from '@/core/isSame';
import { useExpiring } from '../useExpiring';
import { type TaskOptions, useTask } from '../useTask';

/** What a text field is given by its form. */
export type TextState = { value: string; onChangeText: (text: string) => void; error?: string };

/** The fields that hold any text, not one of a few. */
type TextName<Values> = { [Name in keyof Values]: string extends Values[Name] ? Name : never }[keyof Values];

/** No error can belong to a field that the form does not have. */
type ErrorsOf<Values, Errors> = { [Name in keyof Values]?: unknown } & {
  [Name in Exclude<keyof Errors, keyof Values>]: never;
};

type FormRules<Values, Errors, Result> = TaskOptions & {
  /** What the form starts with: nothing, or the record that is edited, once that is loaded. */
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
  /** How long errors are shown, in milliseconds; 5000 when it is left out, and `Infinity` for good. */
  errorTime?: number;
};

/** No text anywhere in it. */
export const hasNoErrors = (errors: unknown): boolean =>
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
export function useForm<Values extends object, Errors extends ErrorsOf<Values, Errors>, Result>({
  empty,
  errorsOf,
  send,
  onSent,
  onFailure,
  errorTime,
  ...options
}: FormRules<Values, Errors, Result>) {
  const [initial] = useState(empty);
  const [values, setValues] = useState(empty);
  // Also what has changed since the form was last drawn.
  const newest = useRef(empty);
  const [problems, setProblems] = useExpiring<{ errors: Partial<Errors>; failure: string }>(
    { errors: {}, failure: '' },
    errorTime,
  );
  const showFailure = (failure: string) => setProblems((current) => ({ ...current, failure }));
  const { busy, run, drop } = useTask(onFailure ?? showFailure, options);
  // A dialog that has been closed must not close the one opened after it.
  useEffect(() => drop, [drop]);

  const update = useCallback((part: Partial<Values>) => {
    newest.current = { ...newest.current, ...part };
    setValues(newest.current);
  }, []);
  const setErrors = useCallback((errors: Partial<Errors>) => setProblems({ errors, failure: '' }), [setProblems]);

  return {
    values,
    /** It holds something else than it began with. */
    isChanged: !isSame(initial, values),
    /** A function gets the newest values, for changes that come later than the press they belong to. */
    change: useCallback(
      (part: Partial<Values> | ((current: Values) => Partial<Values>)) =>
        update(typeof part === 'function' ? part(newest.current) : part),
      [update],
    ),
    /** What a text field of the form is given; `clean` takes out what does not belong in it. */
    text(name: TextName<Values>, clean = (text: string) => text): TextState {
      const error: unknown = problems.errors[name];
      return {
        value: String(values[name]),
        onChangeText: (text) => update({ [name]: clean(text) } as Partial<Values>),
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
      const sent = newest.current;
      const errors = errorsOf(sent);
      setErrors(errors);
      if (hasNoErrors(errors)) run(() => send(sent), onSent);
    },
    /** Another step of the same form. */
    run,
    /** Closes the form as it is: a reply that is still to come changes nothing. */
    drop,
    /** Closes it, or starts it anew, with what it began with; where only `fields` are named, the others stay. */
    reset: useCallback(
      (fields: Partial<Values> = initial) => {
        drop();
        update(fields);
        setErrors({});
      },
      [drop, initial, update, setErrors],
    ),
  };
}
