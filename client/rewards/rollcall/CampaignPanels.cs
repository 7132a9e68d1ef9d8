/*
 * Shows the login bonus cards that are not the monthly sheet. The shared Setup fills background,
 * name and period, lets the subclass show its rewards, and then starts the panel's wait, whose end
 * calls OnShown. One subclass shows the rewards as pooled thumbnails; the other scrolls through
 * the days and toasts the day's rewards in OnShown.
 */
namespace Korvane.Town.LoginBonus;

/// <summary>A card for beginners, for those who have come back, or for a campaign.</summary>
public abstract class CampaignTop : LoginBonusPanel
{
    public UITextureLoader backgroundImage = null!;
    public Text nameText = null!;
    public Node period = null!;
    public Text periodText = null!;

    public void Setup(ICampaignLoginBonus bonus, int day, bool isClose, bool isSkipAnimation)
    {
        backgroundImage.Show(ResourcePaths.Format(PathType.CampaignLoginBonusBackground, bonus.ResourceId, Locale.Current.LanguageShort));
        nameText.Value = bonus.Name;
        // The other cards run from the player's own first or returning day.
        period.SetActive(bonus is CampaignLoginBonusData && !bonus.StartAt.IsDefault() && !bonus.EndAt.IsDefault());
        if (period.ActiveSelf)
            periodText.Format(ServerDateTime.MoveToServerTimeZone(bonus.StartAt), ServerDateTime.MoveToServerTimeZone(bonus.EndAt));
        ShowRewards(bonus, day, isSkipAnimation);
        // With the animation skipped the sound is null, so Begin lets the player go on at once and
        // never calls OnShown. A card looked at that way shows no toast.
        Begin(isSkipAnimation ? null : SeType.CampaignLoginBonus, isClose, () => OnShown(bonus, day));
    }

    protected abstract void ShowRewards(ICampaignLoginBonus bonus, int day, bool isSkipAnimation);

    protected virtual void OnShown(ICampaignLoginBonus bonus, int day) { }
}

public sealed class OneDayCampaignTop : CampaignTop
{
    [Prototype] public LoginBonusRewardThumbnail template = null!;

    ComponentPool Thumbnails => field ??= new(template);

    protected override void ShowRewards(ICampaignLoginBonus bonus, int day, bool isSkipAnimation) =>
        Thumbnails.Show(bonus.Rewards, isSkipAnimation);
}

public sealed class MultiDayCampaignTop : CampaignTop
{
    public InfiniteGridScroll scroll = null!;

    LoginBonusRewardModel[] models = [];

    protected override void OnCreated()
    {
        // The base call attaches the handlers of the next and screen buttons; without it the card
        // could not be left by them.
        base.OnCreated();
        scroll.Fill<LoginBonusRewardCell>(cell => cell.Setup(models[cell.Index]));
    }

    protected override void ShowRewards(ICampaignLoginBonus bonus, int day, bool isSkipAnimation)
    {
        // Rewards that have not started yet are left out. On day 3 of 7, days 1 and 2 are
        // received, day 3 is received but awaits its stamp if animated, and days 4 to 7 are open.
        models = [..
            from reward in bonus.Rewards
            where ServerDateTime.IsValidStartAt(reward.StartAt)
            orderby reward.Day
            select LoginBonusRewardModel.Of(reward, day) with { AwaitsStamp = reward.Day == day && !isSkipAnimation }];
        scroll.Setup(models.Length);
        scroll.Refresh(isAllCell: true);
        // The number of earlier models is the index of today's first one: on day 3 of a full list
        // it is 2. Counting stays right when days are filtered out or have several rewards, where
        // day minus one would not.
        scroll.ScrollToViewIndex(models.Count(model => model.Day < day), isFitToTop: true);
    }

    protected override void OnShown(ICampaignLoginBonus bonus, int day) => bonus.Rewards.AllWith(reward => reward.Day, day).Toast();
}
