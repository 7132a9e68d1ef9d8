/*
 * Fills a bonus cell, a grid of rewards and a line of helper answers on start, and offers two
 * actions: showing a node and deleting the badge records of four managers. The bonus cell starts
 * out cleared and turns to received when its message arrives.
 */
using Korvane.Common.Charge;
using Korvane.Common.Help;
using Korvane.Town.Live.GameEvent;
using Korvane.Town.Mission;
using Korvane.Town.Shop;
using Korvane.Town.StageUpPass;

namespace Pellox.Development;

/// <summary>Owns the small cells and helpers that no screen uses at present.</summary>
public sealed class GalleryOdds : Component
{
    const int Packs = 3, RewardsShown = 12;
    const string SamplePath = "Sounds/BGM/home", SampleDevice = "iPad11,6";

    public ChargeRewardCell packBonus = null!;
    public InfiniteGridScroll rewards = null!;
    public Text answersText = null!;
    public Node shortClose = null!;

    public void ShowShortClose(bool isShown) => shortClose.SetActive(isShown);

    public void ForgetBadges()
    {
        ShopBadgeManager.DeleteBadgeInfos();
        HelpBadgeManager.DeleteBadgeInfos();
        StageUpPassBadgeManager.Load().DeleteBadgeInfos();
        ComponentLocator.Get<GameEventBadgeManager>().DeleteBadgeInfos();
        this.ShowLocalizedToast("gallery.odds.forgotten");
    }

    protected override void OnStart()
    {
        var bonus = new ChargePackBonusInfo(
            1, LocalizationText.Get("gallery.odds.pack"), Packs, Packs, RewardStateType.Cleared, [new(ItemType.hime, 0, 300)]);
        packBonus.OnUpdate(bonus);
        // The message's content is ignored. The with expression makes a changed copy, so the
        // cleared bonus stays as it was.
        Broker.Default.Subscribe<ChargePackBonusOnReceiveMessage>(
            _ => packBonus.OnUpdate(bonus with { CurrentState = RewardStateType.Received })).AddTo(this);

        // Keeps one row for each pair of item type and id, twelve at the most, so that no reward
        // shows twice. The list is made once, as the cells pick from it by index.
        var rows = MasterDataManager.Current.MissionReward.DistinctBy(row => (row.ItemType, row.ItemId)).Take(RewardsShown).ToList();
        rewards.Fill<MissionLimitedRewardCell>(cell => cell.Setup(rows[cell.Index]));
        rewards.Setup(rows.Count);

        answersText.Value = LocalizationText.Format("gallery.odds.answers",
            SamplePath, JasracUtility.IsCountTarget(SamplePath), SampleDevice, DeviceChecker.GetSpecIOS(SampleDevice));
    }
}
