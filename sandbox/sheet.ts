import {File} from './area';
import {barcode} from './barcode';

/** Where a PDF's usual letters stand that Latin-1 lacks. */
const codes: Record<string, string> = {
  '…': '\x85',
  '‘': '\x91',
  '’': '\x92',
  '“': '\x93',
  '”': '\x94',
  '•': '\x95',
  '–': '\x96',
  '₹': 'Rs ',
};

const encode = (text: string) =>
  text.replace(/[…‘’“”•–₹]/g, letter => codes[letter]).replace(/[\\()]/g, '\\$&');

/** A page to print. Places are counted in points from its upper left corner. */
export function sheet(width: number, height: number) {
  const drawn: string[] = [];
  const box = (x: number, y: number, boxWidth: number, boxHeight: number) =>
    drawn.push(`${x} ${height - y - boxHeight} ${boxWidth} ${boxHeight} re f`);

  return {
    write(text: string, x: number, y: number, {size = 9, isBold = false} = {}) {
      const font = isBold ? 'F2' : 'F1';
      drawn.push(`BT /${font} ${size} Tf ${x} ${height - y} Td (${encode(text)}) Tj ET`);
    },
    rule: (y: number) => box(12, y, width - 24, 0.7),
    /** A barcode, with its text below. */
    code(text: string, x: number, y: number, unit: number, barHeight: number) {
      const {bars} = barcode(text);
      bars.forEach(([start, bar]) => box(x + start * unit, y, bar * unit, barHeight));
      this.write(text, x, y + barHeight + 10);
    },
    print: () => new File('application/pdf', pdf(drawn.join('\n'), width, height)),
  };
}

function pdf(content: string, width: number, height: number): Buffer {
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Contents 4 0 R ` +
      '/Resources << /Font << /F1 5 0 R /F2 6 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const count = objects.length + 1;
  const table = `xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}`;
  const trailer = `trailer << /Size ${count} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + table + trailer, 'latin1');
}
