import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';

/** Android's own dialog for choosing a day; null when the user leaves it. Other systems have none. */
export function askSystemForDay(start: Date, earliest: Date): Promise<Date | null> {
  return new Promise((resolve, reject) => {
    DateTimePickerAndroid.open({
      mode: 'date',
      value: start,
      minimumDate: earliest,
      onValueChange: (_, day) => resolve(day),
      onDismiss: () => resolve(null),
      onError: reject,
    });
  });
}
