/*
 * Checks that a bill known from several sources (typed by the user, or detected at one or two
 * banks) ends up on the list once, with the right name, price and day. Each entry of `CASES`
 * drives a fresh home through user steps and states the bills expected afterwards. Some also state
 * what a payee still charges, which shows whether a cancellation or a lower price really reached
 * the company. A loop adds more cases for two banks before the last loop turns each entry into a
 * test.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openWithBank } from './testBanks.ts';

/**
 * Follows the helper's return type, so the steps in each case are checked against what the helper
 * really offers.
 */
type Home = ReturnType<typeof openWithBank>;

interface Case {
  happens: (home: Home) => Promise<unknown>;
  /**
   * The pattern `of` selects bills by name. The field `are` contains the expected bills, such as
   * "Verizon 74.20 on 2027-03-19".
   */
  of: RegExp;
  /**
   * Order and count matter, because the whole list is compared: a duplicate fails the test just as
   * a missing bill does.
   */
  are: string[];
  /** A payee's name, and the amounts of all payments to it in the next two months, in cents. */
  charged?: [name: string, ...amounts: number[]];
}

/**
 * The bill keeps the user's name, while the payments carry the bank's name for the payee. 63.07 is
 * 85% of the 74.20 that the bank charges.
 */
const LOWERED = {
  of: /Verizon/,
  are: ['Verizon 63.07 on 2027-03-19'],
  charged: ['Verizon Wireless', 6307, 6307] as [string, ...number[]],
};

/**
 * Steps that a user takes, and the bills that are on the list afterwards. Once a linked bank
 * recognizes a manual bill, the bank's price and due day replace the user's.
 */
