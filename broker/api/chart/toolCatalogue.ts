import type { ChartTool, ChartToolGroup } from '@/model/chart';
import { toolIconPath } from '../../chart';
import { DRAWING_TOOLS, groupsOf, INDICATORS } from '../../chart/tools';
import { accepts, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';

const catalogue = <Tool extends { group: string }>(tools: Tool[], toItem: (tool: Tool) => ChartTool) =>
  groupsOf(tools).map(([subTab, members]): ChartToolGroup => ({ subTab, item: members.map(toItem) }));

export const toolCatalogue = signedIn({
  'GET /v3/trading-tools-config/list': accepts(
    { query: { type: oneOf('indikator', 'drawing') } },
    ({ query, origin }) =>
      query.type === 'indikator'
        ? catalogue(INDICATORS, ({ title, value }) => ({ title, value, alias: value }))
        : catalogue(DRAWING_TOOLS, ({ title, value }) => ({
            title,
            value,
            alias: value,
            icon: origin + toolIconPath(value),
          })),
  ),
});
