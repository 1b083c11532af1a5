import { deepestLevel, type MarkedParagraph, readPlainLine } from '@/shared/texts/paragraph';

const linkLine = /^@([^~]*)~([^~]*)~`([^`]*)`(.*)$/;

/**
 * Reads a line as the bank marks it up: carets set it in, and "@before~link~`address`after" holds a
 * link. Marks that make no sense are left out.
 */
export function readParagraph(line: string): MarkedParagraph {
  const [, before, linkText, address, textAfter] = linkLine.exec(line) ?? [];
  if (before !== undefined && linkText && address && textAfter !== undefined) {
    const link = { text: linkText, address, textAfter };
    return { level: 0, text: before, isItalic: false, link };
  }

  const plain = readPlainLine(line);
  return plain.level > deepestLevel ? { ...plain, level: 0 } : plain;
}
