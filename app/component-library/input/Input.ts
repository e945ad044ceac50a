import { AddressInput } from '../address/AddressInput';
import { DateInput } from '../calendar/DateInput';
import { DatePickerInput } from '../calendar/DatePickerInput';
import { attachProperties } from '../form/attachProperties';
import { CheckboxInput } from '../select/CheckboxInput';
import { RadioInput } from '../select/RadioInput';
import { SelectInput } from '../select/SelectInput';
import { CurrencyInput } from './CurrencyInput';
import { DateTextInput } from './DateTextInput';
import { DecimalInput } from './DecimalInput';
import { EmailInput } from './EmailInput';
import { NumericInput } from './NumericInput';
import { PasswordInput } from './PasswordInput';
import { PhoneNumberInput } from './PhoneNumberInput';
import { SsnInput } from './SsnInput';
import { TextInput } from './TextInput';

/** All kinds of input. Each has a `config` function that describes its field to `useForm`. */
export const Input = {
  Text: /* @__PURE__ */ attachProperties(TextInput, {
    Currency: CurrencyInput,
    Date: DateTextInput,
    Decimal: DecimalInput,
    Email: EmailInput,
    Numeric: NumericInput,
    Password: PasswordInput,
    PhoneNumber: PhoneNumberInput,
    Ssn: SsnInput,
  }),
  Select: SelectInput,
  Radio: RadioInput,
  Checkbox: CheckboxInput,
  Date: DateInput,
  DatePicker: DatePickerInput,
  Address: AddressInput,
};
