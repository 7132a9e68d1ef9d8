namespace Korvane.Town.Gacha;

/// <summary>A poster in a list of which one is chosen.</summary>
public abstract class GachaPosterCell : InfiniteGridCell
{
    public CommonBanner banner = null!;
    public Text titleText = null!;
    public CommonBadge badge = null!;

    /// <summary>Not for the poster that is chosen already.</summary>
    protected abstract void OnClick();

    protected override void OnCreated()
    {
        base.OnCreated();
        banner.Button.OnClickUp.AddListener(() =>
        {
            if (!banner.Button.IsOn)
                OnClick();
        });
    }

    protected void Show(string title, string picturePath, DateTimeOffset endAt, bool isSelected, bool hasBadge)
    {
        titleText.Value = title;
        banner.Button.IsOn = isSelected;
        banner.SetupTextureLoader(picturePath);
        banner.RemainingTimeGo.SetActive(false);
        if (!endAt.IsDefault())
            banner.SetupRemainingTime(endAt);
        badge.SetActive(hasBadge);
    }
}
