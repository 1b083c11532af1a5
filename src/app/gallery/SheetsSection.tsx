import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { DatePicker } from '@/components/forms/datePicker/DatePicker';
import { Loader } from '@/components/Loader';
import { Overlay } from '@/components/overlays/Overlay';
import { SlideUpModal } from '@/components/SlideUpModal';
import type { DateValue } from '@/shared/dates/dates';
import { text } from '@/shared/theme/theme';
import { Sample } from './Sample';

export function SheetsSection() {
  const [from, setFrom] = useState<DateValue>();
  const [to, setTo] = useState<DateValue>();
  const [isSheetShown, setIsSheetShown] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const range = { startingDay: from, endingDay: to };

  useEffect(() => {
    if (!isLoading) return;
    const loaded = setTimeout(() => setIsLoading(false), 2000);
    return () => clearTimeout(loaded);
  }, [isLoading]);

  return (
    <>
      <Sample name="A range of dates">
        <View style={{ gap: 15 }}>
          <DatePicker {...range} labelText="From" placeholder="From" handleSelectedDate={setFrom} />
          <DatePicker {...range} labelText="To" placeholder="To" handleSelectedDate={setTo} />
        </View>
      </Sample>
      <Sample name="A sheet; the back key, Escape and a press beside it close it">
        <Button text="Show the sheet" width="100%" onPress={() => setIsSheetShown(true)} />
        <SlideUpModal
          show={isSheetShown}
          label="Sending"
          height={250}
          onOuterClick={() => setIsSheetShown(false)}
        >
          <Text style={text.title.tertiary.dark}>Sending</Text>
          <DatePicker placeholder="A date from here" handleSelectedDate={setFrom} />
        </SlideUpModal>
      </Sample>
      <Sample name="The loader, for two seconds">
        <Button text="Load" width="100%" onPress={() => setIsLoading(true)} />
        {isLoading && (
          <Overlay label="Loader">
            <Loader toggleSpinner toggleSpinnerText="One moment please" />
          </Overlay>
        )}
      </Sample>
    </>
  );
}
