import { safeName, stampedName } from './fileName';

test.each([
  ['https://files.example/report.PDF?v=1.2', 'PDF'],
  ['https://files.example/v1.2/report#page.3', 'pdf'],
  ['https://files.example', 'pdf'],
  ['https://files.example/notes.docx', 'docx'],
])('a download of %s ends in "%s"', (address, ending) => {
  expect(stampedName('pdf', address, new Date(2026, 11, 17, 8, 45, 3))).toBe(`pdf_20261217_084503.${ending}`);
});

test('a name leads into no other folder', () => {
  expect(safeName('../Class 7: "maps".pdf')).toBe('_Class 7_ _maps_.pdf');
});
