/*
 * Draws one `Face` per name and passes each tap through `submitFace`, which sends a positive
 * rating itself and returns false for a negative one. A negative face then opens the form that
 * asks for the reason. `onPress` runs in both cases, so the parent can record the face.
 */
import type { ViewStyle } from 'react-native';
import { Row } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { Face } from './Face';
import { FACES_NAMES, type FaceName } from './feedbackConstants';
import { submitFace } from './submitFace';

interface Props {
  feature: string;
  onPress: (face: FaceName, positive: boolean) => void;
  faceCircleStyles?: ViewStyle;
  leaveFeedbackArgs?: { title?: string; description?: string; placeholder?: string };
}

/**
 * Lets the user rate a feature with a face. A negative face opens a sheet that asks for the reason.
 */
export function Faces({ feature, onPress, faceCircleStyles, leaveFeedbackArgs }: Props) {
  const rate = (face: FaceName) => {
    const positive = submitFace(face, feature);
    if (!positive) {
      void openModal(Route.AppModal_LeaveFeedback, { feature, emoji: face, ...leaveFeedbackArgs });
    }
    // Does not wait for the form, so the parent gets the face even if the user never gives a
    // reason.
    onPress(face, positive);
  };
  return (
    <Row justifyContent="center" wrap>
      {FACES_NAMES.map((face) => (
        <Face key={face} face={face} circleStyles={faceCircleStyles} onPress={rate} />
      ))}
    </Row>
  );
}
