/*
 * Lays out a titled document as a PDF with a red mark at the top of each page. `write` wraps text
 * and moves the shared position `at` downwards, and `startPage` supplies a new position when a
 * page is full. PDF coordinates start at the bottom, so `y` shrinks as text is added.
 */
import type { LenderDocument } from './documents.ts';

// The size of an A5 page in points. A phone can show it without zooming.
const [WIDTH, HEIGHT] = [420, 595];
const MARGIN = 36;
const MARK = 'SAMPLE DOCUMENT. Not binding, and not a real offer or application.';

export async function writePdf({ title, sections }: LenderDocument): Promise<Uint8Array> {
  // Loaded only when needed, because the service rarely writes a PDF.
  const { PDFDocument, StandardFonts, breakTextIntoLines, rgb } = await import('pdf-lib');
  const pdf = await PDFDocument.create();
  pdf.setTitle(`${title} (sample)`);
  const regular = await pdf.embedFont(StandardFonts.Helvetica);
  const bold = await pdf.embedFont(StandardFonts.HelveticaBold);

  function startPage() {
    const page = pdf.addPage([WIDTH, HEIGHT]);
    const color = rgb(0.76, 0.16, 0.21);
    page.drawText(MARK, { x: MARGIN, y: HEIGHT - MARGIN, size: 9, font: bold, color });
    return { page, y: HEIGHT - MARGIN - 16 };
  }

  let at = startPage();
  function write(text: string, font: typeof bold, size: number, spaceAbove: number) {
    const measure = (line: string) => font.widthOfTextAtSize(line, size);
    at.y -= spaceAbove;
    for (const line of breakTextIntoLines(text, [' '], WIDTH - 2 * MARGIN, measure)) {
      // A line takes 1.4 times its font size, so 19.6 points at size 14. The check comes before
      // the move, so no line enters the bottom margin, and a paragraph may continue on the next
      // page.
      if (at.y - size * 1.4 < MARGIN) at = startPage();
      at.y -= size * 1.4;
      at.page.drawText(line, { x: MARGIN, y: at.y, size, font });
    }
  }

  write(title, bold, 22, 0);
  for (const [heading, text] of Object.entries(sections)) {
    write(heading, bold, 15, 16);
    write(text, regular, 14, 2);
  }
  return pdf.save();
}