const CASES: Record<string, Case> = {
  'changes banks, and has a bill lowered': {
    async happens({ add, link, unlink, lower }) {
      await add('Verizon', 7420);
      link('harborview');
      await unlink();
      link('pinecrest');
      await lower('Verizon');
    },
    ...LOWERED,
  },
  'has a bill lowered, and changes banks': {
    async happens({ add, link, unlink, lower }) {
      // Differs from the bank's price on purpose. Lowering 90.00 by the same share would give
      // 76.50, so the expected 63.07 proves that the bank's 74.20 was the basis.
      await add('Verizon', 9000);
      link('harborview');
      await lower('Verizon');
      link('pinecrest');
      await unlink('harborview');
    },
    ...LOWERED,
  },
  'has a bill lowered that a bank detected, and changes banks': {
    // Nobody typed a name here, so the bill keeps the one from the bank.
    async happens({ link, unlink, lower }) {
      link('harborview');
      await lower('Verizon Wireless');
      link('pinecrest');
      await unlink('harborview');
    },
    of: /Verizon/,
    are: ['Verizon Wireless 63.07 on 2027-03-19'],
    charged: ['Verizon Wireless', 6307, 6307],
  },
  'has a subscription cancelled, and changes banks': {
    // Both banks charge Netflix. An empty `are` and no amounts in `charged` mean that the one
    // cancellation must end the bill at both, even after the first bank is gone.
    async happens({ link, unlink, cancel }) {
      link('harborview');
      link('pinecrest');
      await cancel('Netflix');
      await unlink('harborview');
    },
    of: /Netflix/,
    are: [],
    charged: ['Netflix'],
  },
  'edits a due day, has the new bank’s bill lowered, and unlinks the old bank': {
    // The edited day, 2027-03-25, must not survive: the expected day is the bank's 2027-03-19. The
    // steps use both names, yet one bill must remain, under the user's name.
    async happens({ add, called, mutate, linkOld, unlink, lower }) {
      await add('Verizon', 9000);
      linkOld('harborview');
      const [verizon] = await called('Verizon');
      await mutate('updateSubscription', { id: verizon!.id, next_expected_date: '2027-03-25' });
      linkOld('pinecrest');
      await lower('Verizon Wireless');
      await unlink('harborview');
    },
    of: /Verizon/,
    are: ['Verizon 63.07 on 2027-03-19'],
    charged: ['Verizon Wireless', 6307, 6307],
  },
  'adds a bill that two banks had charged, and links the second': {
    // The typed 50.00 gives way to the bank's 74.20 as soon as a bank that charges the bill is
    // linked again.
    async happens({ add, link, linkOld, unlink }) {
      linkOld('harborview', 'pinecrest');
      await unlink();
      await add('Verizon', 5000);
      link('pinecrest');
    },
    of: /Verizon/,
    are: ['Verizon 74.20 on 2027-03-19'],
  },
  'has bills lowered that only have a name, by the companies in these names': {
    // No bank is linked, so the typed prices are what is lowered, from 50.00 to 42.50 and from
    // 100.00 to 80.00, and the typed due days stay.
    async happens({ add, mutate, lower }) {
      await add('Verizon my phone', 5000);
      await add('Xfinity internet', 10_000);
      const credentials = { login: 'ada', password: 'any' };
      await mutate('submitBillCredentials', {
        nodeId: 'service_xfinity',
        purpose: 'bill_negotiation',
        credentials,
      });
      await lower('service_verizon');
      await lower('service_xfinity');
    },
    of: /Verizon|Xfinity/,
    are: ['Verizon my phone 42.50 on 2027-04-02', 'Xfinity internet 80.00 on 2027-04-02'],
  },
  'deletes a manual bill, and links the bank that charges it': {
    // Deleting a bill that was never at a bank must not hide the one that a bank reports later.
    // Compare the case below in which the bank is linked during the deletion.
    async happens({ add, remove, link }) {
      await add('Verizon', 7000);
      await remove('Verizon');
      link();
    },
    of: /Verizon/,
    are: ['Verizon 74.20 on 2027-03-19'],
  },
  'adds a free trial, and links its bank after the trial has ended': {
    // The trial is over by 2027-05-01, so the bank's bill takes its place with its own price,
    // 11.99 instead of 9.99.
    async happens({ mutate, passTo, link }) {
      const trial = { service_name: 'Spotify', amount: 999, frequency: 12 };
      await mutate('addTrial', { ...trial, reminder_date: '2027-03-20' });
      passTo('2027-05-01');
      link();
    },
    of: /Spotify/,
    are: ['Spotify 11.99 on 2027-05-12'],
  },
  'adds a free trial, and links its bank before the trial ends': {
    // While the trial runs, it must stay separate from the bill that the bank reports. Merging the
    // two would lose the trial's end on 2027-03-20 and its reminder.
    async happens({ mutate, passTo, link, mail }) {
      const trial = { service_name: 'Spotify', amount: 999, frequency: 12 };
      await mutate('addTrial', { ...trial, reminder_date: '2027-03-20' });
      link();
      passTo('2027-03-18');
      // By 2027-03-18, two days before the trial ends, the reminder must have been sent although a
      // bank now reports the same service.
      assert.ok(mail.some(({ subject }) => subject.startsWith('Your Spotify trial ends on')));
    },
    of: /Spotify/,
    are: ['Spotify 9.99 on 2027-03-20', 'Spotify 11.99 on 2027-04-12'],
  },
  'adds a free trial of a service that an unlinked bank charged, and links that bank again': {
    // Expects the same two bills as the case before, but in the opposite order, because here the
    // bank's bill came first.
    async happens({ mutate, passTo, link, unlink, mail }) {
      link();
      await unlink();
      const trial = { service_name: 'Spotify', amount: 999, frequency: 12 };
      await mutate('addTrial', { ...trial, reminder_date: '2027-03-20' });
      link();
      passTo('2027-03-18');
      assert.ok(mail.some(({ subject }) => subject.startsWith('Your Spotify trial ends on')));
    },
    of: /Spotify/,
    are: ['Spotify 11.99 on 2027-04-12', 'Spotify 9.99 on 2027-03-20'],
  },
  'ends a bill, and links its bank, which has charged nothing since': {
    // The bank still knows the subscription from its past payments. Linking it must not bring back
    // a bill that the user has ended.
    async happens({ add, mutate, called, link }) {
      await add('Spotify', 1199);
      await mutate('userCancelled', { subscriptionId: (await called('Spotify'))[0]!.id });
      link();
    },
    of: /Spotify/,
    are: [],
    charged: ['Spotify'],
  },
  'deletes a bill while its bank is linked, then unlinks the bank and links it again': {
    // The deletion must outlast unlinking, so the bank's bill stays away when the same bank
    // returns.
    async happens({ add, remove, link, unlink }) {
      await add('Verizon', 7420);
      link();
      await remove('Verizon');
      await unlink();
      link();
    },
    of: /Verizon/,
    are: [],
  },
  'deletes a bill while its bank is unlinked, and links the bank again': {
    // Here no bank was linked when the user deleted the bill, so it may come back with the bank,
    // at 74.20.
    async happens({ add, remove, link, unlink }) {
      await add('Verizon', 7420);
      link();
      await unlink();
      await remove('Verizon');
      link();
    },
    of: /Verizon/,
    are: ['Verizon 74.20 on 2027-03-19'],
  },
  'adds card payments as bills, and links the cards’ banks': {
    // Only names that mention the card are taken for card payments. Those two get the bank's
    // amount and day, while plain "Harborview" stays an ordinary bill with its typed 20.00.
    async happens({ add, link }) {
      await add('harborview card', 50_000);
      await add('Harborview', 2000);
      link();
      await add('Pinecrest Card Payment', 50_000);
      link('pinecrest');
    },
    of: /harborview|pinecrest/i,
    are: [
      'harborview card 4651.96 on 2027-04-05',
      'Harborview 20.00 on 2027-04-02',
      'Pinecrest Card Payment 462.15 on 2027-04-05',
    ],
  },
  'adds a card payment as a bill, then links and unlinks the card’s bank': {
    // Without the bank, the typed price and due day apply again, so the bank's values must not
    // overwrite them for good.
    async happens({ add, link, unlink }) {
      await add('Harborview Card', 50_000);
      link();
      await unlink();
    },
    of: /Card/,
    are: ['Harborview Card 500.00 on 2027-04-02'],
  },
  'deletes a bank’s bill, and adds cheaper ones with longer names': {
    // At 7.99, neither new bill may be taken for the deleted one at 17.99. Cancelling Dad's must
    // therefore leave the bank's subscription alone, which still charges 1799 twice.
    async happens({ add, remove, link, cancel, numberOf }) {
      link();
      await remove('Netflix');
      await add('Netflix for Mom', 799);
      await add('Netflix for Dad', 799, { service_id: numberOf('netflix') });
      await cancel('Netflix for Dad');
    },
    of: /Netflix/,
    are: ['Netflix for Mom 7.99 on 2027-04-02'],
    charged: ['Netflix', 1799, 1799],
  },
  'deletes a bank’s bill, and adds it again with a longer name': {
    // Unlike the cheaper Netflix bills above, this one is recognized as the deleted bill. It takes
    // the new name but the bank's price: 85% of the typed 60.00 would be 51.00, not 63.07.
    async happens({ add, remove, link, lower }) {
      link();
      await remove('Verizon Wireless');
      await add('Verizon Wireless at home', 6000);
      await lower('Verizon Wireless at home');
    },
    of: /Verizon/,
    are: ['Verizon Wireless at home 63.07 on 2027-03-19'],
    charged: ['Verizon Wireless', 6307, 6307],
  },
  'enters the payment of a bill by hand on the day on which it is due': {
    // The payment's name differs from the bill's in case, and must still settle the due day, which
    // moves the next one to 2027-05-02.
    async happens({ add, mutate, passTo }) {
      await add('Piano Lessons', 8000);
      passTo('2027-04-02');
      const payment = { name: 'Piano lessons', amount: 8000, date: '2027-04-02' };
      await mutate('addManualTransaction', payment);
    },
    of: /Piano/,
    are: ['Piano Lessons 80.00 on 2027-05-02'],
  },
  'adds a bill on the day on which it is due, and enters its payment': {
    // The due day is entered on the same day that it falls on. The payment must count for it all
    // the same, so the next one is 2027-04-15.
    async happens({ add, mutate }) {
      await add('Piano Lessons', 8000, { next_expected_date: '2027-03-15' });
      const payment = { name: 'Piano Lessons', amount: 8000, date: '2027-03-15' };
      await mutate('addManualTransaction', payment);
    },
    of: /Piano/,
    are: ['Piano Lessons 80.00 on 2027-04-15'],
  },
  'adds a canceled bill again, with another price and due day': {
    // For a cancelled bill, the typed price and day apply, because the bank no longer sets them.
    async happens({ add, called, remove, link, cancel }) {
      link();
      const [netflix] = await called('Netflix');
      await cancel('Netflix');
      await remove(netflix!.id);
      await add('Netflix', 1599, { next_expected_date: '2027-04-20' });
    },
    of: /Netflix/,
    are: ['Netflix 15.99 on 2027-04-20'],
  },
  'has two bills with the same company and price, and links a bank that charges one': {
    // Company and price match both bills, so the due day decides. The bank charges on 2027-04-08,
    // which is closer to Dad's 2027-04-09 than to Mom's 2027-04-02.
    async happens({ add, link }) {
      await add('Netflix of Mom', 1799);
      await add('Netflix of Dad', 1799, { next_expected_date: '2027-04-09' });
      link();
    },
    of: /Netflix/,
    are: ['Netflix of Mom 17.99 on 2027-04-02', 'Netflix of Dad 17.99 on 2027-04-08'],
  },
  'has a bill that a partner’s bank charges, and stops sharing the household': {
    // The partner's bank leaves with the partner, so the bill falls back to what its owner typed.
    async happens({ add, share, link, mutate }) {
      await add('Verizon', 5000);
      await share();
      link('harborview', 'bea');
      await mutate('dissolveOrganization', {});
    },
    of: /Verizon/,
    are: ['Verizon 50.00 on 2027-04-02'],
  },
  'has a bill, links a bank in somebody else’s household, and leaves that household': {
    // The bank linked in the other household still sets the price and day after the user has left
    // it, and the bill must not appear a second time.
    async happens({ add, link, unlink, join, mutate }) {
      await add('Verizon', 5000);
      link();
      await unlink();
      join();
      link('pinecrest');
      await mutate('dissolveOrganization', {});
    },
    of: /Verizon/,
    are: ['Verizon 74.20 on 2027-03-19'],
  },
  'has a bill lowered, links a bank in somebody else’s household, leaves, and links it again': {
    // The price drops by 15% twice: from 74.20 to 63.07, and a year later to 53.61.
    async happens({ add, link, unlink, lower, called, join, mutate, passTo }) {
      await add('Verizon', 5000);
      link();
      await lower('service_verizon');
      const [verizon] = await called('Verizon');
      const protection = { protectionType: 'bill_negotiation', nodeId: verizon!.id };
      await mutate('toggleProtection', { ...protection, enabled: true });
      await unlink();
      join();
      link('pinecrest');
      await mutate('dissolveOrganization', {});
      link('pinecrest');
      passTo('2028-03-20');
    },
    // FendWell, the automatic renegotiation, is still on for this bill. So the price was lowered a
    // second time after a year.
    of: /Verizon/,
    are: ['Verizon 53.61 on 2028-04-19'],
    charged: ['Verizon Wireless', 5361, 5361],
  },
  'has the subscription canceled at one of two banks, and deletes the other one': {
    // One subscription is cancelled and the other merely deleted. Neither may lead to a mail about
    // a charge after the cancellation, even once the next payment day has passed.
    async happens({ linkOld, called, cancel, remove, passTo, mail }) {
      linkOld('harborview', 'pinecrest');
      const [one, other] = await called('Spotify');
      await cancel(one!.id);
      passTo('2027-04-20');
      await remove(other!.id);
      passTo('2027-04-22');
      assert.deepEqual(
        mail.filter(({ subject }) => subject.includes('charged you')),
        [],
      );
    },
    of: /Spotify/,
    are: [],
  },
  'has a bill lowered, and pays for it by the linked card': {
    // The fee for lowering the bill shows up among the card's payments. It must be found there
    // once, but not be mistaken for a recurring bill.
    async happens({ addCard, link, lower }) {
      addCard();
      link();
      await lower('Verizon Wireless', 'card');
    },
    of: /Velmor/,
    are: [],
    charged: ['Velmor Money BN', 5342],
  },
  'has a bill lowered, joins a household, and links the bank there': {
    async happens({ addCard, link, lower, unlink, join }) {
      addCard();
      link();
      await lower('Verizon Wireless', 'card');
      await unlink();
      join();
      link();
    },
    of: /Velmor/,
    are: [],
    charged: ['Velmor Money BN', 5342],
  },
};

