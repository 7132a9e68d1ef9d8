/*
 * Presents a shared-box gacha by handing its record to the shelf, the images, the event banner and
 * the countdown. Setup starts again at the first performer; after that displayIndex decides who is
 * shown, and Turn moves it, called from outside or by the per-frame timer. A one-second timer
 * refreshes the countdown, which is shown only for a genesis gacha with a next reset.
 */
namespace Korvane.Town.Gacha;

/// <summary>The stage of a shared-box gacha: what is left in the boxes, their performers in turn, and the time until the refill.</summary>
public sealed class GachaSharedBox : Component
{
    public float changeAppealTime = 5;
    public SharedBoxShelf shelf = null!;
    public UITextureLoader imageLoader = null!;
    public UITextureLoader genesisUnitImageLoader = null!;
    public CommonUnitSkeleton unitSkeleton = null!;
    public Node goRestTime = null!;
    public Text restTimeText = null!;
    public GachaGameEventBanner eventBanner = null!;

    GachaSharedBoxGachaDetail detail = new();
    int displayIndex;
    float shownFor;

    /// <summary>
    /// Falls back to 0 without performers, and ChangeAppeal then passes no genesis image.
    /// </summary>
    public int SelectSubUnitId => detail.PickupUnits.ElementAtOrDefault(displayIndex)?.item_id ?? 0;
    public bool IsSkeletonView => unitSkeleton.Node.ActiveSelf;

    public void Setup(GachaSharedBoxGachaDetail shared, string? imageName)
    {
        (detail, displayIndex) = (shared, 0);
        Node.SetState("genesis", detail.IsGenesisGacha);
        shelf.Setup(detail.shared_boxes, detail.IsGenesisGacha);
        imageLoader.ShowOrHide(PathType.LimitedGachaImage, imageName);
        goRestTime.SetActive(detail is { IsGenesisGacha: true, HasNextResetAt: true });
        eventBanner.Setup(detail.IsGenesisGacha ? null : detail.GameEventLinkInfo);
        // goRestTime has to be switched before this call, because UpdateRestTime returns early
        // while that node is inactive.
        UpdateRestTime();
        ChangeAppeal();
    }

    /// <summary>On to the next performer, or back.</summary>
    public void Turn(int by)
    {
        var count = Math.Max(1, detail.PickupUnits.Length);
        // Adding count keeps a step back from going negative: with 3 performers, index 0 and by -1
        // give (0 - 1 + 3) % 3 = 2.
        displayIndex = (displayIndex + by + count) % count;
        ChangeAppeal();
    }

    protected override void OnCreated() => Timers.Every(1, UpdateRestTime, Clock.Unscaled).AddTo(this);

    protected override void OnUpdate()
    {
        // Time adds up only while the skeleton is hidden and there are several performers, since
        // && stops before the addition otherwise.
        if (!IsSkeletonView && detail.PickupUnits.Length > 1 && (shownFor += Time.Delta) >= changeAppealTime)
            Turn(1);
    }

    void ChangeAppeal()
    {
        shownFor = 0;
        unitSkeleton.ShowOrHide(SelectSubUnitId);
        genesisUnitImageLoader.ShowOrHide(
            PathType.GenesisGachaUnitImage, detail.IsGenesisGacha && SelectSubUnitId != 0 ? $"{SelectSubUnitId}" : null);
    }

    void UpdateRestTime()
    {
        if (!goRestTime.ActiveInHierarchy)
            return;
        var rest = detail.IsOverNextResetAt ? TimeSpan.Zero : detail.NextResetAt - ServerDateTime.Now;
        restTimeText.FormatLive(rest.Hours, rest.Minutes, rest.Seconds);
    }
}
