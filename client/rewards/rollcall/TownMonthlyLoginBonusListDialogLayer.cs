/*
 * Opens a dialog with two tabs: this month's daily rewards with a count gauge, and the campaign
 * cards whose period is running. The layer sets up the campaign tab, then the month tab if this
 * month has data. Both tabs fill their scroll by cell index from an array fixed at Setup. The
 * month tab redraws itself on a CompensatedMessage, and a click on a campaign cell pushes
 * TownLoginBonus with that cell's card.
 */
using static Korvane.Town.LoginBonus.RollCallExtensions;

namespace Korvane.Town.LoginBonus;

/// <summary>The whole month, and every card that the player has.</summary>
public sealed class TownMonthlyLoginBonusListDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public MonthlyLoginBonusListTab monthlyLoginBonusListTab = null!;
    public CampaignLoginBonusTab campaignLoginBonusTab = null!;
    public CommonPushButton helpButton = null!;

    protected override void InitializeOnce()
    {
        Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
        this.OfferCompensation();
        helpButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("CommonHelpDialog", new CommonHelpDialogProperties { TopViewName = View!.Name }));
    }

    protected override void OnLayerEnter() => Bonuses.UpdateMonthlyLoginBonusListBadgeInfo();

    protected override void OnLayerAppearOnce()
    {
        this.OpenUntilClosed(dialog);
        campaignLoginBonusTab.Setup();
        if (LoginBonusMonthlyLoginBonus.FindThisMonth() is { } month)
            monthlyLoginBonusListTab.Setup(month);
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties) => this.CompensateIfConfirmed(properties);
}

public sealed class MonthlyLoginBonusListTab : Component
{
    public InfiniteGridScroll scroll = null!;
    public LoginBonusCountGauge loginBonusCountGauge = null!;
    public CommonBadge goTabBadge = null!;

    public void Setup(MonthlyLoginBonusData month)
    {
        // MonthRecord is read each time a cell is filled, not once at Setup, so a later Refresh
        // shows days that have been compensated since.
        scroll.Fill<LoginBonusRewardCell>(cell => cell.Setup(LoginBonusRewardModel.Of(month.DailyRewards[cell.Index], MonthRecord)));
        scroll.Setup(month.DailyRewards.Length);
        // AddTo ties the subscription to this tab, so that it does not outlive the scroll and
        // gauge it redraws.
        Broker.Default.Subscribe<CompensatedMessage>(_ => UpdateUI(month)).AddTo(this);
        UpdateUI(month);
    }

    void UpdateUI(MonthlyLoginBonusData month)
    {
        scroll.Refresh(isAllCell: true);
        loginBonusCountGauge.Setup(month, MonthRecord);
        goTabBadge.SetActive(Bonuses.IsBadgeOn(MonthlyLoginBonusType.normal));
    }
}

public sealed class CampaignLoginBonusTab : Component
{
    public InfiniteGridScroll scroll = null!;
    public Node goEmpty = null!;

    public void Setup()
    {
        // The campaign that ends soonest comes first. One with no end counts as MaxValue and goes
        // last, and for equal ends the higher Priority wins: ends on day 10, unset and day 5 are
        // listed as 5, 10, unset.
        var campaigns = Bonuses.OneDayCampaignLoginBonus.Concat(Bonuses.MultiDayCampaignLoginBonus)
            .OrderBy(card => card.LoginBonus!.EndAt.IsDefault() ? DateTimeOffset.MaxValue : card.LoginBonus.EndAt)
            .ThenByDescending(card => card.LoginBonus!.Priority);
        // Beginner and comeback cards stay ahead of the campaigns, whatever their end or priority.
        ICampaignLoginBonusModel[] all = [.. Bonuses.BeginnerLoginBonus, .. Bonuses.ComebackLoginBonus, .. campaigns];
        // The period is checked once, by server time, when the tab is set up; a card that runs out
        // while the dialog is open stays listed.
        var cards = Array.FindAll(all, card => card.LoginBonus is { } bonus && ServerDateTime.IsValidWith(bonus.StartAt, bonus.EndAt));
        scroll.Fill<CampaignLoginBonusListCell>(cell => cell.Setup(cards[cell.Index]));
        scroll.Setup(cards.Length);
        goEmpty.SetActive(cards is []);
    }
}

public sealed class CampaignLoginBonusListCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public UITextureLoader thumbnail = null!;
    public Text nameText = null!;
    public Text dayText = null!;

    ICampaignLoginBonusModel? model;

    public void Setup(ICampaignLoginBonusModel card)
    {
        // CampaignLoginBonusTab passes in only cards that have bonus data, which is what the
        // null-forgiving operator relies on.
        var bonus = (model = card).LoginBonus!;
        thumbnail.Show(ResourcePaths.Format(PathType.CampaignLoginBonusThumbnail, bonus.ThumbnailId, Locale.Current.LanguageShort));
        nameText.Value = bonus.Name;
        // The cast to int? makes Max return null for an empty reward list instead of throwing, so
        // the total falls back to 0. On day 3 with rewards for days 1, 2 and 7, the text gets 3
        // and 7.
        dayText.Format(card.Day, bonus.Rewards.Max(reward => (int?)reward.Day) ?? 0);
    }

    /// <summary>
    /// The listener is added once and reads model at the click, so a cell that has been set up
    /// again opens the card it shows now.
    /// </summary>
    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
        ViewDirector.Current.Push("TownLoginBonus", new RedisplayCampaignLoginBonusProperties { Model = model }));
}