// Creates six cases, from two choices of bank and three actions. The bill that remains on the list
// belongs to the unlinked bank, while the linked bank still charges for the deleted one. The
// action must therefore reach the company itself, which the `charged` amounts prove.
for (const [unlinked, other] of [
  ['harborview', 'pinecrest'],
  ['pinecrest', 'harborview'],
] as const)
  for (const [what, isLowered] of [
    ['the service cancelled', false],
    ['the bill cancelled', false],
    ['the bill lowered', true],
  ] as const)
    CASES[
      `has a bill at two banks, deletes the one at ${other}, unlinks ${unlinked}, and has ${what}`
    ] = {
      async happens({ add, linkOld, unlink, called, cancel, lower, remove, numberOf }) {
        await add('Netflix', 1799, { service_id: numberOf('netflix') });
        linkOld('harborview', 'pinecrest');
        const [first, second] = await called('Netflix');
        // Relies on `called` returning the bills in the order in which the banks were linked,
        // Harborview first. `one` is then the bill to delete.
        const [one, two] = other === 'harborview' ? [first, second] : [second, first];
        await remove(one!.id);
        await unlink(unlinked);
        if (isLowered) await lower(two!.id);
        else await cancel(what.includes('service') ? 'service_netflix' : two!.id);
      },
      of: /Netflix/,
      are: isLowered ? ['Netflix 16.19 on 2027-04-08'] : [],
      charged: ['Netflix', ...(isLowered ? [1619, 1619] : [])],
    };

// Must come after the loop above, or the cases added there would never become tests.
for (const [name, { happens, of, are, charged }] of Object.entries(CASES)) {
  test(`the list shows only current bills, each once and with its next payment, after a user ${name}`, async () => {
    const home = openWithBank();
    await happens(home);
    // Other bills of the same banks are left out, so each case states only the ones it is about.
    const listed = (await home.listed()).filter((row) => of.test(row.custom_name));
    assert.deepEqual(
      listed.map(({ custom_name: bill, nextCharge: { chargeAmount, chargeDate } }) =>
        [bill, (chargeAmount / 100).toFixed(2), 'on', chargeDate].join(' '),
      ),
      are,
    );
    // The first entry is the payee and the rest are amounts. With a name alone, the rest is empty,
    // and a single payment fails the test.
    if (charged) assert.deepEqual(await home.charged(charged[0]), charged.slice(1));
  });
}
