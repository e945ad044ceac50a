/*
 * Mixes final parts with placeholders: the disabled search field and the two section headers
 * already show their text, and only the three rows under each header are placeholders.
 */
import { Icon } from '../../icons/Icon';
import { TextInput } from '../../input/TextInput';
import { Box } from '../../primitives/Box';
import { SectionHeader } from '../../section-header/SectionHeader';
import { SkeletonContentRow } from '../SkeletonContentRow';
import { SkeletonScreen } from '../SkeletonScreen';

const SECTIONS = ['Categories', 'Merchants'];
/**
 * Must run from 1, because a row gets a bottom border if its number is below the length. Rows 1
 * and 2 get one and row 3, the last, does not; numbers from 0 would give it to all three.
 */
const ROWS = [1, 2, 3];
/**
 * Fixed form state for the disabled field. Its handlers do nothing, so nothing can change it.
 */
const EMPTY_FIELD = { value: '', error: null, required: false, onChange() {}, onBlur() {} };

/**
 * The placeholder for the screen on which the user searches for categories and merchants to add to
 * the watchlist.
 */
export const WatchListSearch = () => (
  <SkeletonScreen>
    <Box ph={2} pv={3}>
      <TextInput
        disabled
        placeholder="Search..."
        formProps={EMPTY_FIELD}
        icon={<Icon name="search" pr={1} />}
      />
    </Box>
    {SECTIONS.map((label) => (
      <Box key={label}>
        <SectionHeader label={label} description="Frequent spend last month" />
        {ROWS.map((row) => (
          <Box
            key={row}
            height={72}
            justifyContent="center"
            {...(row < ROWS.length && { bb: 1, borderColor: 'qz-color-border-default' })}
          >
            <SkeletonContentRow variant="b" />
          </Box>
        ))}
      </Box>
    ))}
  </SkeletonScreen>
);
