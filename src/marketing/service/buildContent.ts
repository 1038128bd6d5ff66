import cloneDeep from 'lodash/cloneDeep';
import type { User } from '@/store/models/resources';
import { isPlainObject } from '@/utils/objects';
import { fillJsonPlaceholders } from '../templates/fillPlaceholders';
import type { MarketingPage, MarketingPageContent } from '../types';
import { getAudience } from './audience';

type Values = Record<string, unknown>;

export interface Surroundings {
  /** Reads the remote configuration. */
  getValue(key: string): Values | undefined;
  pageVariant?: unknown;
  user?: User | null;
}

/** Changes by the day of the week. */
const pickForToday = (content: MarketingPage['content']) =>
  Array.isArray(content) ? content[new Date().getDay() % content.length] : content;

function findDocument(page: MarketingPage, { getValue, pageVariant, user }: Surroundings): unknown {
  const content = pickForToday(page.content);
  if (typeof content !== 'string') return content;
  const template = getValue(content);
  if (!isPlainObject(template?.content)) return undefined;
  const metadata = {
    pageID: page.id,
    pageVariant,
    templateID: template.id,
    templateVariant: isPlainObject(template._meta) ? template._meta.variant : undefined,
    pageParams: page.params && JSON.stringify(page.params),
    audience: getAudience(user),
  };
  return { ...template.content, metadata };
}

/**
 * The page's document with its placeholders filled; nothing when there is none. Fails on a document that can't be
 * filled. "<<< name >>>" is left for the text that shows it.
 */
export function buildContent(
  page: MarketingPage,
  surroundings: Surroundings,
): MarketingPageContent | undefined {
  const document = cloneDeep(findDocument(page, surroundings));
  if (!isPlainObject(document)) return undefined;
  const { params } = page;
  if (!isPlainObject(params)) return document;
  const json = JSON.stringify({ ...document, params: { ...params, ...(document.params as Values) } });
  const values = { ...params, currentUserName: surroundings.user?.name ?? null };
  return JSON.parse(fillJsonPlaceholders(json, values).replace('<<<', '{{').replace('>>>', '}}'));
}
