/*
 * Checks how the theory and comprehensive questions read once their options are mixed. The first
 * two tests gather the stems that break a rule and expect none, so a failure prints the questions
 * themselves; the last one weighs shares of a whole bank. The special bank only copies the theory
 * questions and needs no run of its own.
 */
import { QUESTIONS, type Question } from './question-bank';

describe.each(['theory', 'comprehensive'] as const)('the bank %s', (bank) => {
  const questions = QUESTIONS[bank];
  const stemsWhere = (test: (question: Question) => boolean) =>
    questions.filter(test).map(({ stem }) => stem);

  test('asks nothing twice and offers three different answers', () => {
    const stems = questions.map(({ stem }) => stem);
    // `indexOf` finds the first place of a stem, so only later repeats remain: of a, b, a the
    // last.
    expect(stems.filter((stem, place) => stems.indexOf(stem) !== place)).toEqual([]);
    const repeatsOption = ({ options }: Question) =>
      new Set(options.map(({ text }) => text)).size < options.length;
    expect(stemsWhere(repeatsOption)).toEqual([]);
  });

  // The options are mixed after a question is written.
  test('refers to no option by its place', () => {
    // A letter inside a word or number passes, as in "GPS", and so does a class such as "C类".
    const letter = /(?<![A-Za-z\d])[ABC](?![A-Za-z\d类])/;
    expect(stemsWhere(({ explanation }) => letter.test(explanation))).toEqual([]);
    // "以上都" would point at the wrong options once it no longer stands last.
    const allOrNone = /以[上下](都|均|皆|全)/;
    expect(stemsWhere(({ options }) => options.some(({ text }) => allOrNone.test(text)))).toEqual(
      [],
    );
  });

  test('gives no answer away by its letter or length', () => {
    const shareOf = (test: (question: Question) => boolean) =>
      questions.filter(test).length / questions.length;
    // The letter comes from the stem: other words in a few stems spread them again.
    for (const letter of ['A', 'B', 'C']) {
      expect(shareOf(({ answerLabel }) => answerLabel === letter)).toBeGreaterThan(0.25);
    }

    const lengthsOf = ({ options, answerLabel }: Question, isRight: boolean) =>
      options
        .filter(({ label }) => (label === answerLabel) === isRight)
        .map(({ text }) => text.length);
    // Strictly longer: a tie with a wrong option counts as no hint.
    const isLongest = (question: Question) =>
      lengthsOf(question, true)[0] > Math.max(...lengthsOf(question, false));
    const isShortest = (question: Question) =>
      lengthsOf(question, true)[0] < Math.min(...lengthsOf(question, false));
    expect(shareOf(isLongest)).toBeLessThan(1 / 3);
    expect(shareOf(isShortest)).toBeLessThan(1 / 3);
  });
});
