/*
 * Turns itself on or off from two sources, the home data and the list of events, whichever was
 * updated last. A click leads to the boss's screen or to the contest list.
 */
using Korvane.Town.Live.GameEvent;

namespace Korvane.Common.GlobalMenu;

/// <summary>Others are looking for company against the Deep-Sea Guest.</summary>
public sealed class GameEventRecruitTag : BaseLiveButtonTag
{
    public CommonPushButton button = null!;

    protected override void OnCreated()
    {
        button.OnClickUp.AddListener(OnClickButton);
        On<UpdateHomeEntity>(() => Follow(Home?.HasRaidBossCoop));
        On<UpdateGameEventListEntity>(() => Follow(EntityRepository.GetOrNull<GameEventEntity>()?.AnyRecruitingForRaidBoss()));
    }

    void Follow(bool? isRecruiting)
    {
        // Null means that the source is not stored, which says nothing about recruiting, so the
        // tag stays as it was. The same holds while the raid is locked.
        if (isRecruiting is { } wanted && CommonStageLock.IsUnlocked(GameEventConstants.RaidBossLockKey))
            IsActive = wanted;
    }

    static void OnClickButton()
    {
        if (MasterDataManager.Current.RaidBoss.FirstOrDefault(row => row.IsWithinPeriod) is not { } boss)
            return;
        // A boss not yet announced, but within its battle period, goes through the contest list,
        // where its encounter can be played first.
        if (RaidBossEncount.WasAnnounced(boss.Id) || !boss.IsWithinBattlePeriod)
            BattleButtonRaid.ReplaceByEventTop(GameEventTopProperties.OfRaidBoss(boss.Id));
        else
            Publish(new OpenBattleListMessage(IsOpen: true));
    }
}
