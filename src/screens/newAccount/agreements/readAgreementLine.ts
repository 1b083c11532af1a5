/*
 * Turns a marked line of an agreement into a paragraph that can be drawn. The customer's details
 * go in first; then a line that begins with an at sign is split around its link, and any other is
 * left to the shared `readPlainLine`.
 */
import { deepestLevel, type MarkedParagraph, readPlainLine } from '@/shared/texts/paragraph';

/** The customer's details by the names of their placeholders. */
export type InsertionDictionary = Readonly<Partial<Record<string, string>>>;

/**
 * The groups are the text before the link, its label, its address and the text after it. The lone
 * dot takes the space between label and address, so "~our site `zav.example`" gives "our site"
 * without a trailing space.
 */
const linkLine = /^@([^~]*)~([^`]*).`(.*)`([^`]*)$/;

/** Reads a paragraph as `AgreementSection` describes it. */
export function readAgreementLine(line: string, details: InsertionDictionary): MarkedParagraph {
  const filled = fillIn(line, details);
  const linkParts = line.startsWith('@') && linkLine.exec(filled);
  // A line that begins with an at sign but doesn't fit the pattern also ends up here and is read
  // as plain text.
  if (!linkParts) {
    const plain = readPlainLine(filled);
    // Extra carets don't go beyond the deepest level: four of them give level 3.
    return { ...plain, level: Math.min(plain.level, deepestLevel) };
  }

  // The defaults are for the type checker; when the pattern matches, each group holds a string, if
  // perhaps an empty one.
  const [, before = '', text = '', target = '', textAfter = ''] = linkParts;
  // An empty target stays empty, so that it isn't turned into a bare scheme.
  const address = target === '' || target.includes('https://') ? target : `https://${target}`;
  // A line with a link has no indentation and is not italic, even if it is a confirmation.
  return { level: 0, text: before, isItalic: false, link: { text, address, textAfter } };
}

const isPlaceholder = (word: string) => word.includes('<<') && word.includes('>>');

/**
 * The key is what remains of the word without its punctuation: "<<firstName>>," looks up
 * `firstName`, and the detail replaces the comma as well. An unknown name gives an empty string.
 * As lines are split at spaces, a placeholder can't contain one.
 */
const fillIn = (line: string, details: InsertionDictionary) =>
  line
    .split(' ')
    .map(word => (isPlaceholder(word) ? (details[word.replace(/[^a-z\d]/gi, '')] ?? '') : word))
    .join(' ');
