/*
 * Draws one poster from a model, in the carousels and on the board alike. OnUpdate keeps the
 * model, because parts are drawn again later without it being passed: the picture when one
 * arrives, the time and lock when the player changes. A click goes to BannerLink unless the rank
 * lock refuses.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>A poster: what kind of thing is on, its name, and for how long.</summary>
public sealed class EventNewsCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public Image picture = null!;
    public Text kindText = null!;
    public Text titleText = null!;
    public Text timeText = null!;
    public RankLock lockPlayerRank = null!;

    GlobalMenuEventNews currentModel = new();

    PosterPictures Pictures => field ??= Node.GetAbove<PosterPictures>()!;
    bool IsEvent => currentModel.BannerType == BannerType.raid_event;

    public void OnUpdate(GlobalMenuEventNews model)
    {
        currentModel = model;
        ShowPicture();
        // A type the enum does not define has no text to look up, so its kind stays empty.
        var kind = Enum.IsDefined(model.BannerType) ? LocalizationText.Get($"menu.poster.{model.BannerType}") : "";
        kindText.Value = model.EventTag is EventTagType.notice or EventTagType.in_opening_period
            ? LocalizationText.Format($"menu.poster.{model.EventTag}", kind)
            : kind;
        titleText.Value = model.Text;
        UpdateTimeAndLock();
    }

    protected override void OnCreated()
    {
        // Arrived does not say which picture came, so each cell looks up its own again.
        Pictures.Arrived += ShowPicture;
        button.OnClickUp.AddListener(OnClickCell);
        Broker.Default.Subscribe<UpdatePlayerEntityMessage>(_ => UpdateTimeAndLock()).AddTo(this);
    }

    /// <summary>
    /// Pictures may outlive the cell and would otherwise go on calling it.
    /// </summary>
    protected override void OnDestroyed() => Pictures.Arrived -= ShowPicture;

    void ShowPicture() => picture.Sprite = Pictures.Of(currentModel.resource_url);

    void UpdateTimeAndLock()
    {
        if (currentModel.id == 0)
            return;
        // Only raid events ask for a rank; other posters are left unlocked.
        var isLocked = IsEvent && lockPlayerRank.Refresh();
        lockPlayerRank.Node.SetActive(isLocked);
        button.IsLocked = isLocked;
        timeText.Value = TimeUtility.GetRemainingTimeString(currentModel.EndAt);
    }

    void OnClickCell()
    {
        if (!(IsEvent && lockPlayerRank.Refuses()))
            BannerLink.Follow(this, currentModel.BannerType, currentModel.param1, currentModel.param2);
    }
}
