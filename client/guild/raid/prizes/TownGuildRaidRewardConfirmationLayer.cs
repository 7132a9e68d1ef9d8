/*
 * Brings three tabs of prizes together in one dialog. The mission gauge and rewards are filled
 * once on appearing, the ranking tab each time it is opened, and damageTab fills itself from its
 * own OnStart.
 */
namespace Korvane.Town.Guild.GuildRaid;

/// <summary>All that the Big Catch can bring: for landing it, for places, and in boxes.</summary>
public sealed class TownGuildRaidRewardConfirmationLayer : ViewLayer<TownGuildRaidRewardConfirmationProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text groupName = null!;
    public MissionGauge missionGauge = null!;
    public MissionRewards missionRewards = null!;
    public RewardRankingTab rewardRankingTab = null!;
    public DamageTab damageTab = null!;

    public enum Tab { Mission, RankingReward, Damage }

    protected override void OnLayerAppearOnce()
    {
        // Added before the dialog opens, so that a tab event raised on opening is heard. Standings
        // are requested only once the ranking tab is opened.
        dialog.OnTabChanged.AddListener((index, isOpen) =>
        {
            if (isOpen && (Tab)index == Tab.RankingReward)
                rewardRankingTab.Setup(Properties.ScheduleId);
        });
        this.OpenUntilClosed(dialog);
        groupName.Value = Properties.GroupName;
        missionGauge.Setup(Properties.BossDamage, Properties.BossHp);
        missionRewards.Setup(Properties.BossId, Properties.GroupExperience);
    }
}
