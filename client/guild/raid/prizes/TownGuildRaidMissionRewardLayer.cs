/*
 * Opens a dialog once and fills it with the rewards for the boss and group experience given in
 * Properties.
 */
namespace Korvane.Town.Guild.GuildRaid;

public sealed class TownGuildRaidMissionRewardLayer : ViewLayer<TownGuildRaidMissionRewardProperties>
{
    public CommonUniqueDialog dialog = null!;
    public MissionRewards rewards = null!;

    protected override void OnLayerAppearOnce()
    {
        this.OpenUntilClosed(dialog);
        rewards.Setup(Properties.BossId, Properties.GroupExperience);
    }
}
