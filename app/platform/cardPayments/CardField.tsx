import { useEffect, useState } from 'react';
import {
  Platform,
  TextInput,
  useWindowDimensions,
  View,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { groupAtEnd } from '~/utilities/text/groupAtEnd';
import { cardInForm, type TypedCard } from './cardInForm';
import { describeCard } from './describeCard';
import type { CardFieldProps } from './types';

const EMPTY: TypedCard = { number: '', expiry: '', securityCode: '', postalCode: '' };

// Removes the browser's outline around the focused input, because the screen already shows a
// border.
const NO_OUTLINE = Platform.OS === 'web' ? ({ outlineStyle: 'none' } as unknown as TextStyle) : {};

const SMALL_PHONE = 400;
const SMALLEST_PHONE = 350;
/** The largest text scale. Above it, a card number would not even fit on a line of its own. */
const MAX_SCALE = 1.5;

const LONGEST = 19;

const digits = (text: string, most: number) => text.replace(/\D/g, '').slice(0, most);

const showNumber = (number: string) => number.replace(/(\d{4})(?=\d)/g, '$1 ');

/** Converts "1/29", "01/29" and "01/2029" to "0129". */
const readExpiry = (text: string): string =>
  digits(text.replace(/^\D*(\d)\D/, '0$1'), 6).replace(/^(\d\d)20(?=\d\d)/, '$1');

const showExpiry = (expiry: string) =>
  expiry.length > 2 ? `${expiry.slice(0, 2)}/${expiry.slice(2)}` : expiry;

/**
 * Lets the user enter a payment card. The app only receives its `CardDetails`, never the full
 * number or the security code.
 */
export function CardField({
  onCardChange,
  numberPlaceholder = 'Card number',
  style,
  textColor,
  placeholderColor,
  backgroundColor,
  fontFamily,
  onFocusChange,
}: CardFieldProps) {
  const [card, setCard] = useState(EMPTY);
  const [shown, setShown] = useState({ number: '', expiry: '' });
  // If the screen is too narrow for the text size, the card number gets a line of its own.
  const { width, fontScale } = useWindowDimensions();
  const fontSize = width < SMALL_PHONE ? 13 : 14;
  const isInTwoLines = width < SMALLEST_PHONE * Math.min(fontScale, MAX_SCALE);

  useEffect(
    () => () => {
      cardInForm.current = null;
    },
    [],
  );

  const change = (part: Partial<TypedCard>) => {
    // When Android fills in a saved card, it sets all fields before React renders again. Until
    // then, only `cardInForm` contains the latest values.
    const next = { ...(cardInForm.current ?? EMPTY), ...part };
    cardInForm.current = next;
    setCard(next);
    onCardChange(describeCard(next));
  };

  const changeNumber = (text: string) => {
    const number = digits(text, LONGEST + 1);
    if (number.length > LONGEST) return;
    setShown((last) => ({ ...last, number: groupAtEnd(last.number, text, showNumber(number)) }));
    change({ number });
  };

  const changeExpiry = (text: string) => {
    // Keeps the digits as they are after a deletion. When the user deletes the 3 of "13/29", the
    // remaining "1/29" must not become "01/29".
    const expiry = text.length < shown.expiry.length ? digits(text, 6) : readExpiry(text);
    setShown((last) => ({ ...last, expiry: groupAtEnd(last.expiry, text, showExpiry(expiry)) }));
    change({ expiry });
  };

  const shared: TextInputProps = {
    keyboardType: 'number-pad',
    maxFontSizeMultiplier: MAX_SCALE,
    placeholderTextColor: placeholderColor,
    onFocus: () => onFocusChange?.(true),
    onBlur: () => onFocusChange?.(false),
    style: { color: textColor, fontFamily, fontSize, minWidth: 0, padding: 0, ...NO_OUTLINE },
  };
  return (
    <View style={[LINE, { flexWrap: isInTwoLines ? 'wrap' : 'nowrap', backgroundColor }, style]}>
      <TextInput
        {...shared}
        accessibilityLabel="Card number"
        autoComplete="cc-number"
        placeholder={numberPlaceholder}
        value={shown.number}
        onChangeText={changeNumber}
        style={[shared.style, isInTwoLines ? { width: '100%' } : { flex: 15 }]}
      />
      <TextInput
        {...shared}
        accessibilityLabel="Expiration date, month and year"
        autoComplete="cc-exp"
        placeholder="MM/YY"
        value={shown.expiry}
        onChangeText={changeExpiry}
        style={[shared.style, { flex: 5 }]}
      />
      <TextInput
        {...shared}
        accessibilityLabel="Security code"
        autoComplete="cc-csc"
        placeholder="CVC"
        secureTextEntry
        value={card.securityCode}
        onChangeText={(text) => change({ securityCode: digits(text, 4) })}
        style={[shared.style, { flex: 3 }]}
      />
      <TextInput
        {...shared}
        accessibilityLabel="ZIP code"
        autoComplete="postal-code"
        placeholder="ZIP"
        value={card.postalCode}
        onChangeText={(text) => change({ postalCode: digits(text, 5) })}
        style={[shared.style, { flex: 4.4 }]}
      />
    </View>
  );
}

const LINE: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 6 };
