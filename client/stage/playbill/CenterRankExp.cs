namespace Korvane.Town.Produce;

/// <summary>The way to the next rank, and how long it will take at the present pace.</summary>
public sealed class CenterRankExp : Component
{
    public Gauge gaugeImage = null!;
    public Text rankText = null!;
    public Text lvUpText = null!;

    /// <summary>Minutes up to an hour; from there on whole hours, counting the one that has begun.</summary>
    public static (long Days, long Hours, int Minutes) Estimate(long missingExp, int expAnHour)
    {
        var minutes = (int)MathF.Ceiling(missingExp / (float)expAnHour * 60);
        var hours = missingExp / expAnHour + 1;
        return minutes < 60 ? (0, 0, minutes) : (hours / 24, hours % 24, 0);
    }

    public void Setup(int expAnHour)
    {
        var player = EntityRepository.Get<PlayerEntity>().Player;
        var missingExp = player.NextRankTotalExp - player.exp;
        var nextRank = MasterDataManager.Current.PlayerRank.FirstWith(row => row.Rank, player.Rank + 1);
        var canRise = nextRank?.EvolutionCount <= player.EvolutionCount;
        gaugeImage.Value = player.AmountNextRank;
        rankText.Value = LocalizationText.Format(canRise ? "stage.rank.next" : "stage.rank.held", player.Rank + (canRise ? 1 : 0));
        if (!canRise || expAnHour < 1 || missingExp < 1)
        {
            lvUpText.Value = LocalizationText.Get(Statistics.NoneKey);
            return;
        }
        var (days, hours, minutes) = Estimate(missingExp, expAnHour);
        lvUpText.Format(Part("stage.rank.days", days), Part("stage.rank.hours", hours), Part("stage.rank.minutes", minutes));
    }

    static string Part(string key, long count) => count > 0 ? LocalizationText.Format(key, count) : "";
}
