namespace MasterData;

public sealed partial class CommonVoiceSettingData
{
    /// <summary>Adds the row's cues, unless its condition fails.</summary>
    public void OfferTo(HashSet<int> cueIds, int? argument) =>
        cueIds.Offer(VoiceConditionId, argument, Voice1Id, Voice2Id, Voice3Id, Voice4Id, Voice5Id);
}
