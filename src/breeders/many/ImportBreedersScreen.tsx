import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { RabbitSilhouetteImage } from '#/images/breeders/RabbitSilhouetteImage';
import eventPicture from '#/images/breeders/importevent.png';
import excelPicture from '#/images/breeders/importexcel.png';
import manualPicture from '#/images/breeders/importmanual.png';
import { BackArrowIcon } from '#/images/icons/BackArrowIcon';
import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { KeyboardScroll } from '#/ui/forms/KeyboardScroll';
import { IconHeader } from '#/ui/headers/IconHeader';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { BreederDataFields } from '#/ui/tables/breederChoices';
import { useBreederImport } from './useBreederImport';
import { whenInFront } from './whenInFront';

/** The ways to add a whole herd: from a file of another program, from a spreadsheet, or by hand. */
export function ImportBreedersScreen({ navigation }: ScreenProps<'ImportBreeders'>) {
  const { names, isImporting, importFile } = useBreederImport((breederData) =>
    whenInFront(navigation, () =>
      navigation.navigate('CreateBreedersStack1', {
        selectedFields: [...BreederDataFields],
        breedersCount: breederData.length,
        breederData,
      }),
    ),
  );

  return (
    <MasterView style={styles.screen}>
      <IconHeader
        leftIcon={<BackArrowIcon size={40} />}
        leftIconPress={navigation.goBack}
        leftIconText="Back"
        title="Add Many"
      />
      <KeyboardScroll contentContainerStyle={styles.cards}>
        <View style={[styles.card, styles.introduction]}>
          <View style={styles.rabbit}>
            <RabbitSilhouetteImage />
          </View>
          <View style={styles.beside}>
            <Title>Quillmere Breeders</Title>
            <AppText style={styles.text}>
              Breeders are the production rabbits in your rabbitry.Add your breeders to Quillmere to begin
              tracking their performance.
            </AppText>
          </View>
        </View>
        <WayCard
          picture={eventPicture}
          text="If you use Evans Software, you can import those pedigrees here. Click the button to upload an HTML Pedigree (.htm) file."
          title="Import from Evans"
        >
          <RadiusButton
            {...buttonLook}
            isProgress={isImporting}
            progressText="Please Wait"
            title={`Import Evans File ${names.evans}`.trim()}
            onPress={() => importFile('evans')}
          />
        </WayCard>
        <WayCard
          picture={excelPicture}
          text="Quillmere can import CSV files with Breeder information. Download this Example File and enter your breeder data."
          title="Import from CSV"
        >
          <RadiusButton
            {...buttonLook}
            isProgress={isImporting}
            progressText="Please Wait..."
            title={`Import CSV File ${names.csv}`.trim()}
            onPress={() => importFile('csv')}
          />
        </WayCard>
        <WayCard
          picture={manualPicture}
          text="Use this spreadsheet to enter your exisiting breeders quickly.  Select your fields, enter the data, and click save at the bottom."
          title="Enter manually"
        >
          <RadiusButton
            {...buttonLook}
            title="Enter manually"
            onPress={() => navigation.navigate('AddManyBreeders')}
          />
        </WayCard>
      </KeyboardScroll>
    </MasterView>
  );
}

type WayCardProps = { picture: ImageSourcePropType; title: string; text: string; children: ReactNode };

function WayCard({ picture, title, text, children }: WayCardProps) {
  return (
    <View style={styles.card}>
      <Image resizeMode="cover" source={picture} style={styles.picture} />
      <View style={styles.content}>
        <Title>{title}</Title>
        <AppText style={styles.text}>{text}</AppText>
        {children}
      </View>
    </View>
  );
}

function Title({ children }: { children: string }) {
  return (
    <View accessible role="heading">
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.title}>
        {children}
      </AppText>
    </View>
  );
}

const buttonLook = { fontSize: 17, radius: 7, style: { marginTop: 8 } };

const styles = StyleSheet.create({
  screen: { backgroundColor: palette.ground },
  cards: { alignSelf: 'center', gap: 16, width: '100%', maxWidth: 700, padding: 16, paddingBottom: 32 },
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: palette.white },
  introduction: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  rabbit: { width: '36%', maxWidth: 152, aspectRatio: 152 / 184 },
  beside: { flex: 1, gap: 8 },
  picture: { width: '100%', height: 200 },
  content: { gap: 8, padding: 16 },
  title: { fontSize: 20, color: palette.text },
  text: { fontSize: 15, lineHeight: 21, color: palette.softText },
});
