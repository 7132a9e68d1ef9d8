namespace Pellox.Town.LimitedGacha;

/// <summary>One kind of lot, with how many of it are left.</summary>
public sealed class LimitedGachaLineupItemCell : InfiniteGridCell
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text leftCountText = null!;
    public Text? nameText;

    /// <param name="canHideLeftCount">For a tub that is not being drawn: only how many it holds.</param>
    public void Setup(PickupModel model, bool canHideLeftCount)
    {
        thumbnail.Setup(model.ItemType, model.ItemId, model.Quantity);
        nameText?.Set(model.ItemType.ToName(model.ItemId));
        thumbnail.SetEnableOverlay(!canHideLeftCount && model.IsReceivedAll);
        leftCountText.Value = canHideLeftCount
            ? LocalizationText.Format("tombola.lots", model.AppearCount)
            : LocalizationText.Format("stat.share", model.LeftCount, model.AppearCount);
    }
}

/// <summary>The top prizes of a tub. It hides if there are none.</summary>
public sealed class LimitedGachaPickupInformation : Component
{
    public Node cellParent = null!;
    [Below, Prototype] public LimitedGachaLineupItemCell prototype = null!;

    readonly List<LimitedGachaLineupItemCell> cells = [];

    public void Setup(PickupModel[] pickupModels, bool canHideLeftCount)
    {
        Node.SetActive(pickupModels is [_, ..]);
        while (cells.Count < pickupModels.Length)
            cells.Add(prototype.Copy(cellParent));
        foreach (var (index, cell) in cells.Index())
        {
            cell.Node.SetActive(index < pickupModels.Length);
            if (index < pickupModels.Length)
                cell.Setup(pickupModels[index], canHideLeftCount);
        }
    }
}

/// <summary>How full a tub still is, with the way to look inside.</summary>
public sealed class LimitedGachaLineupDetail : Component
{
    public Text tubText = null!;
    public Meter leftCount = null!;
    public CommonPushButton detailButton = null!;

    int gachaId;

    public void Setup(LimitedGachaDetailModel tub)
    {
        gachaId = tub.GachaId;
        tubText.Set(tub.LineupId);
        leftCount.Setup(tub.LeftCount, tub.TotalAppearCount);
    }

    protected override void OnCreated() => detailButton.OnClickUp.AddListener(() => ViewDirector.Current
        .Push("TownLimitedGachaLineupDetail", new TownLimitedGachaLineupDetailProperties { LimitedGachaId = gachaId }));
}

/// <summary>The churn that is turned, with lots up to where the tub is full. It is in the state "empty" once nothing is left.</summary>
public sealed class LimitedGachaChurn : Component
{
    public Node window = null!;
    public Node lots = null!;

    public void Setup(LimitedGachaDetailModel tub)
    {
        var share = tub.LeftCount / Math.Max(1f, tub.TotalAppearCount);
        lots.Rect.Offset = new(0, (share - 1) * window.Rect.Size.Y);
        Node.SetState("empty", tub.IsReceivedAll);
    }
}
