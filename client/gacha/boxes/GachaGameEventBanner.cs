/*
 * Shows the event linked to a gacha and locks its poster by rank, stage and battle period. Setup
 * keeps the link only if it is enabled and hides the node otherwise, so a null linkInfo means
 * there is nothing to show. The locks are worked out anew on Setup and on each player entity
 * update. A press publishes the link through TownBroker unless the rank lock refuses it.
 */
using Korvane.Common.GlobalMenu;
using Korvane.Town.Gacha.Messages;

namespace Korvane.Town.Gacha;

/// <summary>The poster of the event that a shared-box gacha belongs to.</summary>
public sealed class GachaGameEventBanner : Component
{
    public CommonBanner banner = null!;
    public Text titleText = null!;
    public Text explainText = null!;
    public RankLock lockPlayerRank = null!;
    public CommonLock raidBossStageLock = null!;

    GachaGameEventLinkInfo? linkInfo;

    public void Setup(GachaGameEventLinkInfo? link)
    {
        linkInfo = link is { IsEnabled: true } ? link : null;
        Node.SetActive(linkInfo is not null);
        if (linkInfo?.BannerRawAssetsPath is { } path)
            banner.SetupTextureLoader(path);
        UpdateGameEventLock();
    }

    protected override void OnCreated()
    {
        Broker.Default.Subscribe<UpdatePlayerEntityMessage>(_ => UpdateGameEventLock()).AddTo(this);
        banner.Button.OnClickUp.AddListener(() =>
        {
            if (linkInfo is not null && !lockPlayerRank.Refuses())
                TownBroker.Current.Publish(new ClickGachaGameEventBannerMessage(linkInfo));
        });
    }

    void UpdateGameEventLock()
    {
        if (linkInfo is null)
            return;
        var gameEvent = linkInfo.RaidType.ToGameEvent(linkInfo.RaidId);
        // An event that is not found counts as not open: its title is empty, the text says ended
        // and the button locks.
        var isOpen = gameEvent is { IsWithinBattlePeriod: true };
        var isRankLocked = lockPlayerRank.Refresh();
        // The rank lock comes first, so the stage lock can show only once the rank is met, and
        // only for a raid_boss link.
        var isStageLocked =
            !isRankLocked && linkInfo.RaidType == RaidType.raid_boss && !CommonStageLock.IsUnlocked(GameEventConstants.RaidBossLockKey);
        raidBossStageLock.Node.SetActive(isStageLocked);
        if (isStageLocked)
            raidBossStageLock.Setup(CommonStageLock.StageName(CommonStageLock.GetUnlockStageNumber(GameEventConstants.RaidBossLockKey)));
        titleText.Value = gameEvent?.Name ?? "";
        explainText.SetLocalizationKey(isOpen ? "gacha.event.open" : "gacha.event.ended");
        banner.Button.IsLocked = isRankLocked || isStageLocked || !isOpen;
    }
}
