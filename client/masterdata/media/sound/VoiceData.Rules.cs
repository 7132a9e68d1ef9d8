/*
 * Resolves the ids of a voice row into its character, cue and sub-units, and builds display texts
 * from them.
 */
namespace MasterData;

public sealed partial class VoiceData
{
    public bool IsValid => ServerDateTime.IsValidStartAt(StartAt);

    /// <summary>
    /// Id 0 skips the lookup and its error log. Only a found row is kept; a null is looked up again
    /// at the next read.
    /// </summary>
    public CharacterData? Character => field ??= CharacterId == 0 ? null : Tables.Character.FirstOrDefaultWithErrorLog(CharacterId);

    public VoiceCueData? VoiceCue => field ??= Tables.VoiceCue.FirstOrDefaultWithErrorLog(VoiceCueId);

    /// <summary>
    /// Ids without a row are dropped, so this can be shorter than the list in SubUnitIds.
    /// </summary>
    public SubUnitData[] SubUnits =>
        field ??= [.. this.ConvertToIntArray(SubUnitIds).Select(id => Tables.SubUnit.FirstOrDefaultWithErrorLog(id)).OfType<SubUnitData>()];

    public bool ContainsSubUnitId(int id) => SubUnits.FirstOrDefault(id) is not null;

    public string GetName() => VoiceCue?.NameLocalizationKey ?? "";

    public string GetDescription() =>
        Character is null ? GetName() : LocalizationText.Format("VoiceDescriptionFormat", Character.Name, GetName());

    public string GetCueName() => VoiceCue?.CueName ?? "";

    public string GetNumber() => VoiceCue?.Number ?? "";

    public bool IsSpecial() => VoiceCue is { IsSpecial: true };
}
