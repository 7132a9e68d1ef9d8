/*
 * Builds the balloon's text from a switching lineup's scenario, a text key with optional step
 * numbers, or a rank-up detail. The two sources that count something go through Counted, which
 * also picks the singular wording.
 */
namespace Korvane.Town.Gacha;

/// <summary>What a gacha promises, in the balloon above its buttons.</summary>
public sealed class BalloonModel
{
    public BalloonModel(GachaSwitchingGachaLineupScenario scenario)
    {
        // Free text is tested first, so such a scenario never has its item examined.
        var kind = scenario switch
        {
            { is_freetext: true } => "Free",
            { item_entity.ItemType: ItemType.equipment_fragment } => "EquipmentFragment",
            { item_entity.ItemType: ItemType.sub_unit_fragment } => "SubUnitFragment",
            _ => "Item",
        };
        object what = scenario.is_freetext ? scenario.freetext : scenario.item_entity.quantity;
        Message = Counted($"GachaButtonGroup-BalloonMessage-Switching-{kind}", scenario.remaining_count, what);
    }

    public BalloonModel(string appealTextKey, int nowStepNumber = 0, int maxStepNumber = 0, int currentLapCount = 0)
    {
        // The second lookup runs only when Find returns null.
        Message = LocalizationText.Find(appealTextKey) ?? LocalizationText.GetFromObjects(appealTextKey);
        (NowStepNumber, MaxStepNumber, CurrentLapCount) = (nowStepNumber, maxStepNumber, currentLapCount);
    }

    /// <summary>
    /// With 10 tiers and 9 played the count is 1, and a rate of 0.5 is passed as 50.
    /// </summary>
    public BalloonModel(GachaRankupGachaDetail detail) => Message =
        Counted("GachaButtonGroup-RankupGacha-BalloonText", detail.tier_count - detail.played_count, detail.pickup_appearance_rate * 100);

    public string Message { get; }
    public int NowStepNumber { get; }
    public int MaxStepNumber { get; }
    public int CurrentLapCount { get; }

    /// <summary>
    /// Zero and negative counts take the -One key too.
    /// </summary>
    static string Counted(string key, int count, object what) => LocalizationText.Format(count < 2 ? $"{key}-One" : key, count, what);
}
