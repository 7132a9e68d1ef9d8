/*
 * Fills a grid cell with one present and tells the Town's broker when the player wants it. Setup
 * stores the present, shows it as a unit or as an item, then sets message, date and deadline
 * according to the PresentCellType. The click publishes the cell itself, and the receiver finds in
 * Present what the cell holds by then.
 */
namespace Korvane.Town.Present;

public enum PresentCellType { NoDeadline = 0, HasDeadline = 1, History = 2 }

/// <summary>On the Town's broker: the player wants this cell's present.</summary>
public readonly record struct ClickReceiveMessage(PresentCell Cell);

public sealed class PresentCell : InfiniteGridCell
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Text messageText = null!;
    public Text dateText = null!;
    public Text? deadlineText;
    /// <summary>
    /// May be null, in which case OnCreated wires nothing.
    /// </summary>
    public CommonPushButton? receiveButton;

    /// <summary>With less time left than this it is in the state "urgent".</summary>
    public float urgentHours = 24;

    public PresentPresent Present { get; private set; } = new();

    public void Setup(PresentPresent present, PresentCellType type)
    {
        Present = present;
        if (present.IsSubUnit)
            ShowUnit(present.sub_unit);
        else
            ShowItem(present);
        messageText.Set(present.message);
        dateText.Set(type == PresentCellType.History ? present.ReceivedAt : present.InsertedAt);

        var hasDeadline = type == PresentCellType.HasDeadline;
        // History cells get the text for no deadline too, if they have a deadlineText at all.
        deadlineText?.Set(hasDeadline ? TimeUtility.GetRemainingTimeString(present.ExpireAt) : LocalizationText.Get("parcels.no_deadline"));
        // Set for every type, so that a cell used again loses the mark of its last present. With
        // 24 hours as the limit, 23.5 left is urgent and exactly 24 is not.
        Node.SetState("urgent", hasDeadline && ServerDateTime.GetDiffDateTime(present.ExpireAt).TotalHours < urgentHours);
    }

    protected override void OnCreated() =>
        receiveButton?.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickReceiveMessage(this)));

    void ShowUnit(PresentSubUnit unit)
    {
        var avatar = MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(unit.avatar_id);
        nameText.SetDirectText(avatar?.FullName);
        // An unknown avatar hides the thumbnail and gives a null name; ShowItem must therefore
        // switch the thumbnail on again when the cell is reused.
        thumbnail.Node.SetActive(avatar is not null);
        if (avatar is not null)
            thumbnail.Setup(avatar, unit.talent_type);
    }

    void ShowItem(PresentPresent present)
    {
        nameText.Set(LocalizationText.Format("parcels.item", present.ItemType.ToName(present.item_id), present.item_quantity));
        thumbnail.Node.SetActive(true);
        thumbnail.Setup(present.ItemType, present.item_id, 0);
    }
}
