namespace Korvane.Network.Apis;

public partial class PlayerPlayer
{
    // The next rank needs an evolution first, or there is none.
    bool isAtRankBorder;

    public int Rank => rank;
    public long BeforeExp { get; private set; }
    public long AfterExp { get; private set; }
    public long CurrentRankTotalExp { get; private set; }

    /// <summary>At the highest rank, the same as <see cref="CurrentRankTotalExp"/>.</summary>
    public long NextRankTotalExp { get; private set; }

    /// <summary>How far the bar to the next rank is filled; full at the highest rank.</summary>
    public float AmountNextRank =>
        NextRankTotalExp > CurrentRankTotalExp ? (float)(exp - CurrentRankTotalExp) / (NextRankTotalExp - CurrentRankTotalExp) : 1;

    /// <summary>The first rank that needs another evolution, or 0.</summary>
    public int CurrentMaxRank
    {
        get
        {
            var row = MasterDataManager.Current.PlayerRank.FirstOrDefault(row => row.EvolutionCount > evolution_count);
            if (row is null)
                Log.Info("これ以上の上限解放は存在しません。");
            return row?.Rank ?? 0;
        }
    }

    /// <summary>The highest rank before the next evolution; below 0 if there is none to come.</summary>
    public int RankCap => CurrentMaxRank - 1;

    /// <summary>Setting it lets experience that was held back at the border raise the rank.</summary>
    public int EvolutionCount
    {
        get => evolution_count;
        set
        {
            evolution_count = value;
            UpdateExp(exp);
        }
    }

    public PlayerRankUpConditionData? EvolutionCondition => MasterDataManager.Current.PlayerRankUpCondition.FirstOrDefault(evolution_count);

    public bool IsEvolutionStageCleared =>
        EvolutionCondition is { } condition
        && MasterDataManager.Current.ProduceStage.FirstOrDefault(condition.StageId) is { IsCleared: true };

    public bool IsMaxEvolution() => !MasterDataManager.Current.PlayerRank.Any(row => row.EvolutionCount == evolution_count + 1);

    public bool IsEvolutionReady() => isAtRankBorder && !IsMaxEvolution() && IsEvolutionStageCleared;

    public void UpdateExpBeforeAfter(long before, long after)
    {
        (BeforeExp, AfterExp) = (before, after);
        UpdateExp(after);
    }

    /// <summary>Raises the rank as far as the experience reaches. With 0 or less it only works out the bounds of the rank.</summary>
    public void UpdateExp(long updateExp)
    {
        RankUp(rank);
        if (updateExp <= 0)
            return;

        exp = updateExp;
        var rankBefore = rank;
        while (exp >= NextRankTotalExp && !isAtRankBorder)
            RankUp(++rank);
        if (rank > rankBefore)
            Broker.Default.Publish(new PlayerRankUpMessage(rankBefore, rank));
    }

    void RankUp(int updateRank)
    {
        var ranks = MasterDataManager.Current.PlayerRank;
        var next = ranks.FirstOrDefault(row => row.Rank == updateRank + 1);
        CurrentRankTotalExp = ranks.Where(row => row.Rank <= updateRank).Sum(row => (long)row.DiffFromPrevExp);
        NextRankTotalExp = CurrentRankTotalExp + (next?.DiffFromPrevExp ?? 0);
        isAtRankBorder = next is null || next.EvolutionCount > evolution_count;
    }
}
