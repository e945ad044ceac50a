/*
 * Shows a card that expands into a numbered list of questions. A press on a row goes through
 * `answer`, which opens the help article if the question has one and otherwise shows the response
 * in an alert. The caller chooses the article route, which applies to all questions of the list.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Card, ContentRow, ContentRowExpandable } from '~/component-library';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import type { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { FAQNumber } from './FAQNumber';

export interface Question {
  /**
   * Also the row's React key, so it must be unique within a list.
   */
  text: string;
  helpArticleId?: string | undefined;
  /** The answer, shown in an alert if there is no help article. */
  response?: string | undefined;
  /**
   * Used only for questions answered in an alert; without it, the event message ends in "unknown".
   */
  analyticsKey?: string | undefined;
}

type ArticleRoute =
  | Route.HomeStack_HelpArticle
  | Route.HomeStack_GrowHelpArticle
  | Route.HomeStack_CreditScoreHelpArticle;

interface Props {
  questions: readonly Question[];
  route: ArticleRoute;
  /**
   * Only `book` selects the book icon; any other value, or none, gives the balloon.
   */
  iconEmoji?: string | undefined;
  /**
   * The start of the event name: `Loan FAQ` would be tracked as `Loan FAQ Expanded` or `Loan FAQ
   * Collapsed`. Without it, toggling is not tracked.
   */
  analyticsEventNameOnToggle?: string | undefined;
}

function answer({ text, helpArticleId, response, analyticsKey }: Question, route: ArticleRoute) {
  // An article takes precedence, so a `response` given with it is not shown.
  if (helpArticleId) return navigateHomeStack(route, { helpArticleId });
  return showAlert({
    title: text,
    message: response,
    buttons: [{ text: 'Got It', variant: 'primary' }],
    customEventMessage: `FAQ opened: ${analyticsKey ?? 'unknown'}`,
  });
}

interface RowProps {
  question: Question;
  route: ArticleRoute;
  /**
   * Counts from 1, unlike the index in the list.
   */
  number: number;
  /**
   * False for the last row, which has no row below it to be separated from.
   */
  border: boolean;
}

const QuestionRow = ({ question, route, number, border }: RowProps) => (
  <ContentRow
    logo={<FAQNumber number={number} />}
    label={{ text: question.text, numberOfLines: 2 }}
    border={border}
    onPress={() => void answer(question, route)}
  />
);

export function FAQ({ questions, route, iconEmoji, analyticsEventNameOnToggle: event }: Props) {
  return (
    <Card>
      <ContentRowExpandable
        icon={iconEmoji === 'book' ? 'book' : 'balloon'}
        label="Frequently Asked Questions"
        hasBorderWhenOpen
        onToggleOpen={(isOpen) => {
          if (event) trackEvent(`${event} ${isOpen ? 'Expanded' : 'Collapsed'}`);
        }}
      >
        {questions.map((question, index) => (
          <QuestionRow
            key={question.text}
            question={question}
            route={route}
            number={index + 1}
            border={index < questions.length - 1}
          />
        ))}
      </ContentRowExpandable>
    </Card>
  );
}
