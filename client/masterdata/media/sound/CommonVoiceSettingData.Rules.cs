namespace MasterData;

public sealed partial class CommonVoiceSettingData
{
    /// <summary>None while the row's condition fails.</summary>
    public int[] OfferedCueIds(int? argument) =>
        Tables.OfferCues(VoiceConditionId, argument, Voice1Id, Voice2Id, Voice3Id, Voice4Id, Voice5Id);
}
