/*
 * Shows the group experience and a scrolling grid of a boss's rewards, which the cells read by
 * index from one array.
 */
namespace Korvane.Town.Guild.GuildRaid;

/// <summary>What landing the catch brings.</summary>
public sealed class MissionRewards : Component
{
    public Text groupExperienceText = null!;
    public InfiniteGridScroll gridScroll = null!;

    CommonItemListContent[] rewards = [];

    public void Setup(int bossId, int groupExperience)
    {
        groupExperienceText.Set(groupExperience);
        // Stored before the grid learns the length, since its cells index into this array.
        rewards = GuildRaidUtility.RewardsOfBoss(bossId);
        gridScroll.Setup(rewards.Length);
    }

    protected override void OnCreated() => gridScroll.Fill<CommonItemListCell>(cell => cell.Setup(rewards[cell.Index]));
}
