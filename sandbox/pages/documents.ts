/*
 * Serves a sample text for an agreement in four forms: Markdown, an HTML template, a PDF form and
 * a plain web page. The route splits the file name into agreement type and extension, looks up the
 * title by the type, and puts that title into the chosen form. Personal values are not filled in
 * here.
 */
import type { Hono } from 'hono';
import { PDFDocument, StandardFonts } from 'pdf-lib';

import { agreementTitle } from '../agreements';
import { page } from './shared';

/**
 * The double braces are not template literal syntax, so they reach the reader as placeholders; the
 * title is the one value set here.
 */
const markdown = (title: string) => `# ${title}

This agreement is made between Orva and **{{customer.firstName}} {{customer.lastName}}**. It is a _sample text_ for local use and binds nobody.

## Key terms

| Term | What it means |
| --- | --- |
| Membership fee | $14.99 a month, until you cancel. |
| First payment | Due before Orva pays your bill. |
| Second payment | Due on the day you choose, later in the month. |

## Your choices

- You can turn autopay off in Settings.
- You can cancel at any time. What you owe by then stays due.

---

Questions? Visit the [help center](https://help.orva.example).
`;

/**
 * The keys become the names of the PDF fields and equal the placeholders in the HTML template, so
 * rename them in both places.
 */
const FORM_FIELDS = { customerName: 'Borrower', creditLimit: 'Credit limit, in dollars' };

async function pdfForm(title: string): Promise<Uint8Array> {
  const pdf = await PDFDocument.create();
  // US Letter in points. The origin is at the bottom left, so a smaller y lies further down.
  const sheet = pdf.addPage([612, 792]);
  sheet.setFont(await pdf.embedFont(StandardFonts.Helvetica));
  sheet.drawText(title, { x: 72, y: 700, size: 22 });
  sheet.drawText('A sample document for local use. It binds nobody.', { x: 72, y: 670, size: 12 });
  Object.entries(FORM_FIELDS).forEach(([name, label], index) => {
    // The first row sits at 610, the second at 570. Labels are raised by 7 to line up with the
    // text in a field 24 high.
    const y = 610 - 40 * index;
    sheet.drawText(label, { x: 72, y: y + 7, size: 12 });
    const field = pdf.getForm().createTextField(name);
    field.addToPage(sheet, { x: 240, y, width: 300, height: 24 });
    field.setFontSize(12);
  });
  return pdf.save();
}

const template = (title: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<body style="font-family: sans-serif">
<h2>${title}</h2>
<p>Borrower: <b>{{customerName}}</b></p>
<p>Credit limit, in dollars: <b>{{creditLimit}}</b></p>
`;

/** The agreements' public documents. The extension picks the format; without one it is a web page. */
export function serveDocuments(app: Hono): void {
  // The type takes capitals, digits and underscores, the extension small letters; other names do
  // not match.
  app.get('/documents/:file{[A-Z0-9_]+(?:\\.[a-z]+)?}', async (context) => {
    const [type = '', extension] = context.req.param('file').split('.');
    const title = agreementTitle(type);
    if (extension === 'md') return context.text(markdown(title));
    if (extension === 'html') return context.html(template(title));
    // An unknown extension, such as txt, gets the web page too.
    if (extension !== 'pdf')
      return context.html(page(title, `${title}: a sample page for local use.`));
    return context.body(new Uint8Array(await pdfForm(title)), 200, {
      'Content-Type': 'application/pdf',
    });
  });
}
