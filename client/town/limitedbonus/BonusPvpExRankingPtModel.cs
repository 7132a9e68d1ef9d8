namespace Korvane.Town.LimitedBonus;

/// <summary>A row of units with the same bonus. The first row of each bonus has a title.</summary>
public sealed record BonusPvpExRankingPtModel(PvpExPointBonusUnit[] BonusUnits, bool HasTitle)
{
    public float BonusPercentage => BonusUnits[0].BonusPoint.BonusPercentage;

    /// <summary>The highest bonus first, and its units by their reading.</summary>
    public static BonusPvpExRankingPtModel[] RowsOf(IEnumerable<PvpExPointBonusUnit> units, int unitsInRow) =>
    [
        .. units.GroupBy(unit => unit.BonusPoint.BonusPercentage).OrderByDescending(group => group.Key).SelectMany(group => group
            .OrderBy(unit => unit.SubUnitAvatar.Character?.Phonetic ?? "", ReadingComparer.Instance)
            .ThenBy(unit => unit.SubUnitAvatar.WearableSubUnitId)
            .Chunk(unitsInRow)
            .Select((row, index) => new BonusPvpExRankingPtModel(row, HasTitle: index == 0))),
    ];
}
