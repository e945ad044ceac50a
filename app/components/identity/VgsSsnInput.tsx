/*
 * Renders a labeled, masked input whose text is held by the vault's field. The field reports a
 * state with validity and length, from which this component derives its error before passing the
 * state on to the form. Focus comes from three places: the screen gaining focus, a press on the
 * wrapper and `autoFocus`.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useId, useRef, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, fontStyles, Icon, InputWrapper, Text, useTheme } from '~/component-library';
import type { VaultCollector, VaultInputState } from '~/platform/identityVault/types';
import { VaultTextInput } from '~/platform/identityVault/VaultTextInput';

interface Props {
  /**
   * Created by the caller, because the form needs it after the input has been filled in.
   */
  collector: VaultCollector;
  /**
   * Called at each state change of the field, also while the number is incomplete.
   */
  onStateChange: (state: VaultInputState) => void;
  showHelperText?: boolean;
}

const LABEL = 'Social Security Number';
/**
 * Counted in digits, as `inputLength` is, without hyphens.
 */
const FULL_LENGTH = 9;
const TYPE = {
  outlineStyle: 'solid' as const,
  ...fontStyles.getFontStyle({ family: 'ZUDO Text' }),
  fontSize: 16,
  letterSpacing: 0.15,
  padding: 0,
  minHeight: 24,
  outlineWidth: 0,
};

/**
 * An input for the Social Security number. The identity vault provides the field, so the app learns
 * only whether the number is valid.
 */
export function VgsSsnInput({ collector, onStateChange, showHelperText = true }: Props) {
  const { color } = useTheme();
  // Passed to the wrapper as the ID of its text box.
  const id = useId();
  const input = useRef<{ focus: () => void }>(null);
  const [isHidden, setIsHidden] = useState(true);
  const [isFocused, setIsFocused] = useState(false);
  const [isWrong, setIsWrong] = useState(false);

  // Must keep its identity: `useFocusEffect` runs again whenever its callback changes, so a new
  // function per render would pull the focus back to this input each time.
  const focus = useCallback(() => input.current?.focus(), []);
  useFocusEffect(focus);
  // Tracks one event each time the error appears. While the error stays, further renders track
  // nothing; correcting the number and getting it wrong again tracks another.
  useEffect(() => {
    if (isWrong) trackEvent('VGS SSN Validation Error');
  }, [isWrong]);

  return (
    <Box gap={1}>
      <InputWrapper
        label={LABEL}
        required
        shouldPositionAsLabel
        textBoxID={id}
        isFocused={isFocused}
        focusInput={focus}
        error={isWrong ? 'Please enter a valid Social Security Number' : null}
        indicator={{
          element: <Icon name={isHidden ? 'visibility' : 'visibilityOff'} />,
          accessibilityLabel: isHidden ? 'Show SSN' : 'Hide SSN',
          accessibilityHint: 'Press to toggle SSN visibility',
          // Changes only the masking; the field and its content stay as they are.
          onPress: () => setIsHidden(!isHidden),
        }}
      >
        <VaultTextInput
          ref={input}
          collector={collector}
          fieldName="ssn"
          type="ssn"
          tokenization={{ storage: 'VOLATILE', format: 'UUID' }}
          accessibilityLabel={LABEL}
          // Opens the keyboard on Android. There, `useFocusEffect` calls `focus` too early, because
          // the screen is not attached to the window yet.
          autoFocus
          placeholder="XXX-XX-XXXX"
          placeholderTextColor={color('qz-color-text-placeholder')}
          keyboardType="number-pad"
          secureTextEntry={isHidden}
          style={[TYPE, { color: color('qz-color-text-default') }]}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          onStateChange={(state) => {
            // An incomplete number is invalid but not yet an error: with eight digits `isWrong`
            // stays false, and with nine it depends on validity. Deleting a digit from a wrong
            // number removes the error again.
            setIsWrong(state.inputLength === FULL_LENGTH && !state.isValid);
            onStateChange(state);
          }}
        />
      </InputWrapper>
      {showHelperText && (
        <Text.CaptionRegular color="qz-color-text-subtle">
          Your information is protected by bank-level security.
        </Text.CaptionRegular>
      )}
    </Box>
  );
}
