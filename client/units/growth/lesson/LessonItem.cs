/*
 * Shows one consumable item as a button with its icon, name, effect and count. Setup binds it to a
 * master data row and reads the stored count; SetupPossession can then run that count down ahead
 * of the server.
 */
namespace Korvane.Town.Member.Lesson;

/// <summary>A lesson item to click or to hold. It is in the state "short" while none is left.</summary>
public sealed class LessonItem : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text titleText = null!;
    public Text effectText = null!;
    public Text possessionText = null!;
    public CommonHoldButton holdButton = null!;

    public int ConsumableItemId { get; private set; }
    public long PossessionCount { get; private set; }
    public bool IsEmpty => PossessionCount <= 0;

    public void Setup(ConsumableItemData row)
    {
        ConsumableItemId = row.Id;
        thumbnail.Setup(ItemType.consumable_item, row.Id, 0);
        titleText.Set(row.Name);
        effectText.Set(row.EffectValue);
        SetupPossession(ItemType.consumable_item.ToPossession(row.Id));
    }

    /// <summary>
    /// Takes the new total, not a change: using one of 3 passes 2. A count of zero or less
    /// recolours the button and sets "short".
    /// </summary>
    public void SetupPossession(long count)
    {
        PossessionCount = count;
        possessionText.Set(count);
        holdButton.Button.SetColor(!IsEmpty);
        Node.SetState("short", IsEmpty);
    }
}
