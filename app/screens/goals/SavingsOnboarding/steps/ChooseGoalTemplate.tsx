/*
 * Lets the user pick a goal template as the first choice of the setup. A query supplies the
 * templates and the user's existing goals, and a loader is shown until that data arrives. The
 * screen derives the selected template on every render from the tapped id and a fallback, and
 * GoalSelectList shows the templates in up to two cards. Continue records an analytics event and
 * passes the whole template to onSelectGoal.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Card, ContentRowSelectable } from '~/component-library';
import { getIconPropsOrDefault } from '~/components/goals/getIconPropsOrDefault';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import type { StepControls } from '~/components/goals/layout/StepHeader';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { getSavingsCreationHeaderTitle } from '../../getSavingsCreationHeaderTitle';
import {
  GoalTemplateFragmentDoc,
  type GoalTemplateFragment as Template,
} from './GoalTemplate.generated';
import { ChooseTemplateDocument } from './ChooseTemplate.generated';

/**
 * The loose comparison covers both null and undefined, while a priority of 0 still counts as
 * recommended.
 */
const isRecommended = (template: Template) => template.recommendationPriority != null;

interface ListProps {
  templates: readonly Template[];
  selectedGoalId: number | undefined;
  onSelectGoal: (templateId: number) => void;
}

function GoalSelectList({ templates, selectedGoalId, onSelectGoal }: ListProps) {
  // Splits the templates in two without changing their order. The second card is titled
  // 'Additional Goals' only when there is a recommended card above it.
  const recommended = templates.filter(isRecommended);
  const groups = [
    { title: 'Recommended For You', members: recommended },
    {
      title: recommended.length ? 'Additional Goals' : 'Goals',
      members: templates.filter((template) => !isRecommended(template)),
    },
  ];
  // Empty groups are dropped so that no card appears with only a title.
  return (
    <Box gap={3}>
      {groups
        .filter(({ members }) => members.length)
        .map(({ title, members }) => (
          <Card key={title} variant="secondary" title={title}>
            {members.map((template, index) => (
              <ContentRowSelectable
                key={template.id}
                input="radio"
                label={template.name}
                description={isRecommended(template) && template.description}
                icon={getIconPropsOrDefault(template)}
                border={index < members.length - 1}
                formProps={{
                  selected: template.id === selectedGoalId,
                  onPress: () => onSelectGoal(template.id),
                }}
              />
            ))}
          </Card>
        ))}
    </Box>
  );
}

export function ChooseGoalTemplate({
  onSelectGoal,
  ...controls
}: StepControls & { onSelectGoal: (template: Template) => void }) {
  const [{ data }] = useQuery({ query: ChooseTemplateDocument, isEssential: true });
  const [chosenId, setChosenId] = useState<number>();
  const feature = data?.viewer?.financialGoalFeature;
  if (!feature) return <PageLoader />;

  const templates = getFragment(GoalTemplateFragmentDoc, feature.templates);
  // Falls back from the tapped template to the first recommended one, then to the first of all.
  // The priority's value is not compared: for priorities null, 2 and 1 in that order, the second
  // template is preselected. An empty list leaves nothing selected and disables Continue.
  const selected =
    templates.find(({ id }) => id === chosenId) ?? templates.find(isRecommended) ?? templates[0];
  // A goal whose setup was never finished does not count, so such a user still sees the title for
  // a first goal.
  const hasGoals = feature.goals.some(
    ({ config }) => config.__typename !== 'IncompleteSetupGoalConfig',
  );
  const proceed = () => {
    if (!selected) return;
    trackEvent('Financial Goals Financial Goal Creation Started', {
      goalName: selected.name,
      location: 'Standard',
    });
    onSelectGoal(selected);
  };

  return (
    <PrimaryLayout
      {...controls}
      headerTitle={getSavingsCreationHeaderTitle('Goals', -1)}
      title={hasGoals ? 'Let’s set up another goal.' : 'Let’s start working toward your top goal.'}
      subtitle="Select one of the goals below to get started."
      footerBorder
      footer={<FooterButton label="Continue" isDisabled={!selected} onPress={proceed} />}
    >
      <GoalSelectList
        templates={templates}
        selectedGoalId={selected?.id}
        onSelectGoal={setChosenId}
      />
    </PrimaryLayout>
  );
}
