/*
 * Makes the type `FormField` available under the name `FormInputFieldV2` too.
 */
import type { FormField } from './field.ts';

export type FormInputFieldV2 = FormField;
