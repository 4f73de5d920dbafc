import type { Chapters } from './chapters';

export const maths: Chapters = {
  'Numbers up to 10,000': [
    'Which number comes just before 4,000? | 3,999 | 4,001 | 3,990 | 3,900 | Count back by one.',
    'What is the 7 worth in 2,745? | 700 | 7 | 70 | 7,000 | It stands in the place of the hundreds.',
    'Which number is the largest? | 8,310 | 8,130 | 8,301 | 8,103 | Compare the hundreds first, then the tens.',
    'Which number is six thousand and forty? | 6,040 | 6,400 | 6,004 | 640 | There are no hundreds and no ones.',
  ],
  'Addition and subtraction': [
    'What is 468 + 235? | 703 | 693 | 713 | 603 | 8 and 5 are 13: write 3 and carry 1.',
    'A bus has 52 seats, and 37 are taken. How many are free? | 15 | 25 | 89 | 14 | 52 take away 37.',
    'Which number is missing: 120 - ? = 85 | 35 | 45 | 205 | 25 | 85 and 35 make 120.',
    'What is 1,000 - 1? | 999 | 990 | 1,001 | 900 | It is the number before one thousand.',
  ],
  Integers: [
    'What is -7 + 12? | 5 | -5 | 19 | -19 | Begin at -7 on the number line and go 12 steps to the right.',
    'Which of these is the smallest? | -9 | -2 | 0 | 4 | Further to the left on the number line is smaller.',
    'It is -3 °C, and the temperature falls by 5 degrees. How cold is it then? | -8 °C | 2 °C | -2 °C | 8 °C | Falling means going down the scale.',
    'What is (-4) × (-6)? | 24 | -24 | -10 | 10 | Two negative factors give a positive product.',
  ],
  'Fractions and decimals': [
    'Which fraction equals 0.75? | 3/4 | 7/5 | 1/75 | 2/3 | 75 hundredths, made simpler by 25.',
    'What is 1/2 + 1/4? | 3/4 | 2/6 | 1/6 | 2/4 | One half is two quarters.',
    'What is 0.6 × 10? | 6 | 0.06 | 60 | 0.610 | Every digit moves one place to the left.',
    'Which is the largest? | 0.7 | 0.65 | 0.099 | 0.605 | Compare the tenths first.',
  ],
  'Real numbers': [
    'Which of these is irrational? | √2 | 0.25 | √9 | 22/7 | No fraction of whole numbers gives it exactly. 22/7 is only close to π.',
    'What is the highest common factor of 24 and 36? | 12 | 6 | 72 | 4 | 24 is 2 × 12, and 36 is 3 × 12.',
    'Which of these has a decimal that goes on forever? | 1/3 | 1/4 | 1/5 | 1/8 | The denominator has a prime factor other than 2 and 5.',
  ],
  Polynomials: [
    'What is the degree of 5x³ - 2x + 9? | 3 | 5 | 1 | 9 | The degree is the highest power of x.',
    'Which of these is a zero of x² - 5x + 6? | 2 | 1 | 5 | 6 | 4 - 10 + 6 is 0.',
    'What is (x + 3)(x - 3)? | x² - 9 | x² + 9 | x² - 6x | 2x | The two terms with a single x cancel.',
  ],
  Sets: [
    'How many subsets does a set of 3 elements have? | 8 | 3 | 6 | 9 | Each element is in or out: 2 × 2 × 2.',
    'A = {1, 2, 3} and B = {3, 4}. Which is their intersection? | {3} | {1, 2, 3, 4} | {1, 2} | {4} | The intersection holds what both sets have.',
    'Which of these is the empty set? | The odd numbers divisible by 2 | {0} | The even primes | The months with 30 days | {0} has one element, the zero.',
  ],
  'Relations and functions': [
    'f(x) = 3x - 4. What is f(5)? | 11 | 19 | 5 | 4 | 15 - 4.',
    'Which graph is the graph of a function of x? | One that each upright line meets at most once | Every circle | An upright line | Every closed curve | A function has one value for each x.',
    'What is the domain of √(x - 2) among the real numbers? | x ≥ 2 | x > 0 | x ≤ 2 | All real numbers | There is no real root of a negative number.',
  ],
};
