/*
 * Works out what a player has earned and posts it. SendEveningPrizes pays for the squares that
 * Evening.Award has just put in SiteIds and for points reached; SendWeeklyPrize pays for the
 * guild's place. Both turn reward groups into goods through GoodsOf and hand them to Send.
 */
namespace Korvane.Services;

// All prizes come by post, and only to a player who has lined up.
sealed partial class Festival
{
    static readonly Words ForSquares = new("For the places your guild lit in the evening.", "その夜ギルドが灯した場所のお礼です。");
    static readonly Words ForPoints = new("For your Festival Points.", "まつり点のごほうびです。");
    static readonly Words ForTheWeek = new("For your guild's week at the Square Festival.", "広場まつり、ギルドの一週間の成績のごほうびです。");

    int SeasonId => Hours.Season?.Id ?? 0;

    IEnumerable<GvgAchievementRewardData> EarnedPrizes
    {
        get
        {
            var (season, points) = (SeasonId, State.OwnPoints);
            var sets = Tables.GvgAchievementReward.Where(row => row.StartSeasonId <= season).GroupBy(row => row.StartSeasonId);
            // The newest set that has begun counts: with sets from seasons 1 and 4, season 3 uses
            // set 1. MaxBy gives null if there is none.
            return sets.MaxBy(set => set.Key)?.Where(row => row.AchievementPoint <= points) ?? [];
        }
    }

    public void SendEveningPrizes(BattleGroup group, Random dice)
    {
        if (State.Entries.Count == 0 || group.GuildOf(State.GuildId) is not { } guild)
            return;
        var rewards = guild.SiteIds.Select(id =>
            Tables.GvgSiteReward.Where(row => row.SiteId == id && row.StartSeasonId <= SeasonId).MaxBy(row => row.StartSeasonId));
        Send(ForSquares, rewards.SelectMany(row => GoodsOf(row?.RewardGroupId ?? 0, dice)));

        foreach (var row in EarnedPrizes)
        {
            // Add is false for a prize already had, so it comes once until BeginSeason clears
            // PrizeIds.
            if (State.PrizeIds.Add(row.Id))
                Send(ForPoints, GoodsOf(row.RewardGroupId, dice));
        }
    }

    /// <summary>
    /// BeginDay calls this before it moves State.Day, so SeasonId and WeekNumber are still those of
    /// the week being paid.
    /// </summary>
    void SendWeeklyPrize()
    {
        // Whoever has changed guilds since is paid for the one that they played for.
        var guildId = State.PlayedFor;
        if (GroupOf(guildId) is not { } played)
            return;
        var place = Places(played.Guilds, guild => guild.WeekPoints).First(row => row.Item.Id == guildId).Place;
        // Relies on rows in order of StartSeasonId; before the first of them, row 0 serves.
        var set = Tables.GvgWeeklyReward.LastOrDefault(row => row.StartSeasonId <= SeasonId) ?? Tables.GvgWeeklyReward[0];
        var prize = Tables.GvgWeeklyRewardDetail.FirstOrDefault(row =>
            row.WeeklyRewardId == set.Id && row.GuildClassType == State.Leagues[guildId] && row.Rank == place);
        if (prize is null)
            return;
        var stubs = Tables.GvgWeeklyCharacterBonusReward.Where(row => row.SeasonId == SeasonId && row.WeekNumber == Hours.WeekNumber)
            .Select(row => new Goods(row.ItemType, row.ItemId, prize.CharacterBonusRewardQuantity));
        Send(ForTheWeek, GoodsOf(prize.RewardGroupId, new(State.Day.GameDate.DayNumber)).Concat(stubs));
    }

    /// <summary>
    /// Goods of one kind are merged: 2 and 3 of an item go out as 5.
    /// </summary>
    void Send(Words message, IEnumerable<Goods> goods) => Post.Send(player, now, message, goods
        .GroupBy(one => (one.Type, one.Id))
        .Select(same => new Goods(same.Key.Type, same.Key.Id, same.Sum(one => one.Quantity))));

    /// <summary>
    /// Lazy: the dice are rolled while the goods are read, so reading them twice would draw again.
    /// </summary>
    static IEnumerable<Goods> GoodsOf(int rewardGroupId, Random dice)
    {
        foreach (var part in Tables.GvgRewardGroup.Where(row => row.RewardGroupId == rewardGroupId))
        {
            foreach (var row in part.FixedRewards)
                yield return new(row.ItemType, row.ItemId, row.Quantity);
            var lots = Tables.GvgLotRewardSetting.AllWith(row => row.RewardDetailGroupId, part.RewardDetailGroupId);
            if (!part.IsFixedReward && dice.Draw(lots, row => row.Weight).RewardDetail is { } drawn)
                yield return new(drawn.ItemType, drawn.ItemId, drawn.Quantity);
        }
    }
}
