/** One language's texts: a flat record from dotted key to text, with slots written "{{name}}". */
export type Catalogue = Readonly<Record<string, string>>;

const todoPrefix = '[TODO] ';

/** Leaves out what is not translated yet, so that the English text shows. */
export const dropTodoEntries = (catalogue: Catalogue): Catalogue =>
  Object.fromEntries(Object.entries(catalogue).filter(([, text]) => !text.startsWith(todoPrefix)));

/** Puts values into a text's slots in one pass, so that a value may hold anything, even "{{name}}". */
export const fillSlots = (text: string, values: Readonly<Record<string, unknown>>): string =>
  text.replace(/\{\{(\w+)\}\}/g, (_slot, name: string) => String(values[name] ?? ''));
