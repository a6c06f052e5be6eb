import {render, screen} from '@testing-library/react';
import {BenefitsChart} from './BenefitsChart';
import {RadarChartScreen} from './RadarChartScreen';

const benefits = (count: number) =>
  Array.from({length: count}, (_, at) => ({name: `Kỹ năng ${at}`}));

it.each([
  ['no list', undefined, 0],
  ['two skills', benefits(2), 0],
  ['a first skill without a name', [{name: ' '}, ...benefits(3)], 0],
  ['three skills', benefits(3), 3],
  ['eight skills', benefits(8), 7],
])('draws the spokes of %s', (_name, list, spokes) => {
  render(<BenefitsChart benefits={list} />);
  expect(screen.queryAllByText(/Kỹ năng/)).toHaveLength(spokes);
});

it('puts the corners clockwise from the top, and none closer than a tenth', () => {
  const {container} = render(
    <RadarChartScreen ratios={[1, 0.5, 0]} strokeWidth={0} circlePadding={0} />,
  );
  const corners = [...container.querySelectorAll('polygon, path')].map(wedge =>
    (wedge.getAttribute('points') ?? wedge.getAttribute('d'))
      ?.match(/[\d.]+/g)
      ?.slice(0, 2)
      .map(at => Math.round(Number(at))),
  );
  expect(corners).toEqual([
    [100, 0],
    [143, 125],
    [91, 105],
  ]);
});
