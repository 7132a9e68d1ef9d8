/*
 * Turns recorded takes into cue sheets and banks and adds them to the content. Declare takes
 * scores, effects and voices in turn. Music and voices pass through DeclareSheet, which adds a
 * sheet and a file for each bank that its takes name, while effects go through EffectSheet and
 * announcements straight to Pack. Pack ties the function that records and writes to the strings
 * that identify its result.
 */
using Korvane.Engine;
using Korvane.Studio;
using Pellox.Sound;

namespace Korvane.Content;

/// <summary>Packs what the studio records into cue sheets: one for each piece, one for each performer, one for all effects.</summary>
sealed class SoundStep : IContentStep
{
    public const string Folder = "content/sounds";

    /// <summary>The music that effects must stand out of: what is heard most, and what is densest.</summary>
    static readonly string[] MaskingPieces = ["home", "battle", "boss"];

    /// <summary>
    /// Part of each key that Pack builds, so a change to this step or to the sheet writer changes
    /// the key even when the takes stay the same.
    /// </summary>
    static readonly string Packing = Sources.Hash("content/builder/steps/SoundStep.cs", "engine/sound/CueSheetFile.cs");

    public void Declare(ContentSet content)
    {
        var mix = Sources.ReadText($"{Folder}/mix.json");
        content.AddRaw("Sounds/Settings" + SoundManager.GlobalSettingsExtension, Product.Of(mix));

        var pieces = Sources.In($"{Folder}/scores")
            .ConvertAll(file => Take.OfScore(Path.GetFileNameWithoutExtension(file), Sources.ReadText(file)));
        foreach (var piece in pieces)
            DeclareSheet(content, "Sounds/BGM", piece.Name, [piece]);
        content.AddRaw("Sounds/Se/Se" + CueSheet.Extension, EffectSheet(pieces.FindAll(piece => MaskingPieces.Contains(piece.Name)), mix));

        var cast = new VoiceCast();
        foreach (var (name, takes) in cast.Banks())
            DeclareSheet(content, "Sounds/Voice", name, takes);
        content.AddBuiltIn(
            SoundManagerExtentions.BuiltinSheetPath + CueSheet.Extension, Pack(cast.Announcements(), CueSheetFile.WriteSheet));
    }

    public static void DeclareSheet(ContentSet content, string folder, string name, List<Take> takes)
    {
        content.AddRaw($"{folder}/{name}{CueSheet.Extension}", Pack(takes, CueSheetFile.WriteSheet));
        foreach (var bank in takes.Select(take => take.Bank).Distinct())
        {
            // Takes in OwnBank go to a file named after the sheet; other banks keep their own
            // name.
            content.AddRaw(
                $"{folder}/{(bank == CueSheetFile.OwnBank ? name : bank)}{CueSheet.BankExtension}",
                Pack(takes, cues => CueSheetFile.WriteBank(cues, bank), bank));
        }
    }

    static Product EffectSheet(List<Take> music, string mix)
    {
        var effects = Effect.ReadAll(Sources.ReadText($"{Folder}/effects.txt"));
        var takes = effects.ConvertAll(Take.Of);
        var sheet = Pack(takes, CueSheetFile.WriteSheet);
        // Mix and music do not alter the bytes, but they enter the masking check, so the key holds
        // them beside the sheet's own.
        return Product.Cached(
            () =>
            {
                var bytes = sheet.Make();
                var masking =
                    new EffectMasking(music.Select(piece => piece.Recording), RecordJson.Stored.Read<MixSettings>(mix)!.musicLevel);
                // ConvertAll kept the order, so each effect meets its own take.
                foreach (var (_, take) in effects.Zip(takes).Where(pair => !pair.First.IsEndless))
                    masking.Check(take.Name, take.Recording);
                return bytes;
            },
            [sheet.Key, mix, .. music.Select(piece => piece.Key)]);
    }

    /// <summary>
    /// The form keeps apart the keys of a sheet and a bank made from the same takes.
    /// </summary>
    static Product Pack(List<Take> takes, Func<CueSource[], byte[]> write, string form = "sheet") => Product.From(
        () => write(Take.Record(takes)),
        [Packing, form, .. takes.Select(take => $"{take.Name} {take.Bank} {take.Key}")]);
}
