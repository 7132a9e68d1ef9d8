namespace MasterData;

public static class RaidRankingEventTermExtensions
{
    /// <summary>The term that is running; its end instant no longer belongs to it. Null before, between and after the terms.</summary>
    public static RaidRankingEventTermData? FindTermFromNow(this RaidRankingEventTermData[] self, int raidId)
    {
        var now = ServerDateTime.Now;
        if (self.FirstOrDefault(term => term.RankingEventId == raidId && term.StartAt <= now && now < term.EndAt) is { } running)
            return running;
        if (MasterDataManager.Current.RaidRankingEvent.FirstOrDefault(raidId) is not { } rankingEvent)
            Log.ErrorOnce($"レイドランキングID:{raidId}のマスターデータがありません");
        else if (!ServerDateTime.IsValidEndAt(rankingEvent.PhysicalRewardEndAt))
            Log.ErrorOnce($"期間内のID:{raidId}のマスターデータがありません");
        return null;
    }
}
