/*
 * Fills two information dialogs of the Cup from master data, without a request: one lists the
 * points per battle result and per run of wins, the other the bonus per range of places. Both fill
 * their charts before they open the dialog.
 */
using Korvane.Town.Live.Pvp;

namespace Korvane.Town.Live.PvpEx;

public sealed class TownPvpExPointInformationLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public BonusChart resultTypeCategory = null!;
    public BonusChart comboBonusCategory = null!;

    protected override void OnLayerAppearOnce()
    {
        var tables = MasterDataManager.Current;
        resultTypeCategory.Setup(tables.PvpExBattleResultPoint
            .Select(row => (LocalizationText.Get($"PvpExBattleResultType.{row.BattleResultType}"), ToBonusPointText(row.Point))));
        // Sorted, because a step's range ends just before the next step's WinCount.
        var steps = tables.PvpExComboBonus.Select(row => (row.WinCount, row.Point)).OrderBy(step => step.WinCount).ToList();
        // Shorter runs get a line with 0 points. Steps at 3 and 5 become 1, 3 and 5, shown as 1 to
        // 2, 3 to 4, and from 5.
        if (steps is [{ WinCount: > 1 }, ..])
            steps.Insert(0, (1, 0));
        comboBonusCategory.Setup(steps.Select((step, index) =>
            (RangeText(step.WinCount, index + 1 < steps.Count ? steps[index + 1].WinCount - 1 : 0), ToBonusPointText(step.Point))));
        this.OpenUntilClosed(dialog);
    }

    /// <summary>
    /// A to of 0 means that the range has no end, as for the last step.
    /// </summary>
    static string RangeText(int from, int to) =>
        LocalizationText.Format(to == 0 ? "cup.run.from" : from == to ? "cup.run.count" : "cup.run.range", from, to);

    static string ToBonusPointText(int points) => LocalizationText.Format("pvp.points.change", points);
}

public sealed class TownPvpExEarnBonusInformationLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public BonusChart chart = null!;

    protected override void OnLayerAppearOnce()
    {
        chart.Setup(MasterDataManager.Current.PvpExRankingEarnBonus.InForce(row => row.StartPvpExScheduleId, ServerDateTime.Now)
            .OrderBy(row => row.FromRanking)
            .Select(row => BonusChart.EarnBonus(row.FromRanking, row.ToRanking, row.BonusPercentage)));
        this.OpenUntilClosed(dialog);
    }
}
