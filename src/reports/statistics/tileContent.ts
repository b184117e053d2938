import type { ProfileStatistics } from '#/api/reports/ProfileStatistics';
import type { Figure } from '#/api/reports/reports';
import { StatisticTypes } from '#/core/enums/statistics';
import { GetGlobalCurrency } from '#/core/helpers/GetGlobalCurrency';
import { GetWeightWithUnit } from '#/core/weights/weightText';
import { palette } from '#/ui/core/palette';
import { liveKits } from '#/reports/liveKits';

type TileContent = {
  icon: string;
  color: string;
  title: string;
  main: string;
  /** The main line is small. */
  isFine?: boolean;
  third?: string;
  fourth?: string;
  isTall: boolean;
};

export type TileOptions = { isSmall?: boolean; isFromLitter?: boolean; isPeltsMeat?: boolean };

const whole = (figure: Figure | undefined) => Number.parseInt(String(figure), 10) || 0;

/** What a tile tells of the figures. */
export function tileContent(
  type: StatisticTypes,
  figures: ProfileStatistics,
  { isSmall = false, isFromLitter = false, isPeltsMeat = false }: TileOptions = {},
): TileContent {
  const shown = (name: keyof ProfileStatistics) => figures[name] ?? '';
  const dead = `${shown('diedKitsTotal')} Died/Culled`;
  const perLitter = Math.trunc(whole(figures.kitsTotal) / whole(figures.littersTotal));
  const kits = {
    icon: 'balance-scale',
    color: palette.warning,
    title: type,
    main: `${shown('kitsTotal')} in ${shown('littersTotal')} Litters`,
    third: `Ave Litter: ${Number.isFinite(perLitter) ? perLitter : 0} Kits`,
  };

  switch (type) {
    case StatisticTypes.ActiveBreeder:
      return {
        icon: 'venus-mars',
        color: palette.info,
        title: type,
        main: `${figures.doeBreedersTotal || 0} Does`,
        isFine: true,
        third: `${figures.buckBreedersTotal || 0} Bucks`,
        fourth: `${shown('activeBreedersTotal')} Total`,
        isTall: true,
      };
    case StatisticTypes.ActiveLitter:
      return {
        icon: 'th',
        color: palette.primary,
        title: type,
        main: `${shown('activeLitters')}`,
        third: `${shown('activeKits')} Kits`,
        isTall: true,
      };
    case StatisticTypes.KitsBorn:
      return {
        icon: 'birthday-cake',
        color: palette.doe,
        title: `${shown('kitsTotal')} KITS BORN`,
        main: `${shown('soldKits')} Sold`,
        isFine: true,
        third: isPeltsMeat ? `${shown('butcheredKitsTotal')} Butchered` : dead,
        fourth: isPeltsMeat ? dead : undefined,
        isTall: true,
      };
    case StatisticTypes.Ledger: {
      const currency = GetGlobalCurrency();
      return {
        icon: 'dollar-sign',
        color: palette.primary,
        title: `${currency}${whole(figures.debits) - whole(figures.credits)}`,
        main: `Income: ${currency}${shown('debits')}`,
        isFine: true,
        third: `Expenses: ${currency}${shown('credits')}`,
        isTall: true,
      };
    }
    case StatisticTypes.Kits:
      return { ...kits, isTall: true };
    case StatisticTypes.TotalKits:
      return { ...kits, isTall: false };
    case StatisticTypes.AgeToBtcher:
      return {
        icon: 'utensils',
        color: palette.loss,
        title: type,
        main: `${shown('butchAverageWeeks')} wks / ${shown('butchAverageDays')} days`,
        third: `Ave Butcher Weight: ${GetWeightWithUnit(figures.butchAverageWeight, true)}`,
        isTall: isSmall,
      };
    case StatisticTypes.SurvivalRate: {
      const live = liveKits(figures.kitsTotal, figures.diedKitsTotal) ?? '';
      return {
        icon: 'heartbeat',
        color: palette.primary,
        title: type,
        main: `${shown('survivalRate')}%`,
        third: `${live} Live Kits, ${shown('diedKitsTotal')} Died`,
        isTall: isSmall,
      };
    }
    case StatisticTypes.Age:
      return {
        icon: 'calendar-check',
        color: palette.info,
        title: type,
        main: `${shown('ageFormatted')}`,
        third: `${shown('ageDays')} days`,
        isTall: true,
      };
    case StatisticTypes.Gestation:
      return {
        icon: 'heart',
        color: '#d81a60',
        title: type,
        main: `${shown('gestation')} days`,
        isTall: true,
      };
    case StatisticTypes.GrowthRate:
      return {
        icon: 'chart-bar',
        color: '#030aac',
        title: type,
        main: isFromLitter ? `${shown('growthRateBest')}` : `Ave: ${shown('growthRateAvg')}`,
        third: isFromLitter
          ? `${shown('kitWeighAvg')} in ${shown('ageDays')} days`
          : `Best: ${shown('growthRateBest')}`,
        isTall: isSmall,
      };
    case StatisticTypes.Weight:
      return {
        icon: 'balance-scale',
        color: palette.warning,
        title: type,
        main: `Total: ${shown('kitWeighTotal')}`,
        third: `Ave: ${shown('kitWeighAvg')}`,
        isTall: true,
      };
    case StatisticTypes.Stats:
      return { icon: 'chart-line', color: palette.primary, title: type, main: '', isTall: false };
  }
}
