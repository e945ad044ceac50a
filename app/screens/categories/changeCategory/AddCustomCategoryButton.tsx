/*
 * Gives the button the same look and label in both places where it can appear.
 */
import { Button } from '~/component-library';

export const AddCustomCategoryButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    variant="secondary"
    size="medium"
    label="Add Custom Category"
    mh={2}
    mv={2}
    onPress={onPress}
  />
);
