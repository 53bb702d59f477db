import { QUESTIONS, type Question } from './question-bank';

const rightText = ({ options, answerLabel }: Question) =>
  options.find(({ label }) => label === answerLabel)?.text ?? '';

describe.each(['theory', 'comprehensive'] as const)('the bank %s', (bank) => {
  const questions = QUESTIONS[bank];
  const shareOf = (test: (question: Question) => boolean) =>
    questions.filter(test).length / questions.length;
  const stemsWhere = (test: (question: Question) => boolean) =>
    questions.filter(test).map(({ stem }) => stem);

  test('asks nothing twice and offers three different answers', () => {
    const stems = questions.map(({ stem }) => stem);
    expect(stems.filter((stem, place) => stems.indexOf(stem) !== place)).toEqual([]);
    expect(stemsWhere(({ options }) => new Set(options.map(({ text }) => text)).size < 3)).toEqual(
      [],
    );
  });

  // The options are mixed after a question is written.
  test('refers to no option by its place', () => {
    const namesLetter = /(?<![A-Za-z\d])[ABC](?![A-Za-z\d类])/;
    expect(stemsWhere(({ explanation }) => namesLetter.test(explanation))).toEqual([]);
    const namesOthers = /以[上下](都|均|皆|全)/;
    expect(stemsWhere(({ options }) => options.some(({ text }) => namesOthers.test(text)))).toEqual(
      [],
    );
  });

  test('gives no answer away by its letter or length', () => {
    for (const letter of ['A', 'B', 'C']) {
      expect(shareOf(({ answerLabel }) => answerLabel === letter)).toBeGreaterThan(0.2);
    }
    const othersLengths = (question: Question) =>
      question.options
        .filter(({ label }) => label !== question.answerLabel)
        .map(({ text }) => text.length);
    const isLongest = (one: Question) => rightText(one).length > Math.max(...othersLengths(one));
    const isShortest = (one: Question) => rightText(one).length < Math.min(...othersLengths(one));
    expect(shareOf(isLongest)).toBeLessThan(0.4);
    expect(shareOf(isShortest)).toBeLessThan(0.4);
  });
});
