/*
 * Moves a player's progress forward through tutorials, rank caps and patron rewards, and sums up
 * achievements for profiles. Evolve and RewardPatron compare the stored progress with the tables
 * and refuse before they change anything. SignInHandlers uses Achievements too, when it describes
 * the player.
 */
namespace Korvane.Services;

static class ProgressHandlers
{
    public static PlayerTutorialProgressResponse FinishTutorial(PlayerTutorialProgressRequest request, Call call)
    {
        call.Player.TutorialIds.Add(Tables.TutorialAfterSignup.Row(request.tutorial_id).Id);
        return new() { tutorial_id = request.tutorial_id };
    }

    /// <summary>Opens the next rank cap.</summary>
    public static PlayerEvolutionResponse Evolve(PlayerEvolutionRequest request, Call call)
    {
        var player = call.Player;
        // Null when the table has no row for this number of evolutions; the request is then
        // refused.
        var condition = Tables.PlayerRankUpCondition.FirstWith(row => row.CurrentEvolution, player.Evolutions);
        // Takes the last row within reach as the cap, so it relies on the table being in order of
        // rank.
        var cap = Tables.PlayerRank.Last(row => row.EvolutionCount <= player.Evolutions).Rank;
        if (condition is null || player.ClearedScene < condition.StageId || player.Rank < cap)
            throw Refusal.Outdated("The rank cap cannot be opened yet.");
        // Initializers run from left to right, so the old count is read before ++ raises it: 2
        // gives before 2 and after 3.
        return new() { before_evolution_count = player.Evolutions, after_evolution_count = ++player.Evolutions };
    }

    public static VipLevelRewardResponse RewardPatron(VipLevelRewardRequest request, Call call)
    {
        var player = call.Player;
        var (from, to) = (player.RewardedPatronLevel, player.PatronLevel);
        if (to <= from)
            throw new Refusal("Korvane.Vip.NoNewVIPLevelRewardError");
        // The lower end is left out and the upper end counts: from 3 to 5 pays the rows for levels
        // 4 and 5.
        var rewards = Tables.VipLevelReward.Where(row => row.VipLevel > from && row.VipLevel <= to);
        Post.Send(player, call.Now, new("For our patron", "ごひいきさまへ"),
            rewards.Select(row => new Goods(row.ItemType, row.ItemId, row.Quantity)));
        // With the mark raised, a repeated request finds to equal to from and is refused, so no
        // level pays twice.
        player.RewardedPatronLevel = to;
        return new() { from_level = from, to_level = to };
    }

    public static PlayerProfileGetResponse GetProfile(PlayerProfileGetRequest request, Call call) =>
        new() { profile_display_item = Achievements(call.Player) };

    public static PlayerProfileDisplayItem Achievements(Player player, Player? viewer = null)
    {
        var duels = DuelHandlers.Standing(player, viewer);
        return new() { cleared_max_stage_id = player.ClearedScene, pvp_ranking = duels.ranking, pvp_ranking_type = duels.ranking_type };
    }
}

public sealed partial class Player
{
    public int RewardedPatronLevel { get; set; }
}
