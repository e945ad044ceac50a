/*
 * Returns a fragment, so its cards become direct children of the caller's layout: one with a ring
 * around two bars, one with a strip above a content row, then four plain ones. The ring is a
 * transparent pill with a border, positioned absolutely so that it takes no room from the bars
 * centered in the same square. Its offset of 10 centers it there: 10 + 160 + 10 = 180.
 */
import { Card } from '../../card/Card';
import { Box } from '../../primitives/Box';
import { SkeletonBar } from '../SkeletonBar';
import { SkeletonBox } from '../SkeletonBox';
import { SkeletonContentRow } from '../SkeletonContentRow';
import { SkeletonPill } from '../SkeletonPill';

/**
 * One plain card per entry, in addition to the card with the strip. The values serve only as keys.
 */
const DEBTS = [1, 2, 3, 4];

/** The placeholder for the details of the selected month in a debt paydown plan. */
export const DebtPaydownPlanProgressMonth = () => (
  <>
    <Card mt={3}>
      <Box alignItems="center">
        <SkeletonBar width={240} height={30} mt={2.5} />
        <Box width={180} height={180} alignItems="center" justifyContent="center">
          <SkeletonPill
            position="absolute"
            top={10}
            left={10}
            width={160}
            height={160}
            backgroundColor="transparent"
            borderWidth={15}
            borderColor="qz-component-skeletonLoader-default"
          />
          <SkeletonBar width={90} height={36} mt={1} />
          <SkeletonBar width={78} height={12} mv={1} />
        </Box>
        <SkeletonBox
          width={280}
          height={36}
          borderRadius="qz-dimension-border-radius-medium"
          mv={2}
        />
      </Box>
    </Card>
    <Card mt={2} mb={1.5}>
      <SkeletonBox width="100%" height={32} />
      <SkeletonContentRow variant="c" />
    </Card>
    {DEBTS.map((debt) => (
      <Card key={debt} mb={1.5}>
        <SkeletonContentRow variant="c" />
      </Card>
    ))}
  </>
);
