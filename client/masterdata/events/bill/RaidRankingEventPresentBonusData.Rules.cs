namespace MasterData;

public sealed partial class RaidRankingEventPresentBonusData
{
    public bool IsSufficientItem => ItemType.ToPossession(ItemId) >= ItemQuantity;

    /// <summary>
    /// The cast drops the fraction: 0.5 gives 50, and 0.125 gives 12.
    /// </summary>
    public int DropUpRatePercentage => (int)(DropUpRate * 100);
}
