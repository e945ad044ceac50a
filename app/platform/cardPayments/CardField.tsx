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
import { cardInForm, type TypedCard } from './cardInForm';
import { describeCard } from './describeCard';
import type { CardFieldProps } from './types';

const EMPTY: TypedCard = { number: '', expiry: '', securityCode: '', postalCode: '' };

// The browser would frame the part in focus, inside the frame that the screen draws.
const NO_OUTLINE = Platform.OS === 'web' ? ({ outlineStyle: 'none' } as unknown as TextStyle) : {};

const SMALL_PHONE = 400;
const SMALLEST_PHONE = 350;

const digits = (text: string, most: number) => text.replace(/\D/g, '').slice(0, most);

const showNumber = (number: string) => number.replace(/(\d{4})(?=\d)/g, '$1 ');

const showExpiry = (expiry: string) =>
  expiry.length > 2 ? `${expiry.slice(0, 2)}/${expiry.slice(2)}` : expiry;

/** Takes a card without letting the app see it: the app learns only whether it is complete. */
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
  // All sixteen digits must fit beside the other parts, or stand above them.
  const { width } = useWindowDimensions();
  const fontSize = width < SMALL_PHONE ? 13 : 14;
  const isInTwoLines = width < SMALLEST_PHONE;

  useEffect(
    () => () => {
      cardInForm.current = null;
    },
    [],
  );

  const change = (part: Partial<TypedCard>) => {
    const next = { ...card, ...part };
    cardInForm.current = next;
    setCard(next);
    onCardChange(describeCard(next));
  };

  const shared: TextInputProps = {
    keyboardType: 'number-pad',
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
        value={showNumber(card.number)}
        onChangeText={(text) => change({ number: digits(text, 19) })}
        style={[shared.style, isInTwoLines ? { width: '100%' } : { flex: 15 }]}
      />
      <TextInput
        {...shared}
        accessibilityLabel="Expiry date, month and year"
        autoComplete="cc-exp"
        placeholder="MM/YY"
        value={showExpiry(card.expiry)}
        onChangeText={(text) => change({ expiry: digits(text, 4) })}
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
