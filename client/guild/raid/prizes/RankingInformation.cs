/*
 * Shows one place and its rewards; place 0 takes the hyphen text instead of a number.
 */
namespace Korvane.Town.Guild.GuildRaid;

public sealed class RankingInformation : Component
{
    public Text rankingValueText = null!;
    public List<CommonItemTypeThumbnail> rewardThumbnails = [];

    public void Setup(GuildRaidRankingResult result)
    {
        rankingValueText.Value = LocalizationText.Format(result.ranking == 0 ? "constellation_hyphen" : "ranking.place", result.ranking);
        var rewards = GuildRaidUtility.RewardsOfPlace(result.player_reward_group_id);
        foreach (var (index, thumbnail) in rewardThumbnails.Index())
        {
            // Slots beyond the rewards are hidden: with two rewards and four slots, indexes 0 and
            // 1 show, 2 and 3 do not.
            thumbnail.Node.SetActive(index < rewards.Length);
            if (index < rewards.Length)
                thumbnail.Setup(rewards[index].Type, rewards[index].Id, rewards[index].Quantity, roundQuantity: true);
        }
    }
}
