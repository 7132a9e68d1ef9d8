namespace Korvane.Town.Battle;

/// <summary>One side's half of the boards. More units than it has places stand on further pages, and it "scrolls".</summary>
public sealed class AvatarRow : Component
{
    public ScrollArea scroll = null!;
    public RectMask mask = null!;
    public Node slotRoot = null!;
    public Node plateRoot = null!;
    [Below, Prototype] public AvatarThumbnailRoot slotTemplate = null!;

    /// <summary>Where the feet stand, as shares of the row: from its outer edge, and from its lower one.</summary>
    public Vector2[] places = [];

    /// <summary>Where one stands who has the side to itself as a boss.</summary>
    public Vector2 bossPlace;

    /// <summary>It is the right half, and its figures face left.</summary>
    public bool isMirrored;

    public float figureScale = 1;

    readonly List<AvatarThumbnailRoot> slots = [];
    int count;

    public IEnumerable<BattleAvatarThumbnail> Thumbnails => slots.Take(count).Select(slot => slot.Thumbnail);

    /// <param name="boss">Only the first unit is shown then, as that large figure.</param>
    public void Show(Avatar[] avatars, Func<Avatar, string> overridePath, BossSkeletonUnit? boss = null)
    {
        count = boss is null ? avatars.Length : Math.Min(1, avatars.Length);
        var pages = Math.Max(1, (count + places.Length - 1) / places.Length);
        scroll.Enabled = mask.Enabled = pages > 1;
        Node.SetState("scrolls", pages > 1);
        (scroll.Content.Rect.AnchorMax, scroll.Position) = (new(pages, 1), default);
        while (slots.Count < count)
            slots.Add(NewSlot());

        foreach (var (index, slot) in slots.Index())
        {
            if (index >= count)
            {
                slot.SetActive(false);
                continue;
            }
            var place = boss is null ? places[index % places.Length] : bossPlace;
            Stand(slot, new((index / places.Length + (isMirrored ? 1 - place.X : place.X)) / pages, place.Y));
            slot.Set(avatars[index], overridePath(avatars[index]), boss);
        }
        foreach (var slot in slots.OrderByDescending(slot => slot.Node.Rect.AnchorMin.Y))
            slot.Node.SetAsLastSibling();
    }

    public AvatarThumbnailRoot? SlotOf(Avatar avatar)
    {
        for (var index = 0; index < count; index++)
        {
            if (slots[index].Find(avatar) is not null)
                return slots[index];
        }
        return null;
    }

    static void Stand(AvatarThumbnailRoot slot, Vector2 anchor)
    {
        foreach (var rect in (ReadOnlySpan<Rect>)[slot.Node.Rect, slot.plateParent.Rect])
            (rect.AnchorMin, rect.AnchorMax) = (anchor, anchor);
    }

    AvatarThumbnailRoot NewSlot()
    {
        var slot = slotTemplate.Copy(slotRoot);
        slot.Node.Rect.Scale = new Vector2(isMirrored ? -1 : 1, 1) * figureScale;
        slot.plateParent.SetParent(plateRoot);
        return slot;
    }
}
