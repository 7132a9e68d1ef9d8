/*
 * Shows the day's plate large, with an entrance timeline. Setup keeps the node transparent while
 * the picture loads; the load callback then reveals it, starts the panel's wait and plays the
 * timeline. Clicks count only after that wait.
 */
namespace Korvane.Town.LoginBonus;

/// <summary>A card whose reward of the day is a plate, shown large. The first click ends its entrance, the second goes on.</summary>
public sealed class StillLoginBonusTop : LoginBonusPanel
{
    public Timeline timeline = null!;
    public UITextureLoader stillImage = null!;
    public Text numberText = null!;
    public Text nameText = null!;

    public void Setup(ICampaignLoginBonus bonus, int day, bool isClose, bool isSkipAnimation)
    {
        if (Array.Find(bonus.Rewards, row => row.Day == day && row.ItemType == ItemType.still) is not { } reward)
        {
            Log.Error($"[{bonus.Name}]はスチルログインボーナスなので{day}日目をスチルで報酬設定してください!!");
            // Without a plate for the day the panel goes on at once, so the sequence does not halt
            // here. The base method is called directly to pass by the timeline check below.
            base.OnClickNext();
            return;
        }
        Node.Alpha = 0;
        numberText.Format(day);
        nameText.Value = bonus.Name;
        var path =
            ResourcePaths.Format(PathType.Still, MasterDataManager.Current.Photo.FirstOrDefaultWithErrorLog(reward.ItemId)?.ResourceId);
        stillImage.LoadRawAsset(path, callbackWithError: _ =>
        {
            Node.Alpha = 1;
            Node.SetState("portrait", stillImage.IsPortraitOrientation);
            // Begun in the callback, so the minimum time runs from when the picture is visible and
            // not from the request.
            Begin(isSkipAnimation ? null : SeType.StillLoginBonus, isClose);
            timeline.Play();
            if (isSkipAnimation)
                timeline.Time = timeline.Duration;
        });
    }

    protected override void OnClickNext()
    {
        if (timeline.IsPlaying)
            timeline.Time = timeline.Duration;
        else
            base.OnClickNext();
    }
}
