namespace MasterData;

public sealed partial class PvpExBonusSubUnitData
{
    public SubUnitData? SubUnit => field ??= Tables.SubUnit.FirstOrDefaultWithErrorLog(SubUnitId);

    /// <summary>Whether now lies in those weeks of the bonus, counted from 1.</summary>
    public bool IsValidWith(int startWeekNum, int endWeekNum)
    {
        var week = Math.Floor((ServerDateTime.Now - StartAt).TotalDays / 7) + 1;
        return startWeekNum <= week && week <= endWeekNum;
    }
}
