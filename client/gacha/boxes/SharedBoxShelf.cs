/*
 * Shows shared boxes in a fixed row of slots, each with its item, the count left and its sold-out
 * or owned state. The shelf pairs boxes with slots by position and switches off a slot that has no
 * box. A slot keeps the box and the genesis flag from Setup, because a later press depends on
 * both: a unit fragment is published through TownBroker, while other items show their tooltip on
 * the spot.
 */
using Korvane.Town.Gacha.Messages;

namespace Korvane.Town.Gacha;

/// <summary>The boxes side by side. Those beyond its places are not shown.</summary>
public sealed class SharedBoxShelf : Component
{
    [Below] public List<SharedBoxSlot> slots = [];

    public void Setup(GachaSharedBoxGachaSharedBox[] boxes, bool isGenesisGacha)
    {
        foreach (var (index, slot) in slots.Index())
        {
            slot.Node.SetActive(index < boxes.Length);
            if (index < boxes.Length)
                slot.Setup(boxes[index], isGenesisGacha);
        }
    }
}

/// <summary>One box, with how many are left in it.</summary>
public sealed class SharedBoxSlot : Component
{
    public CommonItemTypeThumbnail itemThumbnail = null!;
    public CommonPushButton detailButton = null!;
    public Text countValueText = null!;
    public CommonGenesisIcon genesisIcon = null!;

    GachaSharedBoxGachaSharedBox model = new();
    bool isGenesis;

    public void Setup(GachaSharedBoxGachaSharedBox box, bool isGenesisGacha)
    {
        (model, isGenesis) = (box, isGenesisGacha);
        // current_count is what has been taken: a max_count of 10 with 4 taken leaves 6. The floor
        // of 0 keeps an overdrawn box at sold out, which is tested as left == 0.
        var left = Math.Max(0, box.max_count - box.current_count);
        itemThumbnail.IsAvatarThumbnailFragment = false;
        itemThumbnail.Setup(box.ItemType, box.item_id, 0);
        itemThumbnail.Node.SetState(States.Grey, left == 0);
        countValueText.Format(left, box.max_count);
        Node.SetState("soldOut", left == 0);
        // Nobody draws a sticker twice, however many the town has left.
        Node.SetState("owned", box.ItemType == ItemType.stamp && box.ItemType.ToPossession(box.item_id) > 0);

        // The icon needs both a genesis gacha and an avatar behind the prize; otherwise it is
        // switched off, so a reused slot does not keep the last one.
        var avatar = isGenesis ? GachaPrize.AvatarOf(box.ItemType, box.item_id) : null;
        genesisIcon.Node.SetActive(avatar is not null);
        if (avatar is not null)
            genesisIcon.Setup(avatar.Id);
    }

    protected override void OnCreated() => detailButton.OnClickUp.AddListener(() =>
    {
        if (model.ItemType != ItemType.sub_unit_fragment)
            itemThumbnail.ShowTooltip();
        else if (isGenesis)
            TownBroker.Current.Publish(new ClickGachaGenesisUnitMessage(model));
        else
            TownBroker.Current.Publish(new ClickGachaLimitedUnitMessage(model));
    });
}
