import type { FormName } from '../formConstants';

/** What a form on screen lets other code do with it. */
type OpenForm = {
  readonly reset: () => void;
  readonly change: (field: string, value: unknown) => void;
  readonly read: (field: string) => unknown;
};

const openForms: { readonly name: FormName; readonly form: OpenForm }[] = [];

const find = (name: FormName) => openForms.findLast(open => open.name === name)?.form;

/**
 * The way to a form by its name, for actions and dialogs. Values live in the form alone, never in
 * the store, and are gone when its screen closes; a form that isn't on screen is left alone.
 */
export const formEvents = {
  /** The form's own part; returns what closes it again. */
  open(name: FormName, form: OpenForm): () => void {
    const open = { name, form };
    openForms.push(open);
    return () => {
      openForms.splice(openForms.indexOf(open), 1);
    };
  },

  reset(name: FormName) {
    find(name)?.reset();
  },

  change(name: FormName, field: string, value: unknown) {
    find(name)?.change(field, value);
  },

  /** The text in a field; empty when there is none. */
  textOf(name: FormName, field: string): string {
    const value = find(name)?.read(field);
    return typeof value === 'string' ? value : '';
  },
};
