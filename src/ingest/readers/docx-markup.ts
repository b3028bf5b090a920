/** Around the words of a field, of a set direction and of letters with their reading. */
const wrappers = /<\/?w:(?:fldSimple|bdo|dir|ruby|rubyBase|rt)(?:\s[^<>]*)?>/g;

/** Rewrites the markup of a Word document that the converter doesn't know, and with which it would leave out words. */
export const withKnownMarkup = (xml: string): string =>
  xml
    .replace(wrappers, '')
    .replace(/<w:cr\s*\/>/g, '<w:br/>')
    .replace(/<(\/?)m:([rt])(?=[\s>])/g, '<$1w:$2') // formulas
    .replace(/<\/?m:[^<>]*>/g, '')
    .split('<mc:AlternateContent')
    .map((part, index) => (index ? withTextBox(`<mc:AlternateContent${part}`) : part))
    .join('');

/** Puts the text of a drawing in the place of its picture, which is all that the converter would look at. */
function withTextBox(xml: string): string {
  const [alternatives = '', rest] = xml.split('</mc:AlternateContent>');
  const [drawing = '', picture = ''] = alternatives.split('<mc:Fallback');
  if (rest === undefined || picture.includes('<w:txbxContent') || !drawing.includes('<w:txbxContent')) return xml;
  const boxes = drawing.split('<w:txbxContent').slice(1);
  const texts = boxes.map((box) => `<w:txbxContent${box.split('</w:txbxContent>')[0]}</w:txbxContent>`);
  return `<w:pict>${texts.join('')}</w:pict>${rest}`;
}
