import { useState } from 'react';

import { splitDecimalPounds, totalOunces } from '#/core/weights/ounces';

import type { WeightUnit } from './WeightInput';

/** A weight as it stands in its two fields. */
export type WeightTexts = { pounds: string; ounces: string };

type WeightRules = {
  /** What the fields hold at first. */
  start?: WeightTexts;
  /** The decimals of the pounds count as ounces while they are typed, not only when the field is left. */
  splitsWhileTyping?: boolean;
  /** Every change by the user, with the weight in ounces: NaN where a field holds no number. */
  onChange?: (total: number, texts: WeightTexts) => void;
};

const nothing: WeightTexts = { pounds: '', ounces: '' };

/** The texts of a `WeightInput`, and what they weigh together. */
export function useWeightEntry({ start = nothing, splitsWhileTyping = false, onChange }: WeightRules = {}) {
  const [texts, setTexts] = useState(start);
  const weigh = ({ pounds, ounces }: WeightTexts) =>
    totalOunces(pounds, ounces, { wholePounds: splitsWhileTyping });

  function enter(changed: WeightTexts) {
    setTexts(changed);
    onChange?.(weigh(changed), changed);
  }

  function changeText(text: string, unit: WeightUnit) {
    if (unit === 'oz') return enter({ ...texts, ounces: text });
    if (!splitsWhileTyping) return enter({ ...texts, pounds: text });
    // The pounds keep their decimals until the user leaves the field: "2.2" may be on its way to "2.25".
    const hadDecimals = splitDecimalPounds(texts.pounds) !== null;
    const ounces = splitDecimalPounds(text)?.ounces ?? (hadDecimals ? '' : texts.ounces);
    enter({ pounds: text, ounces });
  }

  function leavePounds() {
    const split = splitDecimalPounds(texts.pounds);
    if (split) enter(split);
  }

  return {
    texts,
    /** Fills the fields, such as with a stored weight, without a call of `onChange`. */
    setTexts,
    clear: () => setTexts(nothing),
    isEmpty: !texts.pounds && !texts.ounces,
    total: weigh(texts),
    /** For the `WeightInput`. */
    input: {
      lbsValue: texts.pounds,
      ozValue: texts.ounces,
      onChangeText: changeText,
      onBlur: leavePounds,
    },
  };
}
