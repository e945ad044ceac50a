/*
 * Offers two ways out to a user who doubts the data: a help page in the browser or a feedback form
 * in a modal. Each press is tracked before anything opens. The handlers use no props or state, so
 * they live outside the component and keep the same identity across renders.
 */
import { memo } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Button, Card, CardFooter, CardText } from '~/component-library';
import { BASE_URLS } from '~/models/help/createArticleLink';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

/**
 * Both buttons send this one event and differ only in its `type` property, so changing the name
 * affects the tracking of both.
 */
const EVENT = 'Spending Report Data Accuracy Tapped';

function learn(): void {
  trackEvent(EVENT, { type: 'learn' });
  void openExternalLink(`${BASE_URLS.VELMOR_MONEY}/en/collections/spending-and-income-data`);
}

function report(): void {
  trackEvent(EVENT, { type: 'report-problem' });
  // The `feature` value goes along with the modal's texts and ties the feedback to data accuracy.
  void openModal(Route.AppModal_LeaveFeedback, {
    feature: 'data_accuracy',
    title: 'Report a data problem',
    description: 'It’s important to us that your reports are accurate. Tell us what the issue is:',
  });
}

export const HelpFooter = memo(function HelpFooter() {
  return (
    <Card
      mb={3}
      variant="secondary"
      text={
        <CardText
          headline="Data not looking right?"
          description="It’s important to us that we get your data right so you have an accurate view of your money."
        />
      }
      footer={
        <CardFooter
          footerType="doubleButtonVertical"
          topButton={
            <Button variant="secondary" label="Learn how to adjust your data" onPress={learn} />
          }
          bottomButton={
            <Button variant="secondary" label="Report a data problem" onPress={report} />
          }
        />
      }
    />
  );
});
