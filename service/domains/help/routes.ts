/*
 * Serves the help center: a home page with a search, and a page per article. The articles are
 * flattened into one list when the module loads, and both pages read from it. Old or unknown ids
 * end at the same 404 page, which links back to the home page.
 */
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { credit } from './articles/credit.ts';
import { everyday } from './articles/everyday.ts';
import { netWorth } from './articles/netWorth.ts';

const HOME = '/www/help';
const LOOK = { brand: 'Velmor Money Help' };
const parent = { href: HOME, text: 'All articles' };

const ARTICLES = Object.entries({
  'Everyday money': everyday,
  'Net worth': netWorth,
  Credit: credit,
}).flatMap(([topic, articles]) =>
  Object.entries(articles).map(([id, [title, ...body]]) => {
    // Wraps a plain string as a section without heading, so that the page handles one shape.
    const sections = body.map((passage) =>
      typeof passage === 'string' ? { paragraphs: [passage] } : passage,
    );
    // `flatMap` opens up the sections and `flat` their paragraphs. Section ids become searchable
    // too.
    const words = [title, ...sections.flatMap(Object.values).flat()].join(' ').toLowerCase();
    return { id, topic, title, sections, words };
  }),
);

function index({ query }: RestRequest): Answer {
  const search = (query.get('q') ?? '').trim();
  // An empty search splits into one empty word, which every text includes, so all articles are
  // listed. Words match inside longer ones: “gray” finds “grayed”.
  const asked = search.toLowerCase().split(/\s+/);
  const found = ARTICLES.filter(({ words }) => asked.every((word) => words.includes(word)));
  return hostedPage({
    ...LOOK,
    title: 'How can we help?',
    ...(search && { parent }),
    ...(found.length === 0 && { text: `No article mentions “${search}”. Try other words.` }),
    form: {
      action: HOME,
      method: 'get',
      hidden: {},
      fields: [
        {
          name: 'q',
          label: 'Search the articles',
          type: 'text',
          value: search,
          autocomplete: 'off',
        },
      ],
      button: 'Search',
    },
    items: found.map(({ id, title, topic }) => ({
      text: title,
      detail: topic,
      href: `${HOME}/en/articles/${id}`,
    })),
  });
}

const notFound = (): Answer =>
  hostedPage({ ...LOOK, parent, status: 404, title: 'We couldn’t find this article' });

function article({ params }: RestRequest): Answer {
  // Compares with the ids in the list, so names that objects inherit find nothing.
  const found = ARTICLES.find(({ id }) => id === params['id']);
  return found
    ? hostedPage({ ...LOOK, parent, title: found.title, sections: found.sections })
    : notFound();
}

const routes: Route[] = [
  { method: 'GET', path: HOME, handler: index },
  { method: 'GET', path: `${HOME}/en/articles/:id`, handler: article },
  { method: 'GET', path: '/www/card-help/en/articles/:id', handler: notFound },
];

export default routes;
