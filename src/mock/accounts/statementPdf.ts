import { formatMoney } from '@/shared/money/money';
import { toBase64 } from '@/shared/texts/base64';
import type { AccountTransaction, BankAccount } from '@/shared/types/accounts';

type Statement = {
  readonly account: BankAccount;
  /** As "January 31, 2022". */
  readonly date: string;
  readonly openingBalance: number;
  /** Oldest first. */
  readonly transactions: readonly AccountTransaction[];
};

const columns = { date: 50, description: 125, debit: 420, credit: 490, balance: 560 };
const firstLine = 560;
const lineHeight = 15;

/** One page of a bank account's month, as the Base64 text of a PDF. */
export function statementPdf({ account, date, openingBalance, transactions }: Statement): string {
  let balance = openingBalance;
  const lines = transactions.flatMap((transaction, index) => {
    const { transactionAmount, transactionDate, transactionDesc } = transaction;
    const isDebit = transaction.transactionType === 'D';
    const y = firstLine - lineHeight * (index + 1);
    balance += isDebit ? -transactionAmount : transactionAmount;
    return [
      text(columns.date, y, transactionDate),
      text(columns.description, y, transactionDesc),
      amountText(isDebit ? columns.debit : columns.credit, y, transactionAmount),
      amountText(columns.balance, y, balance),
    ];
  });

  return toBase64(
    pdf([
      // The bank's blue across the head of the page.
      '0 0.36 0.62 rg 0 742 612 50 re f 1 g',
      text(50, 760, 'ZAVORA BANK JAMAICA LIMITED', 15, 'Bold'),
      '0 g',
      text(50, 710, 'STATEMENT OF ACCOUNT', 13, 'Bold'),
      text(50, 688, account.accountName),
      text(50, 673, `${account.specificAccountType} (${account.currency})`),
      text(50, 658, `Account number: ${account.accountNumber}`),
      text(50, 643, `Statement date: ${date}`),
      text(50, 615, 'Opening balance:', 10, 'Bold'),
      amountText(215, 615, openingBalance),
      text(50, 600, 'Closing balance:', 10, 'Bold'),
      amountText(215, 600, balance),
      text(columns.date, firstLine + 8, 'DATE', 9, 'Bold'),
      text(columns.description, firstLine + 8, 'DESCRIPTION', 9, 'Bold'),
      text(columns.debit - 27, firstLine + 8, 'DEBIT', 9, 'Bold'),
      text(columns.credit - 33, firstLine + 8, 'CREDIT', 9, 'Bold'),
      text(columns.balance - 44, firstLine + 8, 'BALANCE', 9, 'Bold'),
      `0.5 w 50 ${firstLine + 2} m 560 ${firstLine + 2} l S`,
      ...lines,
      text(50, 40, 'Please report any difference to the bank within 30 days.', 8),
    ]),
  );
}

function text(x: number, y: number, content: string, size = 9, weight: 'Plain' | 'Bold' = 'Plain') {
  const escaped = content.replace(/[\\()]/g, '\\$&');
  return `BT /${weight} ${size} Tf ${x} ${y} Td (${escaped}) Tj ET`;
}

/** Ends at x. In Helvetica every digit is 0.556 wide, a comma, point or hyphen about half of that. */
function amountText(x: number, y: number, amount: number) {
  const money = formatMoney(amount, true);
  const width = [...money].reduce((sum, sign) => sum + (/\d/.test(sign) ? 0.556 : 0.278), 0) * 9;
  return text(Number((x - width).toFixed(2)), y, money);
}

/** A document of one page. Readers find its objects by their byte offsets, so it is kept in ASCII. */
function pdf(drawing: readonly string[]): string {
  const stream = drawing.join('\n');
  const font = (name: string) => `<< /Type /Font /Subtype /Type1 /BaseFont /${name} >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Contents 4 0 R /Resources << /Font << /Plain 5 0 R /Bold 6 0 R >> >> >>',
    `<< /Length ${stream.length} >>\nstream\n${stream}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
  ].map((content, index) => `${index + 1} 0 obj\n${content}\nendobj\n`);

  const header = '%PDF-1.4\n';
  const offsets = objects.map((_, index) =>
    String(header.length + objects.slice(0, index).join('').length).padStart(10, '0'),
  );
  const body = header + objects.join('');
  return [
    `${body}xref`,
    `0 ${objects.length + 1}`,
    '0000000000 65535 f ',
    ...offsets.map(offset => `${offset} 00000 n `),
    `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>`,
    `startxref\n${body.length}`,
    '%%EOF\n',
  ].join('\n');
}
